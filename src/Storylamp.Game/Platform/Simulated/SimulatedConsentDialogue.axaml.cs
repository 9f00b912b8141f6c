namespace Storylamp.Game.Platform;

/// <summary>Lets a developer answer as the player would.</summary>
internal sealed partial class SimulatedConsentDialogue : SimulatedWindow
{
    public SimulatedConsentDialogue()
    {
        InitializeComponent();
        AcceptButton.Click += (_, _) => Answered?.Invoke(true);
        RefuseButton.Click += (_, _) => Answered?.Invoke(false);
    }

    /// <summary>Tells whether the player agrees.</summary>
    public event Action<bool>? Answered;

    public override void GoBack() => Answered?.Invoke(false);
}
