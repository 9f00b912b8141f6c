/*
 * Carries out a claim from start to end: it checks that a reward is due, pays it, updates the
 * lobby button and piggy bank, and asks for a sync.
 */
using Storylamp.Game.Analytics;
using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Offers;
using Storylamp.Game.Sync;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>Pays the reward that is due; without one nothing happens.</summary>
public sealed class ClaimDailyRewardCommand(IFacade facade) : SimpleCommand(facade)
{
    public const string Name = "ClaimDailyReward";

    public override string executeOnNotification => Name;

    public override void Execute(INotification notification)
    {
        var reward = facade.GetDailyRewardProxy();
        // Also stops a repeated request: SetClaimed restarts the day's wait.
        if (!reward.HasRewardCurrentDay())
            return;
        // Amount and label are read before the claim counts: with claimDay 2 this pays 7 diamonds
        // as "daily_reward 2".
        new PurchaseItemVO(PurchaseItemVO.Type.Diamonds, reward.GetCurrentDayRewardDiamonds())
            .ClaimAndShow(facade, "daily_reward", AddCurrencyObjectId.DailyReward, reward.SetClaimed, $"daily_reward {reward.claimDay}");
        // Relies on SetClaimed having raised claimDay; the seventh claim makes it 7. The lobby
        // button may not exist.
        if (reward.isCompleted)
            facade.FindDailyRewardButtonPanelMediator()?.Leave();
        facade.GetPiggyBankProxy().AddRewardFor(PiggyBankProxy.RewardType.Daily);
        SendNotification(SynchronizationRequestConfig.SynchronizeGameState, SynchronizationRequestConfig.Important());
    }
}
