/*
 * Holds the settings page of the subscription and switches it between selling and showing a
 * running one; its mediator decides which and calls again whenever that may have changed.
 */
using Storylamp.Game.Ui;

namespace Storylamp.Game.Economy;

[WindowTemplate("Subscription/UISubscriptionSettingsWindow")]
public sealed partial class UISubscriptionSettingsWindow : UIWindow
{
    public UISubscriptionSettingsWindow() => InitializeComponent();

    public override IMediator GetMediator(IFacade facade) => new UISubscriptionSettingsWindowMediator(this, facade);

    /// <summary>Shows either what can be bought or what is running.</summary>
    public void SetSubscriptionActive(bool isActive)
    {
        // The two groups are set to opposite values, so exactly one shows: with true the days left
        // appear, and the purchase panel goes together with the fine print.
        ActivePanel.IsVisible = Thanks.IsVisible = DaysLeft.IsVisible = isActive;
        BuyPanel.IsVisible = Description.IsVisible = Perks.HasFinePrint = !isActive;
    }
}
