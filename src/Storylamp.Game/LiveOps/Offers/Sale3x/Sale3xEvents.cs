/*
 * Maps the notification that a 3x sale window was shown to an analytics event with the sale's type
 * and opening source.
 */
using Storylamp.Game.Analytics;

namespace Storylamp.Game.LiveOps.Offers;

internal sealed class Sale3xEvents : EventTable
{
    public Sale3xEvents(AnalyticsMediator hub, IFacade facade)
        : base(hub, facade)
    {
        Event<Sale3xEventBuilder>(UISale3xSeptember20WindowMediator.AnalyticsOffer3xShown, "offer_3x_shown", sale => [("type", sale.SaleType), ("source", sale.OpenSource)]);
    }
}
