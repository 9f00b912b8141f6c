/*
 * Records the end of a chapter when the story reports StoryEnded. Execute advances or completes
 * the book's progress, saves it and deletes the finished chapter's story state. It then stores the
 * look to carry over, updates the counters, and asks for a synchronization once all of this is
 * written.
 */
using Storylamp.Game.Analytics;
using Storylamp.Game.Books;
using Storylamp.Game.Content;
using Storylamp.Game.Lobby;
using Storylamp.Game.Sync;

namespace Storylamp.Game.Story;

/// <summary>Moves the book on to its next chapter, or marks it as read.</summary>
public sealed class WriteCompletedChapterProgressCommand(IFacade facade) : SimpleCommand(facade)
{
    public const string ChaptersPlayedChanged = "ChaptersPlayedChanged";
    public const string AnalyticsPlayedThroughChapter = "AnalyticsPlayedThroughChapter";

    private readonly CheckBookCompletionProgressCommand _completion = new(facade);

    public override string executeOnNotification => ParseNextCmdAndContinueCommand.StoryEnded;

    public override void Execute(INotification notification)
    {
        var chapter = facade.GetCurrentChapterManifestProxy().manifest;
        var bookId = chapter.GetFullId();
        if (facade.GetLoadedLobbyBooksProxy().GetDataForBookIdOrNull(bookId) is not { } book)
            throw new IllegalStateException($"The book {bookId} is not in the lobby");
        // Decided before MoveOn changes the number. With 5 available chapters, finishing chapter 4
        // gives false and moves the book to 5; asked afterwards, it would give true and the book
        // would be checked for completion a chapter early. Finishing chapter 5 gives true, and the
        // number stays at 5.
        var isLast = book.chapterProgress.chapterNumber >= book.bookManifest.availableChapters;
        MoveOn(book, isLast);
        BookProgressUtility.SetChapterProgressFor(facade, bookId, book.chapterProgress);
        BookProgressUtility.DeleteStoryStateFor(facade, bookId);
        RememberLook(chapter);
        Count(chapter);
        if (isLast)
            _completion.Check(book);
        SendNotification(SynchronizationRequestConfig.SynchronizeGameState, SynchronizationRequestConfig.Important(bookId));
    }

    private void MoveOn(LobbyBookDataVO book, bool isLast)
    {
        if (isLast)
            book.chapterProgress.hasCompleted = true;
        else
            book.chapterProgress.chapterNumber++;
        // Asked after the change above, so that the answer takes the chapter just finished into
        // account.
        if (LoadedLobbyBooksProxy.IsFullyRead(book))
            facade.GetPlayerPlaythroughProgressProxy().SetLastFinishedBook(book.GetFullId());
        book.chapterProgress.hasAlreadyStarted = false;
        facade.GetLoadedLobbyBooksProxy().UpdateCurrentChapterDataOfBook(book);
    }

    /// <summary>The next chapter, and a reset of it, begin with this look; a special outfit was only for this one.</summary>
    private void RememberLook(ChapterManifest chapter)
    {
        var player = facade.GetPlayerOverallDataProxy();
        var outfits = facade.GetCurrentChapterOutfitsManifestProxy();
        var worn = outfits.GetOutfitByIdOrNull(player.playerData.outfit);
        // The pattern fails for a special outfit and also for null, when the worn id is not in
        // this chapter's manifest. Both fall back to the default outfit.
        var kept = worn is { isSpecial: false } ? worn : outfits.defaultOutfit;
        player.SetLastChapterOutfit(kept?.id.ToLowerInvariant() ?? "");
        player.SetLastChapterHaircut(player.playerData.haircut);
        player.SaveClosetStatusOnNextTime();
        player.Save(chapter);
    }

    private void Count(ChapterManifest chapter)
    {
        var progress = facade.GetPlayerPlaythroughProgressProxy();
        progress.IncreaseTotalChapterPlayed();
        // The key joins book and chapter, so a chapter played again after a reset comes with the
        // same key, while the total above is increased on every call.
        facade.GetCurrencyTrackingProxy().NoteOnce("totalChaptersPlayed", $"{chapter.GetFullId()} {chapter.chapterNumber}", 1);
        facade.GetProgressOfferProxy().TryToIncreaseChaptersCounter();
        SendNotification(RecSysEventsProxy.CustomEvent, new QeltRecommendationsCustomEventVO
        {
            eventName = "total_chapters_played_increased",
            customParameters = [("total_chapters_played", progress.totalChaptersPlayed)],
        });
        // Sent after the increase, so listeners receive the new total.
        SendNotification(ChaptersPlayedChanged, progress.totalChaptersPlayed);
        SendNotification(AnalyticsPlayedThroughChapter, chapter);
    }
}
