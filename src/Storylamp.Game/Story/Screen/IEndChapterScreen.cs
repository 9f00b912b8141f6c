using Storylamp.Game.Content;

namespace Storylamp.Game.Story;

/// <summary>The end of a chapter; the mediator "UIEndChapterScreenMediator", on the stack of closable windows while it is open.</summary>
public interface IEndChapterScreen
{
    const string MediatorName = "UIEndChapterScreenMediator";

    void Show(ChapterManifest chapter, int diamondsBefore, int diamondsAfter);
}
