using System.Globalization;
using Storylamp.Game.Ads;
using Storylamp.Game.Analytics;
using Storylamp.Game.Core;
using Storylamp.Game.Economy;
using Storylamp.Game.Platform;
using Storylamp.Game.StoryView;
using Storylamp.Game.LiveOps.Offers;
using Storylamp.Game.Lobby;
using Storylamp.Game.Server;
using Storylamp.Game.Startup;
using Storylamp.Game.Sync;
using Storylamp.Game.Ui;

namespace Storylamp.Gallery;

/// <summary>Registers what the player's money needs, for scenes and tests that do without the rest of the game.</summary>
public static class PreparedEconomy
{
    public static async Task Register(IFacade facade, params (string key, string value)[] remoteConfig)
    {
        if (!facade.HasProxy(TimeServerProxy.Name))
        {
            var time = new TimeServerProxy(facade);
            time.SetStartupTime(facade.host.Loop.Clock.GetUtcNow().UtcDateTime);
            facade.RegisterProxy(time);
        }
        facade.RegisterProxy(new EnvironmentProxy(facade));
        facade.RegisterProxy(new RemoteConfigProxy(facade, new FixedRemoteConfig(remoteConfig)));
        facade.RegisterMediator(new RemoteConfigControllerMediator(facade));
        facade.GetRemoteConfigControllerMediator().SetDefaults();
        await facade.GetRemoteConfigControllerMediator().InitializeAsync();
        facade.RegisterProxy(new GameStateMetadataProxy(facade));
        facade.RegisterProxy(new PlayerPlaythroughProgressProxy(facade));
        foreach (var steps in GameParts.MakeSteps(facade).Where(steps => !facade.HasProxy(steps.proxyName)))
            facade.RegisterProxy(steps);
        facade.RegisterMediator(new SubscriptionsMediator(facade));
        facade.RegisterProxy(new SubscriptionsFallbackInfoStorageProxy(facade));
        var platform = SimulatedPlatform.Create(facade.host);
        facade.RegisterMediator(new QeltControllerMediator(new QeltController(facade, platform), platform, facade));
        facade.RegisterProxy(new PremiumSubscriptionProxy(facade));
        facade.RegisterProxy(new CurrencyTrackingProxy(facade));
        facade.RegisterProxy(new KeysRestorationProxy(facade));
        facade.RegisterProxy(new PlayerMonetaryDataProxy(facade));
        facade.RegisterProxy(new EventTicketProxy(facade));
        facade.RegisterProxy(new BookPassesStorageProxy(facade));
        facade.RegisterProxy(new BookPassProxy(facade));
        facade.RegisterProxy(new GoldenPassProxy(facade));
        facade.RegisterProxy(new CouponStorageProxy(facade));
        facade.RegisterProxy(new DiscountsProxy(facade));
        facade.RegisterProxy(new NeverendingSaleProxy(facade));
        facade.RegisterProxy(new AdsShowSaveDataProxy(facade));
        facade.RegisterMediator(new RewardAnimationMediator(facade));
        facade.RegisterCommand(new ShowRewardAnimationCommand(facade));
        facade.RegisterCommand(new LaunchKeysRestorationProcessCommand(facade));
        facade.RegisterCommand(new CheckIfKeysRestoredCommand(facade));
    }

    public static async Task ShowTopMenu(IFacade facade)
    {
        var root = facade.host.Canvas.uiRoot;
        await facade.LoadAndRegisterWindowIfNotPresent<TopMenuPanel>("UITopMenu", TopMenuPanelMediator.Name, root, isActive: true);
        await facade.LoadAndRegisterWindowIfNotPresent<KeyRestorationTimerPanel>(
            "UIKeyRestorationTimer", KeyRestorationTimerPanelMediator.Name, root, isActive: true);
        facade.GetSubscriptionsMediator().SetActiveSubscriptions([]);
    }

    /// <summary>Registers what the shop and its results stand on, for scenes in the lobby.</summary>
    public static async Task RegisterShop(IFacade facade, params (string key, string value)[] remoteConfig)
    {
        await Register(facade, remoteConfig);
        facade.RegisterProxy(new ABTestsProxy(facade));
        facade.RegisterProxy(new CurrentGameStateProxy(facade));
        facade.GetCurrentGameStateProxy().SetState(CurrentGameStateProxy.Lobby);
        await ShowTopMenu(facade);
        await AddShop(facade);
    }

    /// <summary>Loads the shop into any game. The store tells its prices, but sells nothing.</summary>
    public static async Task AddShop(IFacade facade)
    {
        facade.RegisterProxy(new PurchaseExecutorsProxy(facade));
        facade.RegisterProxy(new PurchaseMultiplierProxy(facade));
        facade.RegisterProxy(new RecSysMultiplierProxy(facade));
        facade.RegisterProxy(new PiggyBankProxy(facade));
        facade.RegisterProxy(new Sale3xProxy(facade));
        facade.RegisterProxy(new BankItemsProxy(facade));
        facade.GetBankItemsProxy().UpdateBankProducts([.. StoreProducts.All.Select(product => new QeltBankProduct(
            product.sku, product.type, string.Create(CultureInfo.InvariantCulture, $"${product.price:0.00}"), 0, "USD", product.sku))]);
        await facade.LoadAndRegisterWindowIfNotPresent<UIShopWindow>(
            "UIShopV2", UIShopWindowMediator.Name, facade.host.Canvas.uiRoot, isActive: false);
    }

    public static Task LoadResultWindow(IFacade facade) =>
        Load(facade, "UIPurchaseCompletedWindowDefault", UIPurchaseCompletedWindowDefaultMediator.Name);

    public static Task LoadRewardWindow(IFacade facade, RewardType type) =>
        Load(facade, RewardWindows.TemplateOf(type), RewardWindows.MediatorOf(type));

    private static Task Load(IFacade facade, string template, string mediator)
    {
        if (!facade.HasMediator(SoundEffectsMediator.Name))
            facade.RegisterMediator(new SoundEffectsMediator(facade));
        return facade.LoadAndRegisterWindowIfNotPresent<UIWindow>(template, mediator, facade.host.Canvas, isActive: false);
    }

    private sealed class FixedRemoteConfig((string key, string value)[] values) : IRemoteConfigService
    {
        public Task<IReadOnlyDictionary<string, string>> FetchAsync() =>
            Task.FromResult<IReadOnlyDictionary<string, string>>(values.ToDictionary(pair => pair.key, pair => pair.value));
    }
}
