/*
 * Draws the present of a reached checkpoint and animates it. ShowPresent must come before PopIn,
 * because it shrinks the present to nothing for PopIn to grow. PopOut ends both the present and
 * the crystal's movement.
 */
using Storylamp.Engine.Controls;
using Storylamp.Engine.Tweens;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Offers;

[WindowTemplate("UIPiggyBankCheckpointWindow")]
public sealed partial class UIPiggyBankCheckpointWindow : UIWindow
{
    private const double PopTime = 0.15;

    public UIPiggyBankCheckpointWindow() => InitializeComponent();

    public override IMediator GetMediator(IFacade facade) => new UIPiggyBankCheckpointWindowMediator(this, facade);

    /// <summary>The first crystal sways quietly; later ones, which are worth more, beat and sparkle.</summary>
    public void ShowPresent(int checkpoint, int diamonds)
    {
        var tweens = this.Tweens();
        Reward.Text = $"+{diamonds}";
        Pose.Of(Present).Scale = 0;
        // The crystal's movement repeats, so an earlier one is stopped before the pose is reset;
        // otherwise it would go on changing the pose.
        tweens.Kill(Crystal);
        Pose.Of(Crystal).Reset();
        Stars.IsPlaying = checkpoint > 0;
        if (checkpoint > 0)
        {
            tweens.ScaleTo(Crystal, 1.15, 0.5).Ease(Ease.InOutSine).Yoyo(-1);
            return;
        }
        // Starts at one end of the swing, so that it goes evenly between -7 and 7.
        Pose.Of(Crystal).Angle = -7;
        tweens.TurnTo(Crystal, 7, 1.4).Ease(Ease.InOutSine).Yoyo(-1);
    }

    public void PopIn() => this.Tweens().ScaleTo(Present, 1, PopTime).Unscaled();

    public async Task PopOut()
    {
        // The crystal and stars keep moving until the present has shrunk.
        await this.Tweens().ScaleTo(Present, 0.1, PopTime).Unscaled().Ended;
        this.Tweens().Kill(Crystal);
        Stars.Stop();
    }
}
