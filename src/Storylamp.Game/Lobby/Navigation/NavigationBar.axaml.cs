using Avalonia.Controls;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Lobby;

/// <summary>The three ways through the game, at the foot of the stage.</summary>
[WindowTemplate("UINavigationBar")]
public sealed partial class NavigationBar : UIWindow
{
    public NavigationBar() => InitializeComponent();

    public double BarHeight => BarBackground.Height;

    public override IMediator GetMediator(IFacade facade) => new NavigationBarMediator(this, facade);

    /// <summary>Lets the bar reach into the unsafe strip under it.</summary>
    public void SetBottomOffset(double offset)
    {
        BarBackground.Height += offset;
        Margin = new Avalonia.Thickness(0, 0, 0, -offset);
    }

    public NavigationTabButton TabButton(NavigationTab tab) => tab switch
    {
        NavigationTab.Books => BooksTab,
        NavigationTab.Rewards => RewardsTab,
        _ => SettingsTab,
    };

    /// <summary>The badge of a tab; the books have none.</summary>
    public NavigationNotificationAnimation? Badge(NavigationTab tab) => tab switch
    {
        NavigationTab.Rewards => RewardsBadge,
        NavigationTab.Settings => SettingsBadge,
        _ => null,
    };
}
