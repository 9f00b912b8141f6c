/*
 * Prepares the subscription's windows for the lobby, then queues the offer and asks for the daily
 * reward. Run goes through these in a fixed order, while LoadWindows can also be called alone.
 * Whether to offer is decided in OfferIfDue, when its turn among the steps comes.
 */
using Storylamp.Game.Analytics;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Economy;

/// <summary>What the subscription does when the lobby is shown: it offers itself now and then, and pays its subscribers.</summary>
public sealed class SubscriptionInLobby(IFacade facade)
{
    private static readonly (string Template, string Mediator)[] Windows =
    [
        ("Subscription/UISubscriptionOfferPopup", UISubscriptionOfferPopupMediator.Name),
        ("Subscription/UIPurchaseCompletedSubscriptionWindow", UIPurchaseCompletedSubscriptionWindowMediator.Name),
        ("Subscription/UISubscriptionSettingsWindow", UISubscriptionSettingsWindowMediator.Name),
        ("UIPurchaseCompletedWindowSubscriptionDailyDiamonds", UIPurchaseCompletedWindowSubscriptionDailyDiamondsMediator.Name),
        ("Subscription/UISubscriptionShopWidget", UISubscriptionWidgetMediator.Name),
    ];

    /// <summary>
    /// The windows have to be loaded first: the offer is sent as a notification, which the popup's
    /// mediator hears only once its constructor has registered for it.
    /// </summary>
    public async Task Run()
    {
        await LoadWindows();
        facade.GetAfterShowingStepsProxy().ShowInTurn(OfferIfDue);
        facade.GetPremiumSubscriptionProxy().GiveDailySubscriptionReward();
    }

    public async Task LoadWindows()
    {
        // One window is awaited before the next begins, so a load that throws also stops the rest
        // of Run.
        foreach (var (template, mediator) in Windows)
            await facade.LoadWindow(template, mediator);
    }

    private void OfferIfDue()
    {
        var subscription = facade.GetPremiumSubscriptionProxy();
        if (subscription.ShouldShowWidgets() && subscription.ShouldShowOffer())
            facade.SendNotification(UISubscriptionOfferPopupMediator.ShowSubscriptionOffer, OfferWindow.SubscriptionOfferPopup);
    }
}
