/*
 * Shows the subscription windows of the lobby and the shop, each in the state its picture needs.
 * Every scene first awaits Prepare, which registers the shop economy and then loads the windows
 * that the notifications and mediators address. Scenes of a subscriber call Subscribe after that
 * and before showing anything, so the window opens on an active subscription.
 */
using Avalonia.Controls;
using Avalonia.VisualTree;
using Storylamp.Game.Analytics;
using Storylamp.Game.Core;
using Storylamp.Game.Economy;
using Storylamp.Game.Lobby;
using Storylamp.Game.Platform;

namespace Storylamp.Gallery.Scenes;

public static class SubscriptionScenes
{
    public static async Task Offer(IFacade facade)
    {
        await Prepare(facade);
        facade.SendNotification(UISubscriptionOfferPopupMediator.ShowSubscriptionOffer, OfferWindow.SubscriptionOfferPopup);
    }

    public static async Task Settings(IFacade facade)
    {
        await Prepare(facade);
        facade.SendNotification(UISubscriptionSettingsWindowMediator.ShowSubscriptionsSettings);
    }

    public static async Task SettingsOfSubscriber(IFacade facade)
    {
        await Prepare(facade);
        Subscribe(facade);
        facade.SendNotification(UISubscriptionSettingsWindowMediator.ShowSubscriptionsSettings);
    }

    public static async Task Bought(IFacade facade)
    {
        await Prepare(facade);
        Subscribe(facade);
        facade.GetUIPurchaseCompletedSubscriptionWindowMediator().Show(UIPurchaseCompletedWindowMediator.State.Success, null);
    }

    public static async Task InShop(IFacade facade)
    {
        await Prepare(facade);
        // Set before the lobby-loaded notification, so that its handlers already find one played
        // chapter.
        facade.GetPlayerPlaythroughProgressProxy().proxyData.totalChaptersPlayed = 1;
        facade.SendNotification(LobbyWindowMediator.OnLobbyLoadedEvent);
        facade.GetUIShopWindowMediator().TryShow(IShopWindow.Regular);
        // The wait lets the shop enter the visual tree; Single below throws unless exactly one
        // UIShopWindow is found there.
        await facade.host.Loop.Seconds(1);
        facade.host.Canvas.GetVisualDescendants().OfType<UIShopWindow>().Single().GetVisualDescendants().OfType<ScrollViewer>().First().ScrollToEnd();
    }

    private static async Task Prepare(IFacade facade)
    {
        await PreparedEconomy.RegisterShop(facade);
        await new SubscriptionInLobby(facade).LoadWindows();
    }

    /// <summary>
    /// The expiry is counted from the server's clock and lies 29.2 days ahead, so it is in the
    /// future whenever the scene runs.
    /// </summary>
    private static void Subscribe(IFacade facade) => facade.GetSubscriptionsMediator().SetActiveSubscriptions(
        [new Subscription { sku = StoreProducts.SubscriptionMonthly, expirationDate = facade.GetTimeServerProxy().GetUtcDateNow().AddDays(29.2) }]);
}
