/*
 * Maps the starter pack's start and purchase notifications to analytics events.
 */
using Storylamp.Game.Analytics;

namespace Storylamp.Game.LiveOps.Offers;

internal sealed class StarterPackEvents : EventTable
{
    public StarterPackEvents(AnalyticsMediator hub, IFacade facade)
        : base(hub, facade)
    {
        Event(StarterPackProxy.OnStarterPackStarted, "starterpack_gained");
        // The cast drops the fraction, so a purchase after 5 hours 50 minutes reports hour 5.
        Event(StarterPackProxy.OnStarterPackBought, "starterpack_buy", () =>
            [("book_name", facade.GetPlayerPlaythroughProgressProxy().GetLastPlayedBookId()), ("hour", (int)facade.GetStarterPackProxy().GetTimeSinceStarted().TotalHours)]);
    }
}
