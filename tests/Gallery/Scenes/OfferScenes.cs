/*
 * Puts the shop's offers on view in the gallery: icons in the lobby or a chapter, promo windows,
 * shortage offers, coupons and seasonal sales. A scene registers the shop, writes the state of its
 * offer into the proxy's data or passes a config as JSON, loads the window inactive, and then
 * shows it through a mediator, a proxy or a notification. That order matters, since the last step
 * relies on both the data and the registered window. Times come from the game's time server proxy,
 * so that offers start and end by the game's own clock.
 */
using Storylamp.Game.Core;
using Storylamp.Game.DevTools;
using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Offers;
using Storylamp.Game.Lobby;
using Storylamp.Game.StoryView;
using Storylamp.Game.Ui;

namespace Storylamp.Gallery.Scenes;

/// <summary>
/// Scenes here take the offers' contents from OfferSamples, so a change to a sample shows up in the
/// windows and not in this class.
/// </summary>
public static class OfferScenes
{
    /// <summary>The icons of what runs, in their column.</summary>
    public static async Task Icons(IFacade facade)
    {
        // The shelf comes first because the shop is then added to a lobby that is already there:
        // AddShop is called here, where scenes without a lobby call RegisterShop.
        await LobbyScenes.Shelf(facade);
        await PreparedEconomy.AddShop(facade);
        await LoadPromotionsPanel(facade);
        await StartStarterPack(facade);
        await PiggyBankScenes.ShowIcon(facade);
        // The pass for book ml1 is a running one, not stock, so it counts among what is active
        // when the icons are shown.
        facade.GetBookPassesStorageProxy().AddAndActivatePurchasedPass("ml1", BookPassStorageVO.Type.Day);
        facade.SendNotification(StarterPackMediator.ShowStarterPackIcon);
    }

    public static async Task ManyIcons(IFacade facade)
    {
        await Icons(facade);
        // The cast gives the collection expression its element type; without it the two icon
        // classes would have no common array type to go by.
        foreach (var button in (OfferButton[])[new UILuckyOfferIcon(), new UIProgressOfferIcon()])
        {
            button.SetTimer("23:59:59");
            // The button's own id doubles as the promotion id, so the two icons must have
            // different ids. The predicate answers true for whatever window it is asked about, so
            // no window filters the icon out.
            facade.SendNotification(ActivePromotionsPanelMediator.ShowActivePromotionIcon, new ActivePromotionDataVO
            {
                promotionId = ButtonId.GetId(button)!, icon = button, windowFilterPredicate = _ => true,
            });
        }
    }

    public static async Task IconsInChapter(IFacade facade)
    {
        await PreparedStage.PlayChapter(facade);
        await PreparedEconomy.AddShop(facade);
        await LoadPromotionsPanel(facade);
        await StartStarterPack(facade);
        facade.SendNotification(StarterPackMediator.ShowStarterPackIcon);
        // LoadPromotionsPanel has already asked for the lobby's layout, so the layout for the
        // story menu has to be sent after it.
        facade.SendNotification(ActivePromotionsPanelMediator.SetActivePromotionIconsLayout, StoryMenuHidingMediator.Name);
    }

    public static async Task StarterPack(IFacade facade)
    {
        await PreparedEconomy.RegisterShop(facade);
        await StartStarterPack(facade);
        facade.SendNotification(StarterPackProxy.ShowStarterPackPromo);
    }

    /// <summary>
    /// Needs no shop of its own, because ShowShortage registers one when none is there. The player
    /// is short of 130 diamonds.
    /// </summary>
    public static Task MissingDiamonds(IFacade facade) => ShowShortage(facade, ResourceType.Diamonds, 130);

    public static async Task MissingKeys(IFacade facade)
    {
        await PreparedEconomy.RegisterShop(facade);
        // The shop is registered here and not left to ShowShortage, because the player's progress
        // has to be marked before the offer is chosen.
        facade.GetPlayerPlaythroughProgressProxy().SetBoughtSomething();
        await ShowShortage(facade, ResourceType.Keys, 1);
    }

    public static async Task MissingDiamondsWithSubscription(IFacade facade)
    {
        await PreparedEconomy.RegisterShop(facade);
        // One chapter played is set before the shortage is announced, so the command that picks
        // the offer already finds it. The shortage is 20 diamonds, against 130 in MissingDiamonds.
        facade.GetPlayerPlaythroughProgressProxy().proxyData.totalChaptersPlayed = 1;
        await ShowShortage(facade, ResourceType.Diamonds, 20);
    }

    public static async Task BigPack(IFacade facade)
    {
        await PreparedEconomy.RegisterShop(facade);
        await Load(facade, "UIBigPackOffer", UIBigPackOfferMediator.Name);
        // The mediator is called directly with a shortage of 20 diamonds, so the choice made by
        // ShowInstantOfferCommand plays no part in this scene.
        facade.GetUIBigPackOfferMediator().ShowFor(new NotEnoughResourceVO { type = ResourceType.Diamonds, amount = 20 });
    }

    public static async Task SpecialOffer(IFacade facade)
    {
        await PreparedEconomy.RegisterShop(facade);
        await Load(facade, "UISpecialOfferShopPanel", UISpecialOfferShopPanelMediator.Name);
        // A day pass bought just now goes into the purchase history before RefreshSpecialOffer
        // runs, so that the refresh works from a player who has bought something.
        facade.GetPlayerMonetaryDataProxy().proxyData.purchaseHistory.Add(new PurchaseHistoryEntryVO
        {
            sku = OfferSamples.Passes.dayPass!.sku!, utcDate = facade.GetTimeServerProxy().GetUtcDateNow(),
        });
        facade.GetSpecialOffersProxy().RefreshSpecialOffer();
        // The special offer is a panel of the shop, so the scene ends by opening the shop window
        // and not the panel.
        facade.GetUIShopWindowMediator().TryShow(IShopWindow.Regular);
    }

    public static async Task Sale(IFacade facade)
    {
        await PreparedEconomy.RegisterShop(facade);
        await Load(facade, "UISale3xSeptember20Window", UISale3xSeptember20WindowMediator.Name);
        // Sale3xEventBuilder.Popup tells the window where it was opened from.
        facade.GetUISale3xSeptember20WindowMediator().ShowFrom(Sale3xEventBuilder.Popup);
    }

    public static async Task ConversionPack(IFacade facade)
    {
        await PreparedEconomy.RegisterShop(facade, ("conversion_packs_promo_config", OfferSamples.ConversionPacks.ToJson()));
        // The starter pack is marked as finished and one chapter as played before TryActivate,
        // which then decides on that state whether the promo starts.
        facade.GetStarterPackProxy().proxyData.status = StarterPackProxy.Status.Finished;
        facade.GetPlayerPlaythroughProgressProxy().proxyData.totalChaptersPlayed = 1;
        await Load(facade, "UIConversionPromoWindow", UIConversionPromoWindowMediator.Name);
        facade.GetConversionPromoProxy().TryActivate();
    }

    public static async Task TargetBundle(IFacade facade)
    {
        await PreparedEconomy.RegisterShop(facade, ("target_bundles", OfferSamples.TargetBundles.ToJson()));
        facade.GetTargetBundlesProxy().proxyData.activeOffer = 3;
        // The end lies 130 hours ahead, which is 5 days and 10 hours, so a countdown has days as
        // well as hours to show.
        facade.GetTargetBundlesProxy().proxyData.offerEnd = facade.GetTimeServerProxy().GetUtcDateNow().AddHours(130);
        await Load(facade, "UITargetBundleWindow", UITargetBundleWindowMediator.Name);
        facade.SendNotification(TargetBundlesProxy.ShowPromoWindow);
    }

    public static async Task LongTerm(IFacade facade)
    {
        await PrepareLongTerm(facade);
        facade.SendNotification(LongTermOfferProxy.ShowLongTermOfferInfo);
    }

    public static async Task LongTermReward(IFacade facade)
    {
        await PrepareLongTerm(facade);
        var offer = facade.GetLongTermOfferProxy();
        // The offer has to be bought before there is a daily reward to claim. The executor is
        // taken as present, because PrepareLongTerm has just tried to activate the offer.
        offer.SetOfferBought(offer.GetPurchaseExecutorOrNull(default)!);
        // The right side is worked out first, from the old start date, and both fields get the
        // result. An offer begun now thus reads as begun, and last claimed, two days ago.
        offer.proxyData.startDate = offer.proxyData.lastClaimedDailyReward = offer.proxyData.startDate.AddDays(-2);
        facade.SendNotification(LongTermOfferProxy.ShowLongTermOfferInfo);
    }

    public static async Task LongTermInShop(IFacade facade)
    {
        await PrepareLongTerm(facade);
        // This panel is wanted only in the shop, so it is loaded here and not in PrepareLongTerm,
        // which the two scenes with the info window also use.
        await Load(facade, "UILongTermOfferBank", UILongTermOfferShopPanelMediator.Name);
        facade.GetUIShopWindowMediator().TryShow(IShopWindow.Regular);
    }

    /// <summary>
    /// Leaves the long-term offer ready but shows nothing; the caller decides what to open. Ten
    /// chapters played and both windows are in place before TryActivateNewOffer runs, so the
    /// activation finds the state and the mediators it may need.
    /// </summary>
    private static async Task PrepareLongTerm(IFacade facade)
    {
        await PreparedEconomy.RegisterShop(facade, ("long_term_offer", OfferSamples.LongTermOffer.ToJson()));
        facade.GetPlayerPlaythroughProgressProxy().proxyData.totalChaptersPlayed = 10;
        await Load(facade, "UILongTermOfferRewardWindow", UILongTermOfferRewardWindowMediator.Name);
        await Load(facade, "UILongTermOfferInfoWindow", UILongTermOfferInfoWindowMediator.Name);
        facade.GetLongTermOfferProxy().TryActivateNewOffer();
    }

    /// <summary>
    /// Announces that the player lacks the given amount and lets ShowInstantOfferCommand answer.
    /// Callers that need other player data set it first, which is why the shop may or may not exist
    /// on entry.
    /// </summary>
    private static async Task ShowShortage(IFacade facade, ResourceType missing, int amount)
    {
        // MissingKeys and MissingDiamondsWithSubscription come with a shop already registered, and
        // a second registration could disturb the state they have just written.
        if (!facade.HasMediator(UIShopWindowMediator.Name))
            await PreparedEconomy.RegisterShop(facade);
        await Load(facade, "UIInstantPurchaseOffer", InstantPurchaseOfferPanelMediator.Name);
        facade.SendNotification(ShowInstantOfferCommand.Name, new NotEnoughResourceVO { type = missing, amount = amount });
    }

    public static async Task Lucky(IFacade facade)
    {
        await PreparedEconomy.RegisterShop(facade);
        var offer = facade.GetLuckyOfferProxy().proxyData;
        // The config, the start and the active flag are all written before the window is loaded,
        // so nothing in it can read an offer that is only half set up.
        offer.config = OfferSamples.LuckyOffer;
        offer.activationDate = facade.GetTimeServerProxy().GetUtcDateNow();
        offer.isActive = true;
        await Load(facade, "UILuckyOfferWindow", UILuckyOfferWindowMediator.Name);
        facade.GetUILuckyOfferWindowMediator().Show();
    }

    public static async Task Coupon(IFacade facade)
    {
        await PreparedEconomy.RegisterShop(facade);
        OfferCoupon(facade);
        await Load(facade, "UISaleBookPricePromoWindow", UISaleBookPricePromoWindowMediator.Name);
        facade.SendNotification(SaleBookPriceProxy.ShowSaleBookPricePromo);
    }

    public static async Task CouponBought(IFacade facade)
    {
        await PreparedEconomy.RegisterShop(facade);
        // OfferCoupon returns the very object that it stored in the proxy's data, so setting
        // isBought here also marks the stored coupon.
        OfferCoupon(facade).isBought = true;
        await Load(facade, "UISaleBookPriceInfoWindow", UISaleBookPriceInfoWindowMediator.Name);
        facade.SendNotification(SaleBookPriceProxy.ShowSaleBookPriceInfo, facade.GetSaleBookPriceProxy().coupon);
    }

    /// <summary>The player may redeem it for the book in view.</summary>
    public static async Task CouponForBook(IFacade facade)
    {
        // The preview is opened first so that a book is in view when CouponBought brings up its
        // window over it.
        await LobbyScenes.Preview(facade);
        await CouponBought(facade);
    }

    /// <summary>
    /// Stores a coupon for 30 percent off that runs out in 47 hours, just under two days, and
    /// returns that same object so that a caller can alter it.
    /// </summary>
    private static SaleBookPriceCoupon OfferCoupon(IFacade facade)
    {
        var sale = facade.GetSaleBookPriceProxy().proxyData;
        sale.endDate = facade.GetTimeServerProxy().GetUtcDateNow().AddHours(47);
        return sale.coupon = new SaleBookPriceCoupon { broadcastId = "gallery", discount = 30, sku = "app.storylamp.1_99_dollars" };
    }

    public static Task Progress(IFacade facade) => ShowProgress(facade, isBought: false);

    public static Task ProgressBought(IFacade facade) => ShowProgress(facade, isBought: true);

    /// <summary>
    /// Shows the progress offer before or after purchase. Both states share the config and the
    /// window, and differ in the bought flag and the chapter count, which is 3 when bought and 0
    /// otherwise.
    /// </summary>
    private static async Task ShowProgress(IFacade facade, bool isBought)
    {
        await PreparedEconomy.RegisterShop(facade);
        var offer = facade.GetProgressOfferProxy().proxyData;
        offer.config = OfferSamples.ProgressOffer;
        offer.activationDate = facade.GetTimeServerProxy().GetUtcDateNow();
        (offer.isActive, offer.isBought, offer.chaptersCounter) = (true, isBought, isBought ? 3 : 0);
        await Load(facade, "UIProgressOfferWindow", UIProgressOfferWindowMediator.Name);
        facade.GetProgressOfferProxy().ShowWindow();
    }

    public static Task Christmas(IFacade facade) => ShowSeason(facade, PurchasedProductType.ChristmasOffer);

    public static Task Valentine(IFacade facade) => ShowSeason(facade, PurchasedProductType.StValentinesOffer);

    /// <summary>
    /// The season's name serves twice, as the config's season type and inside the template name:
    /// ChristmasOffer leads to UISeasonalChristmasOfferWindow. Renaming the value would therefore
    /// ask for another template. One mediator name serves both seasons.
    /// </summary>
    private static async Task ShowSeason(IFacade facade, PurchasedProductType season)
    {
        await PreparedEconomy.RegisterShop(facade);
        var offer = facade.GetSeasonalOfferProxy().proxyData;
        offer.seasonalOfferConfig = new SeasonalOfferConfigVO { seasonType = $"{season}", offersForPaymentGroups = [OfferSamples.SeasonalPack] };
        offer.deactivationDate = facade.GetTimeServerProxy().GetUtcDateNow().AddDays(3);
        offer.isSeasonalOfferActive = true;
        await Load(facade, $"UISeasonal{season}Window", UISeasonalOfferWindowMediator.Name);
        facade.GetSeasonalOfferProxy().ShowOffer();
    }

    /// <summary>
    /// Sets the starter pack running and loads its window and its button, but shows neither.
    /// Callers send the notification for the icon or for the promo, and must have a shop in place
    /// by then.
    /// </summary>
    private static async Task StartStarterPack(IFacade facade)
    {
        var pack = facade.GetStarterPackProxy().proxyData;
        pack.config = OfferSamples.StarterPack;
        pack.startDate = facade.GetTimeServerProxy().GetUtcDateNow();
        pack.status = StarterPackProxy.Status.Started;
        await Load(facade, "UIStarterPackPromoWindow", UIStarterPackPromoWindowMediator.Name);
        await Load(facade, "UIStarterPackButton", UIStarterPackButtonMediator.Name);
    }

    /// <summary>
    /// Loads the column that holds the icons, gives it the lobby's layout and resets its lock. It
    /// comes before the icons in each scene that uses it, so that they have a panel to go into.
    /// </summary>
    internal static async Task LoadPromotionsPanel(IFacade facade)
    {
        await Load(facade, "UIActivePromotionsPanel", ActivePromotionsPanelMediator.NameOf(PromoPanelLayout.Main));
        facade.SendNotification(ActivePromotionsPanelMediator.SetActivePromotionIconsLayout, LobbyWindowMediator.Name);
        facade.SendNotification(ActivePromotionsPanelMediator.ResetLockStatus, true);
    }

    /// <summary>
    /// Loads a window inactive under the canvas's UI root. It only prepares the window, so each
    /// scene still needs its own step to show it.
    /// </summary>
    private static Task Load(IFacade facade, string template, string mediator) =>
        facade.LoadAndRegisterWindowIfNotPresent<UIWindow>(template, mediator, facade.host.Canvas.uiRoot, isActive: false);
}
