/*
 * Sets flags on the shared progress object as loading notifications arrive;
 * FirstLaunchLoadingProgressProxy sends them with its next report.
 */
using Storylamp.Game.Lobby;
using Storylamp.Game.Platform;

namespace Storylamp.Game.Analytics;

/// <summary>Ticks off the steps of the very first start.</summary>
public sealed class FirstLaunchLoadingProgressMediator : Mediator
{
    public const string Name = "FirstLaunchLoadingProgressMediator";

    public FirstLaunchLoadingProgressMediator(IFacade facade)
        : base(Name, facade)
    {
        // The proxy must be registered before this mediator is built, as StartTracking does.
        var progress = facade.GetFirstLaunchLoadingProgressProxy().progress;
        On(OnSplashLoadingProgressChangedCommand.OnLobbyLoadingCompleted, () => progress.lobbyLoaded = true);
        On(QeltController.ServicesInitialized, () => progress.qeltInitialized = true);
        On(QeltController.LoggedIn, () => progress.qeltLoggedIn = true);
        On(LobbyLoading.OnProgressSynchronized, () =>
        {
            progress.progressSynchronized = true;
            // Once true, the flag stays true, even if progress is synchronized again.
            progress.reinstall |= !facade.GetPlayerPlaythroughProgressProxy().IsFirstLaunch();
        });
    }
}
