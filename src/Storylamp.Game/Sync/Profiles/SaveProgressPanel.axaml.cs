using Avalonia.Controls;
using Storylamp.Game.Localization;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Sync;

/// <summary>The page of the settings where players bind their progress to a profile, or sign out of it.</summary>
public sealed partial class SaveProgressPanel : UserControl
{
    public SaveProgressPanel()
    {
        InitializeComponent();
        socialNetworkButtons = new Dictionary<SyncSNType, Button> { [SyncSNType.G] = GoogleButton, [SyncSNType.F] = FacebookButton };
    }

    public CommonClosableWindow uiPanel => UiPanel;

    public IReadOnlyDictionary<SyncSNType, Button> socialNetworkButtons { get; }

    public Button logOutButton => LogOutButton;

    /// <param name="facade">The game, for its language.</param>
    /// <param name="profile">What the progress is bound to; of no network while the player is not signed in.</param>
    /// <param name="availableNetworks">Where the player may sign in.</param>
    /// <param name="diamonds">What there is for the first sign-in.</param>
    /// <param name="keys">As many keys with them.</param>
    public void UpdateState(
        IFacade facade, SyncSnInfo? profile, IReadOnlyCollection<SyncSNType> availableNetworks, int diamonds, int keys)
    {
        var currentNetwork = profile?.type ?? SyncSNType.NONE;
        var isLoggedIn = currentNetwork != SyncSNType.NONE;
        LogOutButton.IsVisible = TransferDataHeader.IsVisible = isLoggedIn;
        RewardInfo.IsVisible = !isLoggedIn && diamonds + keys > 0;
        RewardDiamonds.Text = $"{diamonds:D}";
        RewardKeys.Text = $"{keys:D}";
        foreach (var (type, button) in socialNetworkButtons)
        {
            button.IsVisible = type != currentNetwork && availableNetworks.Contains(type);
            button.Content = Name("#link_acc_signin", type);
        }
        Description.SetText(isLoggedIn ? Name("#link_acc_linked", currentNetwork) : "#link_acc_explanation".ToLocalized(facade));
        Profile.SetText($"{"#login_profile".ToLocalized(facade)}: {profile?.id}");
        Profile.IsVisible = isLoggedIn && !string.IsNullOrEmpty(profile?.id);

        string Name(string key, SyncSNType type) =>
            key.ToLocalized(facade).Replace("{$network}", SyncSnInfo.GetSocialNetworkTypeName(type));
    }
}
