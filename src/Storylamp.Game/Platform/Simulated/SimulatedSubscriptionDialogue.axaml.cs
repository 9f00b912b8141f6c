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
            Localized.SetKey(Heading, "#subscription_none");
        Renewal.IsVisible = subscription != null;
        RenewalSwitch.IsChecked = subscription?.endedTime == 0;
        DoneButton.Click += (_, _) => GoBack();
    }

    /// <summary>Tells whether the subscription is to end.</summary>
    public event Action<bool>? Closed;

    public override void GoBack() => Closed?.Invoke(RenewalSwitch.IsChecked != true);
}
