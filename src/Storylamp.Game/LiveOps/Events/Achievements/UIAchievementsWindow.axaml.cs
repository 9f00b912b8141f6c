using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>The list of achievements, behind the rewards tab.</summary>
[WindowTemplate("UIAchievements")]
public sealed partial class UIAchievementsWindow : UIWindow
{
    public UIAchievementsWindow() => InitializeComponent();

    public override IMediator GetMediator(IFacade facade) => new UIAchievementsWindowMediator(this, facade);
}
