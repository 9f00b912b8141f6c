/*
 * Runs when a subscription becomes active, pays the day's diamonds and then asks for a
 * synchronization.
 */
using Storylamp.Game.Sync;

namespace Storylamp.Game.Economy;

/// <summary>Welcomes a new subscriber with the first diamonds.</summary>
public sealed class OnSubscriptionActivatedCommand(IFacade facade) : SimpleCommand(facade)
{
    public override string executeOnNotification => SubscriptionsMediator.OnSubscriptionActivated;

    public override void Execute(INotification notification)
    {
        // Clearing the viewed mark lets ShouldShowReminders point to the settings page again.
        facade.GetPlayerPlaythroughProgressProxy().ResetPromoWindowViewed(UISubscriptionSettingsWindowMediator.Name);
        facade.GetPremiumSubscriptionProxy().GiveDailySubscriptionReward();
        SendNotification(SynchronizationRequestConfig.SynchronizeGameState, SynchronizationRequestConfig.Important());
    }
}
