/*
 * Turns notifications from PiggyBankProxy into named analytics events, with parameters read from
 * the body of the notification.
 */
using Storylamp.Game.Analytics;
using static Storylamp.Game.Analytics.TypicalParameters;

namespace Storylamp.Game.LiveOps.Offers;

internal sealed class PiggyBankEvents : EventTable
{
    public PiggyBankEvents(AnalyticsMediator hub, IFacade facade)
        : base(hub, facade)
    {
        Event(PiggyBankProxy.AnalyticsGained, "piggybank_gained");
        Event<PiggyBankProxy.RewardType>(PiggyBankProxy.AnalyticsAddProgress, "piggybank_add_progress", action => [("action", action)]);
        // The body is the source of the purchase; one that is not a string is reported as null.
        Event<object?>(PiggyBankProxy.AnalyticsBuy, "piggybank_buy", PaymentGroup | PaymentGroupBeforeTransaction, source => [("source", source as string)]);
    }
}
