/*
 * Takes the game from its first loading step to the request for the lobby. Run calls Prepare,
 * which goes through the steps in a fixed order: remote configuration, operator orders, texts, the
 * server's message, time, the player's data, and last the version check and windows. A step that
 * returns false has already told the player why; an exception goes to Fail instead. If the
 * server's message made the player wait, Prepare runs a second time and fetches again what may
 * have changed.
 */
using System.Text.Json;
using Storylamp.Game.Analytics;
using Storylamp.Game.Books;
using Storylamp.Game.Content;
using Storylamp.Game.Core;
using Storylamp.Game.Lobby;
using Storylamp.Game.Localization;
using Storylamp.Game.Platform;
using Storylamp.Game.Server;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Startup;

/// <summary>One start or reload of the game. It ends with the request for the lobby, or with a message that says why not.</summary>
internal sealed class StartupSequence(IFacade facade, string? pendingBook)
{
    private const string VersionBundle = MinimumVersionCheck.BundleName;

    private readonly CommonWindows _windows = new(facade);
    /// <summary>
    /// Complete from the outset, so that Fail can await it even when the start breaks before the
    /// texts are requested.
    /// </summary>
    private Task _localization = Task.CompletedTask;

    /// <summary>Whether the player has waited until the operator let games start again, who may have changed everything meanwhile.</summary>
    private bool _hasWaited;

    private LoadingProgressTrackerProxy Progress => facade.GetLoadingProgressTrackerProxy();

    public async Task Run()
    {
        facade.GetNetworkClientWrapper().Patience.Limit();
        // A first launch may find the player's progress there; any other goes on with what this device has.
        facade.GetConfigServerDataProxy().canGoWithout = !facade.GetPlayerPlaythroughProgressProxy().IsFirstLaunch();
        try
        {
            if (!await Prepare())
                return;
            facade.SendNotification(ApplicationEvents.SendLaunchEvents);
            facade.SendNotification(InitializeServicesCommand.InitializeServices);
            facade.SendNotification(ApplicationEvents.InitializeAndLoadLobby);
        }
        catch (Exception exception)
        {
            await Fail(exception);
        }
    }

    /// <summary>False when the player was told why the start ends here.</summary>
    private async Task<bool> Prepare()
    {
        facade.GetLobbySourceProxy().currentSource = LobbySourceProxy.Source.Startup;
        Progress.Reset();
        // The built-in texts come first, because a server message may need them before the
        // downloaded ones exist.
        await facade.GetLocalizationHelperProxy().RefreshResourcesLocalization();
        _windows.LoadMessageWindows();
        await Timed("initialize_firebase_if_needed", InitializeRemoteConfig);
        var broadcasts = facade.GetBroadcastsProxy();
        await Timed("broadcasts_and_messages_initialization", _hasWaited ? broadcasts.Update : broadcasts.Initialize);
        var orders = facade.GetTechnicalBroadcastHandlerProxy();
        if (!await orders.HandlePreloadingBroadcasts())
            return false;
        // Not awaited here, so the texts load while the player reads the server's message. It must
        // follow the preloading orders, one of which clears the bundle cache.
        _localization = facade.GetLocalizationHelperProxy().InitializeLocalization(TrackLocalization);
        var hasWaited = await HandleServerMessage();
        // Measures only the rest of the wait: if the texts take 5 seconds and the message was open
        // for 3, the marker covers about 2.
        await Timed("localization_initialization", () => _localization);
        if (hasWaited)
        {
            _hasWaited = true;
            // The second pass gets past this point, because the message proxy has been removed and
            // HandleServerMessage then returns false.
            return await Prepare();
        }
        ResetProgress();
        await Timed("time_server_proxy_initialization", facade.GetTimeServerProxy().Initialize);
        PreparePlayer();
        var version = new MinimumVersionCheck(facade);
        await Timed("initialization_tasks", () => Task.WhenAll(version.Load(), _windows.LoadAll()));
        // The version must be loaded before it is compared. A game that is too old stops here, and
        // the postloading orders are not carried out.
        return version.IsSatisfiedOrTold() && await orders.HandlePostloadingBroadcasts();
    }

    /// <summary>Shows what the server has to say, once in a run, and waits while that keeps the game from starting.</summary>
    /// <returns>Whether it has.</returns>
    private async Task<bool> HandleServerMessage()
    {
        // When offline, the proxy stays registered, so a later start in the same run can still
        // show the message.
        if (!facade.HasProxy(ServerMessageHandlerProxy.Name) || await IsOffline())
            return false;
        var message = facade.GetServerMessageHandlerProxy();
        await message.HandleServerMessageAsync();
        // Read before the wait, because WaitUntilAllowed ends only when this flag is false again.
        var mustWait = message.hasErrorReceived;
        await message.WaitUntilAllowed();
        facade.RemoveProxy(ServerMessageHandlerProxy.Name);
        return mustWait;
    }

    /// <summary>
    /// On a first launch canGoWithout is false, so the filter doesn't match and the exception ends
    /// the start in Fail.
    /// </summary>
    private async Task<bool> IsOffline()
    {
        var servers = facade.GetConfigServerDataProxy();
        try
        {
            await servers.GetServerData();
            return false;
        }
        catch (WebRequestException) when (servers.canGoWithout)
        {
            return true;
        }
    }

    private async Task InitializeRemoteConfig()
    {
        var config = facade.GetRemoteConfigControllerMediator();
        // A reload keeps the configuration it has, unless the player has waited for the operator.
        if (config.isInitialized && !_hasWaited)
            return;
        try
        {
            await config.InitializeAsync();
            facade.GetKeysRestorationProxy().RefreshVariablesWithAnalyticsService();
        }
        catch (Exception exception) when (exception is WebRequestException or JsonException)
        {
            // A failed request or unreadable JSON doesn't stop the start; other exceptions go on
            // to Run.
            Ovrix.LogError($"Remote configuration initialization error:\n{exception}", "Remote config");
        }
    }

    private void TrackLocalization(string language) => Progress.StartLoadingTracking(0.5f, "localization/" + language);

    private void ResetProgress()
    {
        var splash = facade.GetCurrentSplashLoadingProgressProxy();
        splash.Reset();
        splash.SetPendingBook(pendingBook);
        // Drops what was tracked for the texts. The version bundle is marked complete later, by
        // MinimumVersionCheck.Load.
        Progress.Reset();
        Progress.StartLoadingTracking(0.3f, VersionBundle, "available_languages");
        // The languages are loaded by now; without this the bar would never be full.
        Progress.CompleteLoading("available_languages");
    }

    private void PreparePlayer()
    {
        facade.GetPlayerPlaythroughProgressProxy().SetFirstOpenDateFromTimeServerIfNeeded();
        // Needs the time server, which Prepare initializes just before. The migration fits older
        // instants by the device's clock, and only then does the general Fit below run.
        ServerTimeMigration.RunIfNeeded(facade);
        facade.GetStoredTimesProxy().Fit();
        facade.GetPlayerMonetaryDataProxy().ConvertGoldButtonsToDiamonds();
        facade.GetSessionDurationProxy().Initialize();
    }

    /// <summary>
    /// A step that throws leaves its marker unfinished, and its exception reaches the caller.
    /// </summary>
    private async Task Timed(string name, Func<Task> step)
    {
        var markers = facade.GetTimeMarkersProxy();
        var key = markers.StartMarkerAndReturnKey(name);
        await step();
        markers.FinishMarker(key);
    }

    private async Task Fail(Exception exception)
    {
        facade.host.Crash.LogException(exception);
        Ovrix.LogError("Error initializing: " + exception);
        try
        {
            // Lets the text loading finish before the error is announced. If that loading was the
            // failure, awaiting it throws the same exception again, which is logged here and goes
            // no further.
            await _localization;
        }
        catch (Exception other)
        {
            facade.host.Crash.LogException(other);
            Ovrix.LogError($"Error in tasks after initialization error: {other}");
        }
        facade.SendNotification(ApplicationEvents.ErrorLoadingLobby, exception);
    }
}
