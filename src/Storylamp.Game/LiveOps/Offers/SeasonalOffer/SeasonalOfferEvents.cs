/*
 * Logs a seasonal offer purchase under the event name that the notification carries, with the
 * payment group from before the transaction.
 */
using Storylamp.Game.Analytics;
using static Storylamp.Game.Analytics.TypicalParameters;

namespace Storylamp.Game.LiveOps.Offers;

internal sealed class SeasonalOfferEvents : EventTable
{
    public SeasonalOfferEvents(AnalyticsMediator hub, IFacade facade)
        : base(hub, facade)
    {
        Special<string>(SeasonalOfferProxy.AnalyticsSeasonalOfferBuy, name => hub.LogEventWithMainParameters(name, PaymentGroupBeforeTransaction));
    }
}
