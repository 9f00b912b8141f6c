using Storylamp.Game.Content;

namespace Storylamp.Game.Story;

internal static class ChapterLanguage
{
    /// <summary>The code of the language in which the chapter is written for this player; empty when nobody knows.</summary>
    public static string GetChapterLanguage(this IFacade facade, ChapterManifest chapter) =>
        facade.GetLoadedLocalizedChaptersInfoProxy()
            .GetForBookAndChapterNumber(chapter.GetFullId(), chapter.chapterNumber)?.language ?? "";
}
