/*
 * Reports the start and the purchase of the lucky offer to analytics. Both notifications carry the
 * same record, so one method turns it into the cost, diamonds and pay group parameters.
 */
using Storylamp.Game.Analytics;

namespace Storylamp.Game.LiveOps.Offers;

internal sealed class LuckyOfferEvents : EventTable
{
    public LuckyOfferEvents(AnalyticsMediator hub, IFacade facade)
        : base(hub, facade)
    {
        Event<AnalyticsLuckyOfferVO>(LuckyOfferProxy.LuckyOfferActivated, "Lucky_offer_activate", Describe);
        Event<AnalyticsLuckyOfferVO>(LuckyOfferProxy.LuckyOfferBought, "Lucky_offer_buy", Describe);
    }

    private static (string, object?)[] Describe(AnalyticsLuckyOfferVO offer) =>
        [("cost", offer.cost), ("diamonds_reward", offer.diamonds), ("paygroup", offer.paygroup)];
}
