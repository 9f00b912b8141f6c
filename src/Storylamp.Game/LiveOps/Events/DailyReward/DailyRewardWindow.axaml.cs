/*
 * Holds the reward window's controls and switches between its two states, as told by the mediator.
 */
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

[WindowTemplate("UIDailyReward")]
public sealed partial class DailyRewardWindow : UIWindow
{
    public DailyRewardWindow() => InitializeComponent();

    public override IMediator GetMediator(IFacade facade) => new DailyRewardWindowMediator(this, facade);

    /// <summary>
    /// Claim button and countdown exclude each other, so one of them is shown.
    /// </summary>
    public void ShowRewardAvailable(bool isAvailable)
    {
        ClaimButton.IsVisible = isAvailable;
        Waiting.IsVisible = !isAvailable;
    }
}
