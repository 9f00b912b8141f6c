/*
 * Opens a chapter by marking the book's progress as begun, leaving the chapter that is open, if
 * any, and sending the notification that loads the new one. Play does the steps in a fixed order:
 * some facts are read before NotePosition and the unloading change them, and the progress is
 * stored only after it has been altered. The interstitial and the report on recommended books are
 * side steps, and the loading does not depend on their outcome.
 */
using Storylamp.Game.Ads;
using Storylamp.Game.Books;
using Storylamp.Game.Content;
using Storylamp.Game.Lobby;

namespace Storylamp.Game.Story;

/// <summary>Starts a chapter that is the player's.</summary>
internal sealed class ChapterStart(IFacade facade)
{
    public const string AnalyticsRecommendedBookOpened = "AnalyticsRecommendedBookOpened";

    public void Play(LobbyBookDataVO book, ChapterManifest chapter, bool cancelInterstitialShowing)
    {
        facade.RemoveProxyIfExists(PendingBookPreviewProxy.Name);
        // Has to be read before NotePosition, which sets hasCompleted to false; afterwards a
        // second reading could no longer be told from a first one.
        var isReadAgain = book.chapterProgress.hasCompleted;
        NotePosition(book, chapter);
        // Taken before the unloading, since ShowInterstitial needs it later to name the place the
        // player came from.
        var isInChapter = facade.GetCurrentGameStateProxy().IsChapter();
        if (isInChapter)
            facade.SendNotification(UnloadStoryCommand.UnloadStory);
        if (isReadAgain)
            facade.GetPlayerOverallDataProxy().ReopenLastChapter(chapter);
        // The chapter may have been paid for: it opens whatever becomes of these.
        if (!cancelInterstitialShowing)
            facade.host.Try(() => ShowInterstitial(isInChapter));
        facade.host.Try(() => ReportRecommendation(chapter));
        // NotePosition changed only the object in memory; this hands the changed progress on to be
        // kept, before the loading begins.
        BookProgressUtility.SetChapterProgressFor(facade, book.GetFullId(), book.chapterProgress);
        facade.SendNotification(LoadChapterContentsCommand.LoadBookContents, chapter);
    }

    private void ShowInterstitial(bool isInChapter)
    {
        if (!facade.GetInterstitialAdsProxy().IsForced())
            return;
        facade.SendNotification(ShowInterstitialAdCommand.Name, new ShowInterstitialAdCommand.Config
        {
            source = isInChapter ? "read" : "lobby",
            gameState = CurrentGameStateProxy.Loading,
        });
    }

    private void ReportRecommendation(ChapterManifest chapter)
    {
        if (facade.GetRecommendedBooksProxy().IsRecommendedBook(chapter.GetFullId()))
            facade.SendNotification(AnalyticsRecommendedBookOpened, chapter);
    }

    private void NotePosition(LobbyBookDataVO book, ChapterManifest chapter)
    {
        book.chapterProgress.hasAlreadyStarted = true;
        book.chapterProgress.hasCompleted = false;
        book.chapterProgress.chapterVersion = chapter.version;
        book.chapterProgress.lastOpened = facade.GetTimeServerProxy().GetUtcDateNow();
        var progress = facade.GetPlayerPlaythroughProgressProxy();
        // A book of the exclusive collection does not become the last book, yet it is still shown
        // in the continue section.
        if (!book.bookManifest.isExclusiveCollectionBook)
            progress.SetLastBook(book.GetFullId());
        progress.SetBookVisibleInContinueSection(book.GetFullId(), true);
    }
}
