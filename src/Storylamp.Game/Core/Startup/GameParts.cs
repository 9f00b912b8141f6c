/*
 * Makes the game's long-lived proxies, mediators and commands in groups, and hands each to one of
 * three registries, which RemoveAll empties again. The Register methods leave their order to the
 * caller: the network client, clock and configuration come before what may ask for them in a
 * constructor. Commands such as StartupCommand look up their proxies only when they run, so they
 * can be registered before them. The Startup notification has to wait until the player's records
 * and the features are there too, since that command uses both.
 */
using Storylamp.Game.Analytics;
using Storylamp.Game.Content;
using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Offers;
using Storylamp.Game.Lobby;
using Storylamp.Game.Localization;
using Storylamp.Game.Platform;
using Storylamp.Game.Server;
using Storylamp.Game.Story;
using Storylamp.Game.Sync;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Core;

/// <summary>
/// Everything that lives as long as the game. The order counts: a part may ask for those before it while it is made.
/// </summary>
internal sealed class GameParts(IFacade facade, PlatformServices platform, INetworkConfiguration servers)
{
    /// <summary>
    /// One registry for each kind of part, so that RemoveAll can take the kinds down separately.
    /// </summary>
    private readonly Mediators _mediators = new(facade);
    private readonly Commands _commands = new(facade);
    private readonly Proxies _proxies = new(facade);

    /// <summary>What must be there before anything else happens.</summary>
    public void RegisterFirst()
    {
        Add(new NetworkClientWrapper(facade, servers));
        Add(new NotUnitTestMetaProxy(facade));
        Add(new EnvironmentProxy(facade));
        Add(new TimeServerProxy(facade));
    }

    /// <summary>The canvas and the operator's values.</summary>
    public void RegisterFoundation()
    {
        Add(new CommonCanvasMediator(facade.host.Canvas, facade));
        Add(new RemoteConfigProxy(facade, new ServerRemoteConfigService(facade)));
        Add(new ABTestsProxy(facade));
        Add(new CurrentGameStateProxy(facade));
        Add(new RemoteConfigControllerMediator(facade));
    }

    /// <summary>
    /// Both proxies get the same language to begin with; StartupCommand later refreshes the first
    /// and passes its texts' language on to the second.
    /// </summary>
    public void RegisterTexts(SystemLanguage language)
    {
        Add(new ResourcesLocalizationProxy(facade, language));
        Add(new LocalizationProxy(facade, language));
    }

    public void RegisterMediators()
    {
        Add(new ConsentController(facade, platform.Consent));
        Add(new QeltControllerMediator(new QeltController(facade, platform), platform, facade));
        Add(new WindowSynchronizerMediator(facade));
    }

    /// <summary>
    /// Registering runs none of these: each waits for the notification it names in
    /// executeOnNotification.
    /// </summary>
    public void RegisterCommands()
    {
        Add(new StartupCommand(facade));
        Add(new OnLobbyLoadingCompletedCommand(facade));
        Add(new TickerCommand(facade));
        Add(new OnQeltServicesInitializedCommand(facade));
        Add(new LaunchKeysRestorationProcessCommand(facade));
        Add(new CheckIfKeysRestoredCommand(facade));
        Add(new OnSplashLoadingProgressChangedCommand(facade));
        Add(new InitializeAndLoadLobbyCommand(facade));
        Add(new OnBackAreaPressedCommand(facade));
        Add(new ShowOrHideBackButtonBasedOnWindowStackCommand(facade));
        Add(new InitializeServicesCommand(facade));
    }

    /// <summary>The player's records, and what stands on them.</summary>
    public void RegisterPlayer()
    {
        Add(new SubscriptionsMediator(facade));
        Add(new GameStateMetadataProxy(facade));
        Add(new LoadingProgressTrackerProxy(facade));
        Add(new CurrencyTrackingProxy(facade));
        Add(new KeysRestorationProxy(facade));
        Add(new CurrentClosableWindowStackProxy(facade));
        Add(new PlayerMonetaryDataProxy(facade));
        Add(new BookPassesStorageProxy(facade));
        Add(new CouponStorageProxy(facade));
        Add(new DiscountsProxy(facade));
        // Making it announces nothing. StartupCommand calls its Reset, which sends
        // LoadingProgressChanged to the command registered above.
        Add(new CurrentSplashLoadingProgressProxy(facade));
        Add(new PlayerPlaythroughProgressProxy(facade));
        Add(new TimeMarkersProxy(facade));
    }

    /// <summary>The features.</summary>
    public void RegisterFeatures()
    {
        Add(new PurchaseHelperProxy(facade));
        Add(new PremiumSubscriptionProxy(facade));
        Add(new EventTicketProxy(facade));
        Add(new NeverendingSaleProxy(facade));
        Add(new ConfigServerDataProxy(facade, servers));
        Add(new RecSysEventsProxy(facade));
        // StartupCommand calls Initialize on this one, so Startup cannot be sent before this group
        // is registered.
        Add(new SessionDurationProxy(facade));
    }

    public void RegisterStories()
    {
        Add(new RuntimeAssetManagementHelperProxy(facade, AssetBundleEnvironment.Prod));
        Add(new LobbySourceProxy(facade));
        Add(new SynchronizationWrapperMediator(facade));
        // Proxies and listeners go in ahead of the story commands, so that a command finds them
        // when it is called.
        foreach (var proxy in StoryParts.MakeProxies(facade).Concat(StoryParts.MakeListeners(facade)))
            Add(proxy);
        foreach (var command in StoryParts.MakeCommands(facade))
            Add(command);
    }

    /// <summary>
    /// Commands go first, so that no notification sent during the teardown starts one whose proxies
    /// are gone. Proxies go last, because mediators may still ask for them while they are being
    /// unregistered.
    /// </summary>
    public void RemoveAll()
    {
        _commands.RemoveAllAndClear();
        _mediators.UnregisterAllAndClear();
        _proxies.UnregisterAllAndClear();
    }

    /// <summary>
    /// The compiler picks among these three overloads by the declared type of the argument, so a
    /// part that is both a mediator and a proxy would need a cast.
    /// </summary>
    private void Add(IMediator mediator) => _mediators.AddAndRegister(mediator);

    private void Add(ICommand command) => _commands.AddAndRegister(command);

    private void Add(IProxy proxy) => _proxies.AddAndRegister(proxy);
}
