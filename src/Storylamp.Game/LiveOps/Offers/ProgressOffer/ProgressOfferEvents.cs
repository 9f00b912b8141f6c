/*
 * Turns the progress offer's notifications into analytics events. Checkpoint numbers are passed on
 * as they were sent, so they count from 1.
 */
using Storylamp.Game.Analytics;

namespace Storylamp.Game.LiveOps.Offers;

internal sealed class ProgressOfferEvents : EventTable
{
    public ProgressOfferEvents(AnalyticsMediator hub, IFacade facade)
        : base(hub, facade)
    {
        Event(ProgressOfferProxy.OnBought, "Progress_offer_buy");
        Event<int>(ProgressOfferProxy.OnCheckpointUnblocked, "Progress_offer_checkpoint", number => [("checkpoint_number", number)]);
        Event<int>(ProgressOfferProxy.OnCheckpointCollected, "Progress_offer_reward_gain", number => [("checkpoint_number", number)]);
    }
}
