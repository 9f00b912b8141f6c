using Storylamp.Game.Books;
using Storylamp.Game.Content;
using Storylamp.Game.Lobby;
using Storylamp.Game.Sync;

namespace Storylamp.Game.Story;

/// <summary>What the resets of a book and of a chapter have in common.</summary>
internal static class ProgressReset
{
    public static LobbyBookDataVO? FindBook(IFacade facade, ChapterManifest chapter) =>
        facade.GetLoadedLobbyBooksProxy().GetDataForBookIdOrNull(chapter.GetFullId());

    /// <summary>Writes the new position, forgets the chapter's state, and dresses the heroine as the last chapter left her.</summary>
    public static void Finish(IFacade facade, ChapterManifest chapter, LobbyBookDataVO book, string notificationName)
    {
        var bookId = book.GetFullId();
        book.chapterProgress.timesBegunAnew++;
        BookProgressUtility.SetChapterProgressFor(facade, bookId, book.chapterProgress);
        BookProgressUtility.DeleteStoryStateFor(facade, bookId);
        facade.GetPlayerPlaythroughProgressProxy().SetBookVisibleInContinueSection(bookId, true);
        facade.SendNotification(notificationName, chapter);
        var player = facade.GetPlayerOverallDataProxy();
        player.InitializeForChapter(chapter);
        player.ResetOutfitAndHaircutToLastCompletedChapter();
        player.ReturnToBeginning();
        player.Save(chapter);
        player.NotifyPlayerDataChanged();
        facade.SendNotification(SynchronizationRequestConfig.SynchronizeGameState, SynchronizationRequestConfig.Important(bookId));
    }
}
