/*
 * Runs a full reload behind the splash screen: leave the chapter or the lobby, clear the bundle
 * cache, then send Startup. LeaveChapter and LeaveLobby upload progress through Upload before
 * unloading, and either can stop the reload by returning false. The steps are spread over frames,
 * and their order matters, since progress has to be saved while the story is still loaded.
 */
using Storylamp.Game.Content;
using Storylamp.Game.Story;
using Storylamp.Game.Sync;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Lobby;

/// <summary>Saves the player's progress, removes all downloaded content, and starts the game anew where the player was.</summary>
public sealed class ClearBundlesCacheAndReloadLobbyCommand(IFacade facade) : SimpleCommand(facade)
{
    public const string ClearBundlesCacheAndReloadLobby = "ClearBundlesCacheAndReloadLobby";

    public override string executeOnNotification => ClearBundlesCacheAndReloadLobby;

    public override void Execute(INotification notification) => facade.host.Loop.Start(Reload);

    private async Task Reload()
    {
        SendNotification(SplashLoadingWindowMediator.ShowSplashEvent);
        await facade.host.Loop.NextFrame();
        var state = facade.GetCurrentGameStateProxy();
        // Read now because the manifest proxy may be gone once the chapter is left. Startup
        // receives this id at the end, or null if no chapter was open.
        var openBook = state.IsChapter() ? facade.GetCurrentChapterManifestProxy().manifest.GetFullId() : null;
        // In a state that is neither chapter nor lobby there is nothing to leave, so !IsLobby()
        // gives true and the reload goes on without an upload.
        var canGoOn = openBook != null ? await LeaveChapter(openBook) : !state.IsLobby() || await LeaveLobby();
        if (!canGoOn)
            return;
        await facade.host.Loop.NextFrame();
        SendNotification(ClearBundlesCacheCommand.ClearBundlesCache);
        await facade.host.Loop.NextFrame();
        SendNotification(ApplicationEvents.Startup, openBook);
    }

    private async Task<bool> LeaveChapter(string fullBookId)
    {
        var book = facade.GetLoadedLobbyBooksProxy().GetDataForBookIdOrNull(fullBookId);
        // A chapter not yet started, or a book that is not loaded, has no progress to save, so it
        // goes straight to unloading.
        if (book is { chapterProgress.hasAlreadyStarted: true })
        {
            SendNotification(SaveChapterProgressCommand.SaveChapterProgress);
            await facade.host.Loop.NextFrame();
            await Upload(fullBookId);
            // The chapter may have been unloaded during the awaits above. Returning false then
            // ends the reload before the cache is cleared or Startup is sent.
            if (!facade.HasProxy(CurrentChapterManifestProxy.Name))
            {
                Ovrix.LogWarning("Current state is chapter yet it's unloaded; probably synchronization error");
                return false;
            }
        }
        SendNotification(UnloadStoryCommand.UnloadStory);
        facade.GetCustomMessageWindowMediator().ForceHideWindow();
        facade.GetCommonMessagePanelMediator().ForceHidePanel();
        SendNotification(SplashLoadingWindowMediator.HideSplashEvent);
        SendNotification(SplashLoadingWindowMediator.ShowSplashEvent);
        return true;
    }

    private async Task<bool> LeaveLobby()
    {
        // No book is open here, hence null. The mediator is checked only after this await, as the
        // lobby may go away meanwhile.
        await Upload(null);
        if (facade.HasMediator(LobbyWindowMediator.Name))
        {
            SendNotification(UnloadLobbyCommand.UnloadLobby);
            return true;
        }
        Ovrix.LogWarning("Current state is lobby yet it's unloaded; probably synchronization error");
        return false;
    }

    /// <summary>Sends the progress to the server. It is safe on this device, so without a connection the reload goes on.</summary>
    private async Task Upload(string? fullBookId)
    {
        // A failure is reported and not thrown on, so callers cannot tell it from success and
        // continue either way.
        try
        {
            SendNotification(SynchronizationRequestConfig.SynchronizeGameState, SynchronizationRequestConfig.Important(fullBookId));
            await facade.GetSynchronizationWrapperMediator().SendPartialStateImmediatelyAsync();
        }
        catch (Exception exception)
        {
            facade.host.ReportFailure(exception);
        }
        await facade.host.Loop.NextFrame();
    }
}
