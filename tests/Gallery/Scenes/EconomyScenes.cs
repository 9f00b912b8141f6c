/*
 * Shows the top menu, the shop, the results of purchases and the reward animation. Most scenes
 * first call PreparedEconomy.RegisterShop, then load the window they need and only then tell its
 * mediator to show. PurchaseCollected and the reward scenes also depend on time: they wait for a
 * moment on the loop's clock, so that the picture catches an animation halfway.
 */
using Storylamp.Game.Core;
using Storylamp.Game.Economy;
using Storylamp.Game.Platform;
using Storylamp.Game.Ui;

namespace Storylamp.Gallery.Scenes;

public static class EconomyScenes
{
    public static async Task TopMenu(IFacade facade)
    {
        await PreparedGame.Register(facade);
        await PreparedEconomy.ShowTopMenu(facade);
        // The menu is already on screen when the tickets and the key change, so it has to follow
        // the changes and can't just read them on opening.
        facade.GetEventTicketProxy().AddTickets(EventTicketType.OutfitTicket, 3, "gallery", default);
        facade.GetPlayerMonetaryDataProxy().ConsumeOneKey(default, out _);
        facade.GetTopMenuPanelMediator().SetCloseButtonActive(true);
    }

    public static async Task Shop(IFacade facade)
    {
        await PreparedEconomy.RegisterShop(facade);
        facade.GetUIShopWindowMediator().TryShow(IShopWindow.Regular);
    }

    public static async Task ShopForNewPlayers(IFacade facade)
    {
        await PreparedEconomy.RegisterShop(facade);
        // The multiplier is set before the shop is shown, so the products appear with it from the
        // start.
        facade.GetPurchaseMultiplierProxy().SetMultiplier(2);
        facade.GetUIShopWindowMediator().TryShow(IShopWindow.Regular);
        // Product ids begin with the application id; the shop must be open before one of its
        // products can be focused.
        facade.GetUIShopWindowMediator().FocusProduct(StoreProducts.ApplicationId + ".150_keys");
    }

    public static async Task ShopWithOffers(IFacade facade)
    {
        await PreparedEconomy.RegisterShop(facade);
        facade.GetUIShopWindowMediator().TryShow(IShopWindow.Regular);
        // Adds three offers, numbered 0 to 2, to a shop that is already open. Each is registered
        // as a mediator before Add is called.
        for (var i = 0; i < 3; i++)
        {
            var offer = new SampleShopOffer(facade, i);
            facade.RegisterMediator(offer);
            offer.Add();
        }
    }

    public static async Task PurchaseIsWaiting(IFacade facade)
    {
        await Shop(facade);
        await MessageWindows.LoadPanel(facade);
        // The callback does nothing, so the message has no effect beyond being shown.
        facade.GetCommonMessagePanelMediator().ShowWaitMessage(() => { });
    }

    public static async Task PurchaseCompleted(IFacade facade)
    {
        await PreparedEconomy.RegisterShop(facade);
        await PreparedEconomy.LoadResultWindow(facade);
        // Lists six kinds of item at once, to show how the window lays out a long purchase.
        facade.GetUIPurchaseCompletedWindowDefaultMediator().ShowWithItems(
            [
                new(PurchaseItemVO.Type.Diamonds, 60), new(PurchaseItemVO.Type.Keys, 1), new(PurchaseItemVO.Type.OutfitTickets, 2),
                new(PurchaseItemVO.Type.HaircutTickets, 2), new(PurchaseItemVO.Type.ChoiceTickets, 3), new(PurchaseItemVO.Type.HourPass, 1),
            ],
            UIPurchaseCompletedWindowMediator.State.Success,
            null);
    }

    public static async Task PurchaseCollected(IFacade facade)
    {
        await PurchaseCompleted(facade);
        // Closing at 3.3 leaves 0.7 seconds of the closing to be seen in a picture taken at four
        // seconds. The time is absolute, so slow loading delays the closing.
        await facade.host.Loop.Until(() => facade.host.Loop.UnscaledTime >= 3.3);
        facade.GetUIPurchaseCompletedWindowDefaultMediator().Close();
    }

    public static async Task PurchaseFailed(IFacade facade)
    {
        await PreparedEconomy.RegisterShop(facade);
        await PreparedEconomy.LoadResultWindow(facade);
        facade.GetUIPurchaseCompletedWindowDefaultMediator().ShowWithItems(
            [new(PurchaseItemVO.Type.Diamonds, 60)], UIPurchaseCompletedWindowMediator.State.Fail, null);
    }

    /// <summary>
    /// Starts the animation at 4 - 1.2 = 2.8 seconds, so the picture shows it 1.2 seconds in.
    /// </summary>
    public static Task RewardInTheMiddle(IFacade facade) => ShowReward(facade, RewardType.Diamonds, 1.2);

    /// <summary>
    /// Starts at 4 - 2.1 = 1.9 seconds, which leaves the keys longer to travel.
    /// </summary>
    public static Task RewardInFlight(IFacade facade) => ShowReward(facade, RewardType.Keys, 2.1);

    /// <summary>Shows a moment of the animation in the scene's picture, which is taken after four seconds.</summary>
    private static async Task ShowReward(IFacade facade, RewardType type, double moment)
    {
        await PreparedEconomy.RegisterShop(facade);
        await PreparedEconomy.LoadRewardWindow(facade, type);
        // If loading has already gone past the start time, the animation begins at once and the
        // picture shows an earlier moment of it.
        await facade.host.Loop.Until(() => facade.host.Loop.UnscaledTime >= 4 - moment);
        facade.SendNotification(ShowRewardAnimationCommand.Name, new ShowRewardAnimationCommand.Config { type = type, from = 85, to = 100 });
    }
}
