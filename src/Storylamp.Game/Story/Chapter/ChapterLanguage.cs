using Storylamp.Game.Books;
using Storylamp.Game.Content;

namespace Storylamp.Game.Story;

internal static class ChapterLanguage
{
    /// <summary>The code of the language in which the chapter is written for this player; empty when nobody knows.</summary>
    public static string GetChapterLanguage(this IFacade facade, ChapterManifest chapter) =>
        facade.GetLoadedLocalizedChaptersInfoProxy()
            .GetForBookAndChapterNumber(chapter.GetFullId(), chapter.chapterNumber)?.language ?? "";

    /// <summary>
    /// The code of the language in which the chapter was left, if that is another one, as on the player's second device. The
    /// chapter then begins anew, since its saved place is one in the other text.
    /// </summary>
    /// <remarks>Older games noted the player's own language also where the story is not told in it.</remarks>
    public static string? FindOtherLanguage(this IFacade facade, ChapterManifest chapter, StoryStateJsonDataVO? saved) =>
        saved is { lastOpenedLanguageCode: { Length: > 0 } begun }
        && begun != facade.GetChapterLanguage(chapter) && begun != facade.GetLocalizationProxy().GetCurrentLanguageCode()
            ? begun
            : null;
}
