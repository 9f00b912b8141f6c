/*
 * Links the long-term offer's proxy, which registers it, to the diamond animation and to the clock
 * that brings the next day's reward.
 */
using Storylamp.Game.Economy;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>Lets a day's diamonds fly to their counter.</summary>
public sealed class LongTermOfferMediator : Mediator
{
    public const string Name = "LongTermOfferMediator";

    public LongTermOfferMediator(LongTermOfferProxy offer, IFacade facade)
        : base(Name, facade)
    {
        On(LongTermOfferProxy.LongTermOfferDailyRewardCollected, () =>
        {
            // The claim comes before the notification: with 130 diamonds now and 30 a day, the
            // counter runs from 100 to 130.
            var total = facade.GetPlayerMonetaryDataProxy().totalDiamonds;
            SendNotification(ShowRewardAnimationCommand.Name, new ShowRewardAnimationCommand.Config
            {
                type = RewardType.Diamonds, from = total - offer.Offer!.dailyReward, to = total,
            });
        });
        On(TickerCommand.OneSecondHasPassed, () =>
        {
            if (facade.GetAfterShowingStepsProxy().HaveRun)
                offer.ShowNextDay();
        });
    }
}
