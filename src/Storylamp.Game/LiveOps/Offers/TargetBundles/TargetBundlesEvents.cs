/*
 * Reports the showing and the buying of target bundles to analytics, counting tiers from 1, so
 * that rung 0 is tier 1.
 */
using Storylamp.Game.Analytics;
using static Storylamp.Game.Analytics.TypicalParameters;

namespace Storylamp.Game.LiveOps.Offers;

internal sealed class TargetBundlesEvents : EventTable
{
    public TargetBundlesEvents(AnalyticsMediator hub, IFacade facade)
        : base(hub, facade)
    {
        Event(TargetBundlesProxy.ShowPromoWindow, "Target_offer_popup", () => [("tier", facade.GetTargetBundlesProxy().proxyData.activeOffer + 1)]);
        // The rung comes with the notification, because the proxy has already cleared activeOffer.
        Event<int>(TargetBundlesProxy.OfferPurchased, "Target_offer_buy", PaymentGroupBeforeTransaction, pack => [("tier", pack + 1)]);
    }
}
