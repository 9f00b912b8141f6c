using Avalonia.Controls;
using Avalonia.Input;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Platform;

/// <summary>Asks the player who they are at a network.</summary>
internal sealed partial class SimulatedLoginDialogue : UIWindow
{
    public SimulatedLoginDialogue()
    {
        InitializeComponent();
        ProfileField.TextChanged += (_, _) => Refresh();
        PasswordField.TextChanged += (_, _) => Refresh();
        LoginButton.Click += (_, _) => Answered?.Invoke((ProfileField.Text!.Trim(), PasswordField.Text!));
        CancelButton.Click += (_, _) => GoBack();
        Loaded += (_, _) =>
        {
            (Refusal.IsVisible ? PasswordField : ProfileField).Focus(NavigationMethod.Tab);
            this.Announce(Refusal.IsVisible ? Refusal.Text! : $"{Network.Text}\n{Rule.Text}");
        };
        Refresh();
    }

    /// <param name="network">What it is called.</param>
    /// <param name="refusedProfile">The profile whose password was not accepted, if that is why the player is asked.</param>
    public SimulatedLoginDialogue(string network, string? refusedProfile)
        : this()
    {
        Network.Text = network;
        ProfileField.Text = refusedProfile;
        Refusal.IsVisible = refusedProfile != null;
    }

    /// <summary>Raised with the profile and its password; with null when the player would rather not.</summary>
    public event Action<(string Profile, string Password)?>? Answered;

    public override Button mainButton => LoginButton;

    public override IMediator GetMediator(IFacade facade) =>
        throw new NotSupportedException("The dialogue is shown by the network alone.");

    public override void GoBack() => Answered?.Invoke(null);

    private void Refresh() =>
        LoginButton.IsEnabled = !string.IsNullOrWhiteSpace(ProfileField.Text) && !string.IsNullOrEmpty(PasswordField.Text);
}
