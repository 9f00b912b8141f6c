/*
 * Reports the start of a coupon offer to analytics, with the payment group worked out in a
 * callback instead of at registration.
 */
using Storylamp.Game.Analytics;

namespace Storylamp.Game.LiveOps.Offers;

internal sealed class SaleBookPriceEvents : EventTable
{
    public SaleBookPriceEvents(AnalyticsMediator hub, IFacade facade)
        : base(hub, facade)
    {
        Event(SaleBookPriceProxy.ShowSaleBookPriceStarted, "sbp_started", () =>
            [("pg", facade.GetPlayerMonetaryDataProxy().purchases.CalculateCurrentPaymentGroup())]);
    }
}
