/*
 * Shows the result of buying the subscription, with its perks and the days left as the item of the
 * common result window. The mediator calls Describe each time it applies a state, so both are read
 * anew with every change of state.
 */
using Avalonia.Controls;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Economy;

[WindowTemplate("Subscription/UIPurchaseCompletedSubscriptionWindow")]
public sealed class UIPurchaseCompletedSubscriptionWindow : UniqueItemResultWindow
{
    private readonly TextBlock _daysLeft = new() { Classes = { "amber", "center" } };
    private readonly UISubscriptionCommon _perks = new() { HasFinePrint = false };

    public UIPurchaseCompletedSubscriptionWindow()
        : base("subscription_result")
    {
        // Set once; Describe later changes only the contents of these two controls.
        item = new StackPanel { Spacing = 28, Children = { _perks, _daysLeft } };
    }

    public override IMediator GetMediator(IFacade facade) => new UIPurchaseCompletedSubscriptionWindowMediator(this, facade);

    public void Describe(IFacade facade)
    {
        _perks.UpdateValues(facade);
        _daysLeft.SetText(facade.GetPremiumSubscriptionProxy().GetDaysLeftLocalized());
    }
}
