using Storylamp.Game.Content;
using Storylamp.Game.Lobby;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Books;

/// <summary>The records of the catalogue's books, in its order. Each loading of the lobby makes new ones.</summary>
public sealed class LoadedLobbyBooksProxy : Proxy
{
    public const string Name = "LoadedLobbyBooksProxy";

    /// <summary>Sent with the book's record when the record or its covers have changed.</summary>
    public const string BookDataChanged = ChapterLoadingScreenMediator.BookDataChanged;

    // After these chapters of the series, its exclusive book may be offered.
    private const string SeriesWithExclusiveBook = "ml";
    private const string ExclusiveBook = "ml9";
    private const int LastChapterWithoutOffer = 4;

    public LoadedLobbyBooksProxy(IFacade facade, LobbyBookDataVO[] books)
        : base(Name, facade)
    {
        data = books;
    }

    public LobbyBookDataVO[] books => (LobbyBookDataVO[])data!;

    /// <summary>Whether the player has finished every chapter that is out.</summary>
    public static bool IsFullyRead(LobbyBookDataVO book) =>
        book.bookManifest.availableChapters != 0
        && book.chapterProgress.chapterNumber == book.bookManifest.availableChapters
        && book.chapterProgress.hasCompleted;

    /// <summary>The record with exactly this full id.</summary>
    public LobbyBookDataVO? GetDataForBookIdOrNull(string fullId) => Array.Find(books, book => book.GetFullId() == fullId);

    public LobbyBookDataVO? GetDataForBookOrNull(LocalizedBookManifest book) => GetDataForBookIdOrNull(book.GetFullId());

    /// <summary>Fits the record's chapter to its reading position; called whenever that has changed.</summary>
    public void UpdateCurrentChapterDataOfBook(LobbyBookDataVO book)
    {
        var (id, chapter) = (book.GetFullId(), book.chapterProgress.chapterNumber);
        var infos = facade.GetLoadedLocalizedChaptersInfoProxy();
        book.chapterManifest = facade.GetLoadedBookChaptersManifestsProxy().GetForBookAndChapterNumber(id, chapter);
        book.localizedChapterInfo = infos.GetForBookAndChapterNumber(id, chapter);
        book.localizedNextChapterInfo = infos.GetLocalizedChapterInfoOrNull(id, chapter + 1);
    }

    /// <summary>Puts another record in the place of the book's own, as a reset does.</summary>
    public void ReplaceDataForBookId(LocalizedBookManifest book, LobbyBookDataVO replacement)
    {
        var index = Array.FindIndex(books, other => other.chapterManifest?.GetFullId() == book.GetFullId());
        if (index < 0)
            return;
        books[index] = replacement;
        SendNotification(BookDataChanged, replacement);
    }

    /// <summary>Notes that the player does not want to buy the book after a chapter. The lobby still sells it.</summary>
    public void DeclineOfferAfterChapter(LobbyBookDataVO book) =>
        facade.GetPlayerPlaythroughProgressProxy().SetPromoWindowViewed(GetDeclinedOfferId(book.GetFullId()));

    public int GetStartedBooksAmount() =>
        books.Count(book => book.chapterProgress.hasAlreadyStarted || book.chapterProgress.chapterNumber > 1);

    /// <summary>
    /// Whether to offer the exclusive book of the series after this chapter. What is promised as a gift is not sold, and who
    /// has declined is not asked again.
    /// </summary>
    public bool TryGetExclusivePopupAfterChapter(ChapterManifest chapter, out LobbyBookDataVO? exclusiveBook)
    {
        exclusiveBook = null;
        if (chapter.bookId != SeriesWithExclusiveBook || chapter.bookInSeries <= 0
            || (chapter.bookInSeries == 1 && chapter.chapterNumber <= LastChapterWithoutOffer))
            return false;
        exclusiveBook = GetDataForBookIdOrNull(ExclusiveBook);
        return exclusiveBook is { bookManifest.isSold: true, chapterManifest: { } next }
            && !facade.GetPlayerPlaythroughProgressProxy().IsPromoWindowViewed(GetDeclinedOfferId(ExclusiveBook))
            && facade.FindWeeklyCalendarProxy()?.Promises(ExclusiveBook) != true
            && !facade.GetPremiumContentSaveDataProxy().IsChapterAlreadyBought(next.GetFullId(), next.chapterNumber);
    }

    private static string GetDeclinedOfferId(string fullBookId) => $"{fullBookId}_declined_after_chapter";
}
