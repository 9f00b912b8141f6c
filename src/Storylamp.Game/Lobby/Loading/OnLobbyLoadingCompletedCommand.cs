/*
 * Ends the loading phase and decides what the player sees next. Execute hides the splash, lifts
 * the limit on the network's patience, takes the pending book out of the progress proxy, and then
 * tries soft start, first launch, pending book and lobby in that order. TryOpen either starts the
 * chapter itself or leaves a PendingBookPreviewProxy behind for the lobby that is shown next.
 */
using Storylamp.Game.Analytics;
using Storylamp.Game.Books;
using Storylamp.Game.Story;
using Storylamp.Game.Sync;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Lobby;

/// <summary>
/// Raises the curtain when everything is loaded: over the first chapter for a new player, over the book that was asked
/// for, or over the lobby.
/// </summary>
public sealed class OnLobbyLoadingCompletedCommand(IFacade facade) : SimpleCommand(facade)
{
    public override string executeOnNotification => OnSplashLoadingProgressChangedCommand.OnLobbyLoadingCompleted;

    public override void Execute(INotification notification)
    {
        SendNotification(SplashLoadingWindowMediator.HideSplashEvent);
        facade.GetNetworkClientWrapper().Patience.Unlimit();
        var progress = facade.GetCurrentSplashLoadingProgressProxy();
        var pendingBook = progress.GetPendingBook();
        // Cleared before the branches, so the request is used up whichever one is taken; soft
        // start and first launch drop it.
        progress.SetPendingBook(null);
        if (facade.GetLobbyEntryStepsProxy().Run(LobbyEntryStep.SoftStart, LobbyEntryStep.SoftStart))
            facade.GetPlayerPlaythroughProgressProxy().SetAlreadyLaunchedAndChosenFirstBook();
        else if (facade.GetPlayerPlaythroughProgressProxy().IsFirstLaunch())
            SendNotification(LoadFirstChosenLandingBookCommand.Name, facade.GetABTestsProxy().Get<FirstBookABTest>().GetFirstBook());
        else if (string.IsNullOrEmpty(pendingBook) || !TryOpen(pendingBook))
            new LobbyEntry(facade).Show();
        facade.GetTimeMarkersProxy().FinishAppLoadingMarker();
    }

    /// <summary>Goes straight into the book's chapter if it can be read on; else the lobby will open its preview.</summary>
    private bool TryOpen(string fullBookId)
    {
        if (facade.GetLoadedLobbyBooksProxy().GetDataForBookIdOrNull(fullBookId) is not { } book)
        {
            Ovrix.LogWarning($"Pending book {fullBookId} not found. Opening lobby.");
            return false;
        }
        if (book.chapterManifest != null && CanBeReadOn(book))
        {
            SendNotification(LoadChapterContentsCommand.LoadBookContents, book.chapterManifest);
            return true;
        }
        // An earlier proxy under this name goes first, so that only the newest request is
        // registered.
        facade.RemoveProxyIfExists(PendingBookPreviewProxy.Name);
        facade.RegisterProxy(new PendingBookPreviewProxy(fullBookId, facade));
        return false;
    }

    /// <summary>
    /// A chapter already begun, or the first one, passes without a purchase check; an unbegun
    /// chapter 3, say, has to be bought already.
    /// </summary>
    private bool CanBeReadOn(LobbyBookDataVO book) =>
        book.chapterProgress is { hasAlreadyStarted: true } or { chapterNumber: BookProgressCurrentChapterVO.FirstChapter }
        || facade.GetPremiumContentSaveDataProxy().IsChapterAlreadyBought(book.GetFullId(), book.chapterProgress.chapterNumber);
}
