using Storylamp.Game.Analytics;
using Storylamp.Game.Core;
using Storylamp.Game.DevTools;
using Storylamp.Game.Localization;
using Storylamp.Game.Platform;
using Storylamp.Game.Server;
using Storylamp.Game.Sync;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Startup;

/// <summary>The game from its first moment to its last: makes all its parts, and then starts it.</summary>
public sealed class MainController
{
    private readonly IFacade _facade;
    private readonly GameParts _parts;
    private readonly SupportTrail _trail;
    private readonly SystemLanguage _language;
    private readonly DeveloperTools? _developerTools;

    /// <param name="facade">An empty one.</param>
    /// <param name="platform">The services outside the game.</param>
    /// <param name="servers">Where the game's own servers are looked for.</param>
    /// <param name="language">The language to start in; the system's by default.</param>
    /// <param name="developer">Starts the developer tools; players have none.</param>
    public MainController(
        IFacade facade, PlatformServices platform, INetworkConfiguration servers, SystemLanguage? language = null,
        DeveloperStart? developer = null)
    {
        _facade = facade;
        _parts = new GameParts(facade, platform, servers);
        _trail = new SupportTrail(facade);
        _language = language ?? DeviceLanguage.Current;
        _developerTools = developer == null ? null : new DeveloperTools(facade, developer);
    }

    /// <summary>Called with the first frame. The splash is drawn before the rest of the game is made.</summary>
    public void Start() => _facade.host.Loop.Start(StartAsync);

    /// <summary>Takes away all that was made.</summary>
    public void Destroy()
    {
        _developerTools?.End();
        _trail.End();
        FirstLaunchLoadingProgressProxy.EndTracking(_facade);
        _parts.RemoveAll();
    }

    private async Task StartAsync()
    {
        try
        {
            await MakeParts();
        }
        catch (Exception exception)
        {
            _facade.host.ReportFailure(exception);
            Destroy();
            FailureScreen.Show(_facade.host, Start);
            return;
        }
        _facade.SendNotification(ApplicationEvents.Startup);
    }

    private async Task MakeParts()
    {
        var host = _facade.host;
        _parts.RegisterFirst(_language);
        _parts.RegisterFoundation();
        _facade.GetRemoteConfigControllerMediator().SetDefaults();
        host.Crash.SetUserId(host.Device.UniqueIdentifier);
        _trail.Begin();
        _parts.RegisterTexts(_language);
        await _facade.LoadWindow("UISplashLoadingScreen", SplashLoadingWindowMediator.Name);
        _facade.SendNotification(SplashLoadingWindowMediator.ShowInitialSplashEvent);
        await host.Loop.NextFrame();
        if (_developerTools != null)
            await _developerTools.Start();

        _parts.RegisterServerData();
        // A run's first request takes longest, so it is under way while the other parts are made.
        host.Loop.Start(_facade.GetConfigServerDataProxy().UpdateConfigData);
        _parts.RegisterMediators();
        _parts.RegisterCommands();
        _parts.RegisterPlayer();
        _facade.GetAnalyticsMediator().InitProxies();
        _facade.GetPlayerPlaythroughProgressProxy().RefreshIsFirstSession(afterSynchronization: false);
        if (_facade.GetPlayerPlaythroughProgressProxy().IsFirstLaunch())
            FirstLaunchLoadingProgressProxy.StartTracking(_facade);
        _facade.GetTimeMarkersProxy().StartAppLoadingMarker();
        _parts.RegisterFeatures();
    }
}
