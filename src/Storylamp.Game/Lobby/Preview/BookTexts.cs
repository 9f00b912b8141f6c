using System.Globalization;
using Storylamp.Game.Books;
using Storylamp.Game.Content;
using Storylamp.Game.Localization;

namespace Storylamp.Game.Lobby;

/// <summary>What is written about a book, depending on how far the player has read.</summary>
public static class BookTexts
{
    private const string Grey = "C6C6C6";

    public static string GetDescriptionText(LobbyBookDataVO book, IFacade facade)
    {
        if (!LoadedLobbyBooksProxy.IsFullyRead(book))
            return book.localizedChapterInfo?.description ?? "";
        if (!book.bookManifest.isFullyReleased)
            return book.localizedNextChapterInfo?.description ?? "#lobby_to_be_continued_chapter_description".ToLocalized(facade);
        if (!book.bookManifest.hasNextBook)
            return "#lobby_the_end_description".ToLocalized(facade);
        return (book.nextBookData != null ? "#lobby_next_book_description" : "#lobby_to_be_continued_description").ToLocalized(facade);
    }

    /// <summary>What is said for a book that is sold whole: its promises one under another, and what is marked in them larger.</summary>
    public static string GetPopupDescription(LobbyBookDataVO book) => (book.localizedChapterInfo?.popupDescription ?? "")
        .Replace("<color=#FFF773>", "<b><color=#FFFFFF><size=36px>").Replace("</color>", "</size></color></b>").Replace(" • ", "");

    /// <summary>"Story in English", for a book that is not told in the player's language; else empty.</summary>
    public static string GetStoryLanguage(LocalizedBookManifest book, IFacade facade) => book.storyLanguage.Length == 0
        ? ""
        : "#lobby_story_language".ToLocalized(facade).Replace("${language}", LocalizationUtililty.GetLanguageName(
            book.storyLanguage, facade.GetLocalizationProxy().GetCurrentLanguageCode()));

    public static string GetProgressText(LobbyBookDataVO book, IFacade facade)
    {
        var available = book.bookManifest.availableChapters;
        if (!LoadedLobbyBooksProxy.IsFullyRead(book))
            return GetChapterText(book.chapterProgress.chapterNumber, available, facade);
        return book.bookManifest.isFullyReleased
            ? ""
            : "#lobby_chapter_coming_soon".ToLocalized(facade).Replace("${number}", Number(available + 1));
    }

    /// <summary>"Chapter 3 of 12", the total in grey.</summary>
    public static string GetChapterText(int current, int total, IFacade facade) => "#lobby_chapter_progress_v2".ToLocalized(facade)
        .Replace("${current}", Number(current))
        .Replace("${total}", $"<color=#{Grey}>{Number(total)}</color>");

    private static string Number(int number) => number.ToString(CultureInfo.InvariantCulture);
}
