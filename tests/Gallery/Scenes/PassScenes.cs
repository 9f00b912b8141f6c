/*
 * Shows book passes in the gallery: on covers, in a book's preview, in their promo windows and
 * after purchase. Scenes start from a lobby or from the shop alone, then put passes, coupons or an
 * offer into the storage proxies, and last load and show a window where one is needed. BeforeUse
 * continues from InPreview, and three scenes share the timed offer that OfferPasses sets.
 */
using Storylamp.Game.Core;
using Storylamp.Game.DevTools;
using Storylamp.Game.Economy;
using Storylamp.Game.Ui;
using Type = Storylamp.Game.Economy.BookPassStorageVO.Type;

namespace Storylamp.Gallery.Scenes;

/// <summary>
/// Type means the kind of book pass in this class, through the alias above, and not System.Type.
/// </summary>
public static class PassScenes
{
    public static async Task OnCovers(IFacade facade)
    {
        await LobbyScenes.ShelfBelow(facade);
        var passes = facade.GetBookPassesStorageProxy();
        // The two books get different kinds of pass, a day pass on ml1 and a gold one on ml2, so
        // both can be compared on one shelf.
        passes.AddAndActivatePurchasedPass("ml1", Type.Day);
        passes.AddAndActivatePurchasedPass("ml2", Type.Gold);
        facade.GetCouponStorageProxy().AddCoupon(new SaleBookPriceCoupon { broadcastId = "sale", discount = 30 }, default);
    }

    public static async Task InPreview(IFacade facade)
    {
        await PreparedLobby.Register(facade);
        await PreparedEconomy.AddShop(facade);
        // The offer is set before the preview opens, so the preview can find it as it builds its
        // buttons.
        OfferPasses(facade);
        await LobbyScenes.ShowPreview(facade);
        facade.GetCouponStorageProxy().AddCoupon(new SaleBookPriceCoupon { broadcastId = "sale", discount = 30 }, default);
        facade.GetBookPassesStorageProxy().AddInStockPasses(Type.Hour, 3, default);
        // The coupon and the three hour passes arrive when the preview is already open. The
        // notification is sent last, so whatever handles it reads the storage with all of them in
        // it.
        facade.SendNotification(BookPassesStorageProxy.OnPassFinished);
    }

    public static async Task BeforeUse(IFacade facade)
    {
        await InPreview(facade);
        await MessageWindows.LoadWindow(facade);
        // The button may not be registered yet when InPreview returns, so the loop runs until it
        // can be found. Tapping earlier could find no button.
        await facade.host.Loop.Until(() => facade.host.Buttons.GetButtonById("preview/hour_pass") != null);
        SettingsScenes.Tap(facade, "preview/hour_pass");
    }

    public static async Task Running(IFacade facade)
    {
        await LobbyScenes.Preview(facade);
        // The pass is for orchard1 and is activated after the preview is shown, so the open window
        // has to take up the change.
        facade.GetBookPassesStorageProxy().AddAndActivatePurchasedPass("orchard1", Type.Day);
    }

    public static async Task DayPassPromo(IFacade facade)
    {
        await PreparedEconomy.RegisterShop(facade);
        OfferPasses(facade);
        await Load(facade, "UIDailyPassPromoWindow", UIDailyPassPromoWindowMediator.Name);
        facade.SendNotification(BookPassProxy.ShowDayPassPromo);
    }

    public static async Task HourPassOffer(IFacade facade)
    {
        await PreparedEconomy.RegisterShop(facade);
        OfferPasses(facade);
        await Load(facade, "UIHourlyPassInfoWindow", UIHourlyPassInfoWindowMediator.Name);
        // The confirm window is loaded along with the info window, so it is ready if the player
        // goes on from one to the other.
        await Load(facade, "UIHourlyPassConfirmWindow", UIHourlyPassConfirmWindowMediator.Name);
        facade.SendNotification(BookPassProxy.ShowHourPassInfoWindow, "orchard1");
    }

    public static async Task HourPassDeclined(IFacade facade)
    {
        await PreparedEconomy.RegisterShop(facade);
        await Load(facade, "UIHourlyPassConfirmWindow", UIHourlyPassConfirmWindowMediator.Name);
        // Goes straight to the confirm window, without the info window before it, so no pass offer
        // has to be set.
        facade.GetUIHourlyPassConfirmWindowMediator().ShowFor("orchard1");
    }

    public static async Task Bought(IFacade facade)
    {
        await PreparedEconomy.RegisterShop(facade);
        await Load(facade, "UIPurchaseCompletedWindowHourlyPass", UIPurchaseCompletedWindowHourlyPassMediator.Name);
        facade.GetUIPurchaseCompletedWindowHourlyPassMediator().Show(UIPurchaseCompletedWindowMediator.State.Success, null);
    }

    public static async Task GoldenPass(IFacade facade)
    {
        await LobbyScenes.Preview(facade);
        await PreparedEconomy.AddShop(facade);
        facade.RegisterProxy(new CurrentGameStateProxy(facade));
        // The override must be in place before the notification, since the offer's contents come
        // from the golden_pass config.
        facade.GetRemoteConfigControllerMediator().SetOverride("golden_pass", OfferSamples.GoldenPass.ToJson());
        await Load(facade, "GoldenPass/UIGoldenPassOfferPopup", UIGoldenPassOfferPopupMediator.Name);
        facade.SendNotification(GoldenPassProxy.ShowGoldenPassOffer, "orchard1");
    }

    /// <summary>
    /// The offer ends 47 hours from the game's present time, so its countdown starts just under two
    /// days.
    /// </summary>
    private static void OfferPasses(IFacade facade) => facade.GetBookPassProxy().SetOffer(
        new BookPassOffer("gallery", OfferSamples.Passes, facade.GetTimeServerProxy().GetUtcDateNow().AddHours(47)));

    private static Task Load(IFacade facade, string template, string mediator) =>
        facade.LoadAndRegisterWindowIfNotPresent<UIWindow>(template, mediator, facade.host.Canvas.uiRoot, isActive: false);
}
