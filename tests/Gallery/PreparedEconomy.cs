/*
 * Puts the top menu, the shop and the windows for purchases and rewards on the canvas of a game.
 * RegisterShop is the full path: it registers the game's parts, sets the state to the lobby, shows
 * the top menu and then adds the shop. The other methods serve callers that have prepared the game
 * themselves, such as PreparedStory and PreparedStage. Shop, result and reward windows are loaded
 * hidden, so a scene still has to open them.
 */
using System.Globalization;
using Storylamp.Game.Analytics;
using Storylamp.Game.Core;
using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Offers;
using Storylamp.Game.Lobby;
using Storylamp.Game.Platform;
using Storylamp.Game.Server;
using Storylamp.Game.StoryView;
using Storylamp.Game.Sync;
using Storylamp.Game.Ui;

namespace Storylamp.Gallery;

/// <summary>Registers what the player's money needs, for scenes and tests that do without the rest of the game.</summary>
public static class PreparedEconomy
{
    /// <summary>
    /// Callers run PreparedGame.Register first, since the subscriptions mediator must be there
    /// before its list is emptied.
    /// </summary>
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
        await PreparedGame.Register(facade, remoteConfig);
        facade.GetCurrentGameStateProxy().SetState(CurrentGameStateProxy.Lobby);
        await ShowTopMenu(facade);
        await AddShop(facade);
    }

    /// <summary>Loads the shop into any game. The store tells its prices, but sells nothing.</summary>
    public static async Task AddShop(IFacade facade)
    {
        facade.RegisterProxy(new BankItemsProxy(facade));
        // The invariant culture keeps the price text alike on every machine: 4.99 becomes "$4.99",
        // even where a comma is the local decimal sign.
        facade.GetBankItemsProxy().UpdateBankProducts([.. StoreProducts.All.Select(product => new QeltBankProduct(
            product.sku, product.type, string.Create(CultureInfo.InvariantCulture, $"${product.price:0.00}"), 0, "USD", product.sku))]);
        await facade.LoadAndRegisterWindowIfNotPresent<UIShopWindow>(
            "UIShopV2", UIShopWindowMediator.Name, facade.host.Canvas.uiRoot, isActive: false);
    }

    public static Task LoadResultWindow(IFacade facade) =>
        Load(facade, "UIPurchaseCompletedWindowDefault", UIPurchaseCompletedWindowDefaultMediator.Name);

    /// <summary>
    /// Template and mediator name come from the same type, so that the window loaded and the name
    /// it is looked up by belong together.
    /// </summary>
    public static Task LoadRewardWindow(IFacade facade, RewardType type) =>
        Load(facade, RewardWindows.TemplateOf(type), RewardWindows.MediatorOf(type));

    /// <summary>
    /// These windows hang on the canvas itself, not on its uiRoot as the shop and the top menu do.
    /// </summary>
    private static Task Load(IFacade facade, string template, string mediator) =>
        facade.LoadAndRegisterWindowIfNotPresent<UIWindow>(template, mediator, facade.host.Canvas, isActive: false);
}
