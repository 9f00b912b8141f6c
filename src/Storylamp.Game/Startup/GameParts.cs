/*
 * Makes and registers the long-lived proxies, mediators and commands in stages, and takes them
 * away again. Each Register method is one stage, and its caller must keep to an order in which
 * later parts find the earlier ones through the facade. Some ties cross the stages:
 * TimeServerProxy is added in RegisterFirst but asks the ConfigServerDataProxy of
 * RegisterServerData. The Add overloads sort each part into one of three collections, which
 * register it and remember it for RemoveAll.
 */
using Storylamp.Game.Ads;
using Storylamp.Game.Analytics;
using Storylamp.Game.Books;
using Storylamp.Game.Content;
using Storylamp.Game.DevTools;
using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Events;
using Storylamp.Game.Lobby;
using Storylamp.Game.Localization;
using Storylamp.Game.Operator;
using Storylamp.Game.Platform;
using Storylamp.Game.Server;
using Storylamp.Game.StoryView;
using Storylamp.Game.Sync;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Startup;

/// <summary>
/// Everything that lives as long as the game. The order counts: a part may ask for those before it while it is made.
/// </summary>
public sealed class GameParts(
    IFacade facade, PlatformServices platform, INetworkConfiguration servers, IRemoteConfigService? operatorValues = null)
{
    /// <summary>
    /// The three collections share the facade, but each remembers only what was added through it;
    /// that is what RemoveAll can undo.
    /// </summary>
    private readonly Mediators _mediators = new(facade);
    private readonly Commands _commands = new(facade);
    private readonly Proxies _proxies = new(facade);

    /// <summary>Where the content comes from; only a developer's start has one.</summary>
    private AssetBundleEnvironmentProxy? Environment => facade.FindAssetBundleEnvironmentProxy();

    /// <summary>What features join: the moments of the game, and the sellers. A part may do so as soon as it is made.</summary>
    public static IProxy[] MakeSteps(IFacade facade) =>
    [
        new ServicesStepsProxy(facade), new LobbyLoadingStepsProxy(facade),
        new LobbyEntryStepsProxy(facade), new AfterShowingStepsProxy(facade), new SellersProxy(facade),
    ];

    /// <summary>What must be there before anything else happens.</summary>
    public void RegisterFirst(SystemLanguage language)
    {
        // MakeSteps returns a finished array, so all the steps are made before the first is
        // registered and cannot find one another while being made.
        foreach (var steps in MakeSteps(facade))
            Add(steps);
        Add(new NetworkClientWrapper(facade, servers));
        Add(new AnalyticsMediator(facade, platform, language));
        Add(new SocialNetworkMediator(facade, platform.SocialNetwork));
        Add(new NotUnitTestMetaProxy(facade));
        Add(new EnvironmentProxy(facade));
        // The mediator is fetched through the facade, so it must have been added above. The time
        // server follows only after this call.
        facade.GetSocialNetworkMediator().Initialize();
        // Registering does not set the clock. Until Initialize or SetStartupTime has run,
        // GetUtcDateNow throws, so a part that is made before then must not ask for the time in
        // its constructor.
        Add(new TimeServerProxy(facade));
    }

    /// <summary>The canvas and the operator's values.</summary>
    public void RegisterFoundation()
    {
        // CommonWindows hangs its windows on this canvas, so none can be loaded before this stage.
        Add(new CommonCanvasMediator(facade.host.Canvas, facade));
        // Without values given from outside, the server's are used.
        Add(new RemoteConfigProxy(facade, operatorValues ?? new ServerRemoteConfigService(facade)));
        Add(new ABTestsProxy(facade));
        Add(new CurrentGameStateProxy(facade));
        Add(new RecSysMultiplierProxy(facade));
        Add(new LobbySourceProxy(facade));
        Add(new RemoteConfigControllerMediator(facade));
    }

    public void RegisterTexts(SystemLanguage language)
    {
        Add(new ResourcesLocalizationProxy(facade, language));
        Add(new LocalizationProxy(facade, language));
        Add(new LocalizationHelperProxy(facade));
    }

    /// <summary>The server's own record.</summary>
    public void RegisterServerData()
    {
        // Without an environment, isCode compares null with true and gives false, and the content
        // comes from Prod.
        Add(new ConfigServerDataProxy(
            facade, servers, Environment?.isCode == true, Environment?.serverEnvironment ?? AssetBundleEnvironment.Prod));
    }

    public void RegisterMediators()
    {
        Add(new ConsentController(facade, platform.Consent));
        Add(new QeltControllerMediator(new QeltController(facade, platform), platform, facade));
        Add(new OfferwallMediator(platform.Offerwall, facade));
        Add(new AdMediationMediator(platform.Ads, facade));
        foreach (var mediator in StoryViewParts.MakeMediators(facade))
            Add(mediator);
        Add(new MusicMixerGroupMediator(facade.host.Sound.Music, facade));
        Add(new RewardAnimationMediator(facade));
        Add(new VideoAdsMediator(facade));
        Add(new WindowSynchronizerMediator(facade));
        Add(new MilestonesAnalyticsMediator(facade));
        Add(new CalendarMediator(facade));
        // A proxy among mediators: it goes to the proxies' collection and is therefore removed
        // after the mediators. It shares platform.Ads with AdMediationMediator.
        Add(new RewardedAdsProxy(platform.Ads, facade));
    }

    public void RegisterCommands()
    {
        foreach (var command in GameCommands.Make(facade, platform))
            Add(command);
    }

    /// <summary>The player's records, and what stands on them.</summary>
    public void RegisterPlayer()
    {
        Add(new PurchaseProcessNotificationsMediator(facade));
        Add(new SubscriptionsMediator(facade));
        Add(new EndNoticesMediator(facade));
        Add(new SubscriptionsFallbackInfoStorageProxy(facade));
        Add(new GameStateMetadataProxy(facade));
        // Its Fit walks the proxies that are registered when it runs, so a record added later is
        // reached only by a later pass.
        Add(new StoredTimesProxy(facade));
        Add(new UpdateCrashReporterCustomKeysCommand(facade));
        Add(new LoadingProgressTrackerProxy(facade));
        Add(new CurrencyTrackingProxy(facade));
        Add(new KeysRestorationProxy(facade));
        Add(new CurrentClosableWindowStackProxy(facade));
        Add(new PlayerMonetaryDataProxy(facade));
        Add(new BookPassesStorageProxy(facade));
        Add(new CouponStorageProxy(facade));
        Add(new DiscountsProxy(facade));
        Add(new CurrentSplashLoadingProgressProxy(facade));
        Add(new PurchaseExecutorsProxy(facade));
        Add(new PlayerPlaythroughProgressProxy(facade));
        Add(new PlayerOverallDataProxy(facade));
        Add(new PremiumContentSaveDataProxy(facade));
        Add(new AdsShowSaveDataProxy(facade));
        Add(new PromoCodesProxy(facade));
        Add(new RecommendedBooksProxy(facade));
        Add(new SoftStartProxy(facade));
        Add(new TimeMarkersProxy(facade));
        Add(new WelcomeBackGiftProxy(facade));
        Add(new WeeklyCalendarProxy(facade));
        Add(new TopUpsProxy(facade));
    }

    /// <summary>The features.</summary>
    public void RegisterFeatures()
    {
        Add(new PurchaseHelperProxy(facade));
        Add(new RuntimeAssetManagementHelperProxy(facade, Environment?.GetEnvironment() ?? AssetBundleEnvironment.Prod));
        Add(new PremiumSubscriptionProxy(facade));
        Add(new DailyRewardProxy(facade));
        Add(new AchievementsProxy(facade));
        Add(new AchievementsMediator(facade));
        Add(new ExclusiveCollectionEventProxy(facade));
        Add(new NovelFestivalProxy(facade));
        foreach (var offer in FoundParts.MakeOffers(facade))
            Add(offer);
        Add(new EventTicketProxy(facade));
        Add(new BookPassProxy(facade));
        Add(new HalloweenProxy(facade));
        Add(new PurchaseMultiplierProxy(facade));
        Add(new QuickTimeAdsEventProxy(facade));
        Add(new EasterOfferProxy(facade));
        Add(new WheelOfFortuneProxy(facade));
        Add(new CalendarProxy(facade));
        Add(new PartialDistributionProxy(facade));
        Add(new QuorvanePromoProxy(facade));
        Add(new BindRewardProxy(facade));
        Add(new GoldenPassProxy(facade));
        Add(new PelliwinkCrossPromoProxy(facade));
        Add(new BroadcastsProxy(facade));
        Add(new OfferwallPromoProxy(facade));
        Add(new InterstitialAdsProxy(platform.Ads, facade));
        Add(new RecSysEventsProxy(facade));
        Add(new GameStateProxy(facade));
        Add(new SynchronizeGameProgressProxy(facade));
        Add(new LobbyGroupIconsProxy(facade));
        Add(new SessionDurationProxy(facade));
        Add(new SynchronizationWrapperMediator(facade, platform.SocialLogins));
        // Linked only here, because the reward proxy is made well before the mediator whose
        // signing in it awaits.
        facade.GetBindRewardProxy().AwaitSigningIn(facade.GetSynchronizationWrapperMediator());
        // These two stay registered when the parts are taken away.
        facade.RegisterProxy(new TechnicalBroadcastHandlerProxy(facade));
        facade.RegisterProxy(new ServerMessageHandlerProxy(facade));
    }

    /// <summary>
    /// Does not reach what was registered on the facade directly, past the Add methods.
    /// </summary>
    public void RemoveAll()
    {
        // Commands go first, so that they no longer answer notifications while the mediators and
        // proxies they use are taken away.
        _commands.RemoveAllAndClear();
        _mediators.UnregisterAllAndClear();
        _proxies.UnregisterAllAndClear();
    }

    /// <summary>
    /// The compiler picks the overload by the declared type. A part declared as two of these
    /// interfaces at once would make the call ambiguous.
    /// </summary>
    private void Add(IMediator mediator) => _mediators.AddAndRegister(mediator);

    private void Add(ICommand command) => _commands.AddAndRegister(command);

    private void Add(IProxy proxy) => _proxies.AddAndRegister(proxy);
}
