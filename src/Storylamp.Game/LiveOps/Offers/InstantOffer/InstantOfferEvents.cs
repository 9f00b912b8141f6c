/*
 * Reports the showings of the instant offer and the big pack offer to analytics. The first has a
 * fixed source and tells what its cards hold; the second passes on the source of the shortage.
 */
using Storylamp.Game.Analytics;

namespace Storylamp.Game.LiveOps.Offers;

internal sealed class InstantOfferEvents : EventTable
{
    public InstantOfferEvents(AnalyticsMediator hub, IFacade facade)
        : base(hub, facade)
    {
        Event<InstantOfferOpenedVO>(InstantPurchaseOfferPanelMediator.InstantOfferOpenedEvent, "instant_offer_shown", offer =>
        [
            ("source", "popup"), ("diamonds_offered_primary", offer.primaryDiamonds), ("diamonds_offered_secondary", offer.secondaryDiamonds),
            ("keys_offered", offer.primaryKeys), ("keys_offered_secondary", offer.secondaryKeys),
        ]);
        // A shortage without a source is reported with an empty text.
        Event<string?>(UIBigPackOfferMediator.BigPackOfferOpenedEvent, "big_pack_offer_shown", source => [("source", source ?? "")]);
    }
}
