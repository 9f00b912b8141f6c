/*
 * Reports passes and coupons as they are proposed, activated, bought and redeemed. The constructor
 * registers the lines; the two simple ones send fixed names, while the Report methods work out the
 * name from the pass or coupon when its notification arrives.
 */
using Storylamp.Game.Economy;
using static Storylamp.Game.Analytics.TypicalParameters;

namespace Storylamp.Game.Analytics;

/// <summary>Passes and coupons.</summary>
internal sealed class PassEvents : EventTable
{
    public PassEvents(AnalyticsMediator hub, IFacade facade)
        : base(hub, facade)
    {
        Event(BookPassProxy.ShowDayPassPromo, "daypass_started");
        Event<string>(BookPassProxy.ShowHourPassInfoWindow, "hourpass_proposed", id => [("book_name", id)]);
        Special<string>(BookPassesStorageProxy.OnPassActivated, ReportPass);
        Special<GenericCoupon>(CouponStorageProxy.CouponStorageCouponActivated, ReportRedeemed);
        Special<GenericCoupon>(CouponStorageProxy.CouponStorageCouponAdded, ReportBought);
    }

    /// <summary>
    /// Looks up the pass by its book to learn its kind: a Day pass gives "daypass_buy". It must
    /// already be active in the storage at this moment.
    /// </summary>
    private void ReportPass(string bookId)
    {
        var name = facade.GetBookPassesStorageProxy().GetActivePassOrNullForBook(bookId)!.type switch
        {
            BookPassStorageVO.Type.Hour => "hourpass_buy",
            BookPassStorageVO.Type.Day => "daypass_buy",
            BookPassStorageVO.Type.Gold => "goldpass_buy",
            _ => "",
        };
        if (name.Length == 0)
            Ovrix.LogError("Unknown pass type");
        hub.LogEventWithMainParameters(name, None, ("book_name", bookId));
    }

    private void ReportRedeemed(GenericCoupon coupon)
    {
        // A new coupon type needs its own name here, and its class a branch in ReportBought.
        var name = coupon.couponType switch
        {
            CouponType.SaleBookPrice => "sbp_coupon_activate",
            CouponType.Halloween => "halloween_coupon_activate",
            _ => "",
        };
        if (name.Length == 0)
            Ovrix.LogWarning("Unknown generic coupon type");
        hub.LogEventWithMainParameters(name, None, ("book_name", coupon.redeemedForBook), ("delay", coupon.hoursToActivate));
    }

    /// <summary>
    /// Goes by the coupon's class; one that is neither of these two is not reported. Only the
    /// second event carries the discount.
    /// </summary>
    private void ReportBought(GenericCoupon coupon)
    {
        if (coupon is SaleBookPriceCoupon)
            hub.LogEventWithMainParameters("sbp_coupon_buy", PaymentGroupBeforeTransaction);
        else if (coupon is HalloweenCoupon)
            hub.LogEventWithMainParameters("halloween_coupon_buy", None, ("discount", coupon.discount));
    }
}
