using Storylamp.Game.Ui;

namespace Storylamp.Game.Platform;

/// <summary>Lets the player end the subscription, or take that back.</summary>
internal sealed partial class SimulatedSubscriptionDialogue : SimulatedWindow
{
    public SimulatedSubscriptionDialogue()
        : this(null)
    {
    }

    public SimulatedSubscriptionDialogue(SimulatedPurchase? subscription)
    {
        InitializeComponent();
        if (subscription == null)
            Heading.Text = "No subscriptions";
        Renewal.IsVisible = subscription != null;
        RenewalSwitch.IsChecked = subscription?.endedTime == 0;
        RenewalSwitch.SetSpokenName("Renews each month");
        DoneButton.Click += (_, _) => GoBack();
    }

    /// <summary>Tells whether the subscription is to end.</summary>
    public event Action<bool>? Closed;

    public override void GoBack() => Closed?.Invoke(RenewalSwitch.IsChecked != true);
}
