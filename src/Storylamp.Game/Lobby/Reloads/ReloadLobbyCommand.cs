/*
 * Brings the splash up, unloads the lobby, clears the bundle cache if asked to, and then sends the
 * startup notification. Reload runs on the host's loop and waits a frame after each step, so the
 * splash is requested a frame before the lobby goes.
 */
using Storylamp.Game.Content;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Lobby;

/// <summary>Starts the game anew without ending the program. True as body removes the downloaded content first.</summary>
public sealed class ReloadLobbyCommand(IFacade facade) : SimpleCommand(facade)
{
    public const string ReloadLobby = "ReloadLobbyCommand";

    public override string executeOnNotification => ReloadLobby;

    /// <summary>
    /// Only a body that is exactly true clears the cache; null or another type does not.
    /// </summary>
    public override void Execute(INotification notification) => facade.host.Loop.Start(() => Reload(notification.body is true));

    private async Task Reload(bool clearsCache)
    {
        SendNotification(SplashLoadingWindowMediator.ShowSplashEvent);
        await facade.host.Loop.NextFrame();
        SendNotification(UnloadLobbyCommand.UnloadLobby);
        await facade.host.Loop.NextFrame();
        if (clearsCache)
        {
            SendNotification(ClearBundlesCacheCommand.ClearBundlesCache);
            await facade.host.Loop.NextFrame();
        }
        SendNotification(ApplicationEvents.Startup);
    }
}
