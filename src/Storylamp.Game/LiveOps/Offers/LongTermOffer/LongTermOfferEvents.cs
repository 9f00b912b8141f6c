/*
 * Turns four notifications of the long-term offer into analytics events. The constructor binds
 * them, and Report adds the price, read from the offer stored at that moment and not from the
 * notification.
 */
using Storylamp.Game.Analytics;
using Storylamp.Game.Platform;
using static Storylamp.Game.Analytics.TypicalParameters;

namespace Storylamp.Game.LiveOps.Offers;

internal sealed class LongTermOfferEvents : EventTable
{
    public LongTermOfferEvents(AnalyticsMediator hub, IFacade facade)
        : base(hub, facade)
    {
        Special(LongTermOfferProxy.LongTermOfferActivated, _ => Report("Longterm_offer_activate"));
        Special(LongTermOfferProxy.LongTermOfferBought, _ => Report("Longterm_offer_buy"));
        Special(LongTermOfferProxy.LongTermOfferDailyRewardCollected, _ => Report("Longterm_offer_reward"));
        Special(LongTermOfferProxy.ShowLongTermOfferInfo, heard =>
        {
            // The lobby sends the same notification without a type, so only the player's own tap
            // is counted.
            if (heard.type == "info_button")
                Report("Longterm_offer_clicked");
        });
    }

    /// <summary>Nothing is told of an offer without a price.</summary>
    private void Report(string name)
    {
        // The multiplier may swap the product, so the price is looked up for the swapped one.
        if (facade.GetLongTermOfferProxy().proxyData.longTermOfferConfig?.sku is { } sku
            && StoreProducts.PriceOf(facade.GetRecSysMultiplierProxy().ApplyMultiplierAndReturnNewSku(sku)) is { } price)
            hub.LogEventWithMainParameters(name, None, ("price", price));
    }
}
