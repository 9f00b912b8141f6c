/*
 * Turns two notifications of the conversion packs into analytics events, reading the details of a
 * purchase from the saved promotion.
 */
using Storylamp.Game.Analytics;

namespace Storylamp.Game.LiveOps.Offers;

internal sealed class ConversionPromoEvents : EventTable
{
    public ConversionPromoEvents(AnalyticsMediator hub, IFacade facade)
        : base(hub, facade)
    {
        Event<string>(UIConversionPromoWindowMediator.ConversionPromoWindowShown, "conversion_promo_window_shown", sku => [("pack_sku", sku)]);
        // The tier counts from 1, so the pack at index 0 is reported as 1.
        Event(ConversionPromoProxy.ConversionPackBought, "Conversion_pack_buy", () =>
        [
            ("reconversion", facade.GetConversionPromoProxy().proxyData.reconversion),
            ("tier", facade.GetConversionPromoProxy().proxyData.currentPack + 1),
        ]);
    }
}
