using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Events;
using Storylamp.Game.LiveOps.Offers;
using Storylamp.Game.Sync;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Lobby;

internal static class CouponWindows
{
    /// <summary>Tells what a coupon is good for, and lets the player redeem it for the book in view.</summary>
    public static void ShowCoupon(this IFacade facade, GenericCoupon coupon)
    {
        if (coupon is SaleBookPriceCoupon)
            facade.host.Loop.Start(() => ShowSaleCoupon(facade, coupon));
        else if (!facade.IsOfEarlierEvent(coupon))
            facade.SendNotification(HalloweenProxy.ShowHalloweenCouponWindowNotification);
        else if (!coupon.IsRedeemed && facade.FindCurrentlyPreviewingBookProxy()?.chapterManifest?.GetFullId() is { } book)
            facade.AskToUse("#redeem_coupon_question", "#redeem_coupon", () => facade.GetCouponStorageProxy().TryActivateCouponForBook(coupon, book));
    }

    /// <summary>What serves one book only, and cannot be taken back, is used when the player has said yes.</summary>
    public static void AskToUse(this IFacade facade, string question, string yes, Action use) =>
        facade.GetCustomMessageWindowMediator().ShowLocalizedMessage(question, yes, canCloseAsNegative: true, isLoss: true, closeAction: isConfirmed =>
        {
            if (!isConfirmed)
                return;
            use();
            facade.SendNotification(SynchronizationRequestConfig.SynchronizeGameState, SynchronizationRequestConfig.Important());
        });

    /// <summary>Whether the event's own windows know nothing of the coupon any more.</summary>
    public static bool IsOfEarlierEvent(this IFacade facade, GenericCoupon coupon) =>
        coupon is HalloweenCoupon && coupon.broadcastId != facade.GetHalloweenProxy().proxyData.halloweenBroadcastId;

    private static async Task ShowSaleCoupon(IFacade facade, GenericCoupon coupon)
    {
        await facade.LoadWindow("UISaleBookPriceInfoWindow", UISaleBookPriceInfoWindowMediator.Name);
        facade.SendNotification(SaleBookPriceProxy.ShowSaleBookPriceInfo, coupon);
    }
}
