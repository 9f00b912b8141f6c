namespace Storylamp.Game.Economy;

/// <summary>Pays the diamonds of a day that begins while the lobby is open, or during the computer's sleep.</summary>
public sealed class PaySubscriberCommand(IFacade facade) : PerSecondCommand(facade)
{
    public override void Execute(INotification notification)
    {
        if (facade.GetAfterShowingStepsProxy().HaveRun)
            facade.GetPremiumSubscriptionProxy().GiveDailySubscriptionReward();
    }
}
