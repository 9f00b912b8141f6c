/*
 * Shows the lobby's reward windows, its rating panel and its promotions for other apps. A scene
 * first writes the proxy data that its window reads, then has Load register the window inactive,
 * and at last calls Show. The two promotion windows share ShowApp, which knows them only by
 * template and mediator name. AppInShop opens no window of its own but adds a panel to the shop.
 */
using Avalonia.VisualTree;
using Storylamp.Game.Core;
using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Events;
using Storylamp.Game.Lobby;
using Storylamp.Game.Ui;

namespace Storylamp.Gallery.Scenes;

/// <summary>What the lobby has for players who stay, and for those who come back.</summary>
public static class RetentionScenes
{
    public static async Task SignInReward(IFacade facade)
    {
        // Its button leads to the settings.
        await SettingsScenes.Settings(facade);
        // Settings leaves its own tab open, so the books are brought back before the reward window
        // goes over them.
        facade.GetNavigationBarMediator().OnTabChanged(NavigationTab.Books);
        facade.GetBindRewardProxy().proxyData.bindRewardWindowSeenTimes = 1;
        await Load(facade, "UISignInRewardWindow", UISignInRewardWindowMediator.Name);
        facade.GetUISignInRewardWindowMediator().Show();
    }

    public static async Task WelcomeBack(IFacade facade)
    {
        await PreparedEconomy.RegisterShop(facade);
        // Read as .NET ticks, 1 is the very beginning of the year 1, so the gift is long due. The
        // one date goes with the one tier below.
        facade.GetWelcomeBackGiftProxy().proxyData.scheduledTiersDateTicks = [1];
        facade.GetWelcomeBackGiftProxy().proxyData.config = new WelcomeBackGiftProxy.Config
        {
            tiers = [new() { days = 7, outfitTickets = 1, haircutTickets = 1, keys = 2, diamonds = 25 }],
        };
        // Works from the dates and the tiers set above, so it has to follow both and come before
        // Show.
        facade.GetWelcomeBackGiftProxy().RefreshCurrentRewards();
        await Load(facade, "UIWelcomeBackGiftWindow", UIWelcomeBackGiftWindowMediator.Name);
        facade.GetUIWelcomeBackGiftWindowMediator().Show();
    }

    public static Task RateUs(IFacade facade) => RateUs(facade, stars: 0);

    public static Task RateUsContent(IFacade facade) => RateUs(facade, stars: 5);

    public static Task RateUsDiscontent(IFacade facade) => RateUs(facade, stars: 2);

    /// <summary>
    /// Zero stars leaves the panel untouched; 5 and 2 lead to its contented and discontented sides.
    /// </summary>
    private static async Task RateUs(IFacade facade, int stars)
    {
        await PreparedEconomy.RegisterShop(facade);
        await Load(facade, "UIRateUsPanel", UIRateUsPanelMediator.Name);
        facade.GetUIRateUsPanelMediator().Show(() => { });
        // The panel gets time to come up before its visual tree is searched for the stars.
        await facade.host.Loop.Seconds(2.5);
        if (stars == 0)
            return;
        // Single throws unless the panel holds exactly one star container, so a change to the
        // template can break this scene.
        facade.GetUIRateUsPanelMediator().window.GetVisualDescendants().OfType<RateUsStarsContainer>().Single().SetStarsSelected(stars);
    }

    public static Task Pelliwink(IFacade facade) =>
        ShowApp(facade, "UIPelliwinkCrossPromoWindow", UIPelliwinkPromoWindowMediator.Name);

    public static Task Quorvane(IFacade facade) => ShowApp(facade, "UIQuorvanePromoWindow", UIQuorvanePromoWindowMediator.Name);

    public static async Task AppInShop(IFacade facade)
    {
        const string config = """{ "storeLink": "https://pelliwink.example", "languages": ["en"], "windowShowDelayDays": 1 }""";
        // The configuration goes in with the shop's registration, because Refresh on the next line
        // has to find it.
        await PreparedEconomy.RegisterShop(facade, ("pelliwink_cross_promo", config));
        facade.GetPelliwinkCrossPromoProxy().Refresh();
        // Registered before the shop is shown, so that the shop opens with the panel in it.
        facade.RegisterMediator(new UICrossPromoShopPanelMediator(
            new UICrossPromoShopPanel(), facade.GetPelliwinkCrossPromoProxy(), facade));
        facade.GetUIShopWindowMediator().TryShow(IShopWindow.Regular);
    }

    /// <summary>
    /// Both names must belong to the same window, and its mediator must be an IOpenableWindow, or
    /// the cast fails.
    /// </summary>
    private static async Task ShowApp(IFacade facade, string template, string mediator)
    {
        await PreparedEconomy.RegisterShop(facade);
        await Load(facade, template, mediator);
        ((IOpenableWindow)facade.GetMediator(mediator)!).Show();
    }

    private static Task Load(IFacade facade, string template, string mediator) =>
        facade.LoadAndRegisterWindowIfNotPresent<UIWindow>(template, mediator, facade.host.Canvas.uiRoot, isActive: false);
}
