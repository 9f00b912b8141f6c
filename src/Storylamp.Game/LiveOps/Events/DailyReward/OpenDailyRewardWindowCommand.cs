/*
 * Opens the reward window on request from the lobby button or the shop panel.
 */
namespace Storylamp.Game.LiveOps.Events;

public sealed class OpenDailyRewardWindowCommand(IFacade facade) : SimpleCommand(facade)
{
    public const string Name = "OpenDailyRewardWindow";

    public override string executeOnNotification => Name;

    public override void Execute(INotification notification)
    {
        var reward = facade.GetDailyRewardProxy();
        // After the seventh claim no entry of DailyRewards is left to show, so this only logs.
        if (reward.isCompleted)
            Ovrix.LogError($"[OpenDailyRewardWindowCommand] currentDay not correct : {reward.claimDay}");
        else
            facade.GetDailyRewardWindowMediator().Show();
    }
}
