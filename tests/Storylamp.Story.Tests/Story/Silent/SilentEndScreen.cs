/*
 * Records the end of a chapter as the diamonds gained: 50 before and 52 after give "[end] 2".
 */
using Storylamp.Game.Content;
using Storylamp.Game.Story;

namespace Storylamp.Game.Tests.Story.Silent;

internal sealed class SilentEndScreen(SilentStage stage, IFacade facade) : Mediator(IEndChapterScreen.MediatorName, facade), IEndChapterScreen
{
    public void Show(ChapterManifest chapter, int diamondsBefore, int diamondsAfter) =>
        stage.Show($"[end] {diamondsAfter - diamondsBefore}");
}
