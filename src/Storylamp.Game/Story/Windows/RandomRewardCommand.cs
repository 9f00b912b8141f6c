/*
 * Gives the player keys or diamonds when the story says so, and skips a reward whose id the book
 * has already recorded. The animation is started first, then the grant, its record and its
 * tracking are made as one change, and then a synchronization is requested. The story does not
 * wait for the animation: the block is lifted in either case.
 */
using Storylamp.Game.Ads;
using Storylamp.Game.Analytics;
using Storylamp.Game.Economy;
using Storylamp.Game.Sync;

namespace Storylamp.Game.Story;

/// <summary>Grants a reward once for each book. It bursts out of the choice that was taken last.</summary>
public sealed class RandomRewardCommand(IFacade facade) : StoryCommand<RandomRewardCmdDataVO>(RandomRewardCmdDataVO.CmdName, facade)
{
    private const string Source = "random_reward";

    protected override void Execute(RandomRewardCmdDataVO command, SomethingIsBlockingFurtherProgressProxy block)
    {
        var premium = facade.GetPremiumContentSaveDataProxy();
        if (!premium.IsRandomRewardAlreadyReceived(command.id))
        {
            // Has to come before the grant, as it reads the balance that the counter starts from:
            // with 40 diamonds and a reward of 5, the window gets 40 and 5.
            Show(command);
            facade.ChangeTogether(() =>
            {
                Grant(command);
                premium.AddRandomRewardReceived(command.id);
                facade.GetCurrencyTrackingProxy().NoteOnce(
                    command.rewardType == RewardType.Keys ? "keys" : "diamonds", $"{premium.currentBookId} reward {command.id}", command.quantity);
            });
            SendNotification(SynchronizationRequestConfig.SynchronizeGameState, SynchronizationRequestConfig.Important());
        }
        block.LiftAndContinue();
    }

    private void Show(RandomRewardCmdDataVO command)
    {
        // With no choice to burst from, only the animation is left out; the reward is still
        // granted.
        if (facade.GetLastChoiceClickedIndexProxy().choiceIndex is not { } choice)
            return;
        var wallet = facade.GetPlayerMonetaryDataProxy();
        var before = command.rewardType == RewardType.Keys ? wallet.keys : wallet.totalDiamonds;
        SendNotification(AdBannerProxy.HideAdBanner);
        // The banner comes back only through this completion, when all of the reward has arrived.
        facade.GetRandomRewardWindow().ShowReceived(
            command.rewardType, choice, command.quantity, before, () => SendNotification(AdBannerProxy.ShowAdBanner));
    }

    private void Grant(RandomRewardCmdDataVO command)
    {
        var wallet = facade.GetPlayerMonetaryDataProxy();
        if (command.rewardType == RewardType.Keys)
            wallet.AddKeys(command.quantity, Source, AddCurrencyObjectId.RandomReward);
        else if (command.rewardType == RewardType.Diamonds)
            wallet.AddDiamonds(command.quantity, Source, AddCurrencyObjectId.RandomReward);
    }
}
