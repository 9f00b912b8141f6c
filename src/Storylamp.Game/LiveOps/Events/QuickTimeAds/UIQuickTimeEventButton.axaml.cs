/*
 * Draws the prize, its pulse and the ring of time left. The pulse follows the control's presence,
 * while the ring changes only when ShowTimeLeft is called.
 */
using Avalonia.Media;
using Storylamp.Engine.Controls;
using Storylamp.Engine.Tweens;
using Storylamp.Game.Economy;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>A prize that pulses in a ring, which empties and turns red while the time runs out.</summary>
[WindowTemplate("UIQuickTimeEventButton")]
public sealed partial class UIQuickTimeEventButton : UIWindow
{
    private const double PulseTime = 0.7;
    private const double PulseScale = 1.15;

    private static readonly Color Early = Color.Parse("#7EDBA8");
    private static readonly Color Late = Color.Parse("#FF8E7F");

    public UIQuickTimeEventButton()
    {
        InitializeComponent();
        // Killing the tween when the control goes keeps it from running on Reward unseen.
        Presence.Watch(this, Pulse, () => Motion.GetTweens(this)?.Kill(Reward));
    }

    public override IMediator GetMediator(IFacade facade) => new UIQuickTimeEventButtonMediator(this, facade);

    public void ShowPrize(RewardType prize) => Reward.Source = RewardPictures.Of(prize, this);

    /// <param name="share">From 1 at the start to 0 at the end.</param>
    public void ShowTimeLeft(double share)
    {
        TimeLeft.FillAmount = share;
        TimeLeft.Foreground = new SolidColorBrush(Color.FromRgb(Mix(Late.R, Early.R), Mix(Late.G, Early.G), Mix(Late.B, Early.B)));

        // At share 0.5, red is 255 + (126 - 255) * 0.5 = 190.5, rounded to the even 190. A share
        // outside 0 to 1 can leave the range of a byte.
        byte Mix(byte late, byte early) => (byte)Math.Round(late + (early - late) * share);
    }

    private void Pulse()
    {
        // A killed pulse can leave Reward at a size in between, and the next would start from
        // there.
        Pose.Of(Reward).Scale = 1;
        this.Tweens().ScaleTo(Reward, PulseScale, PulseTime).Ease(Ease.InOutSine).Yoyo(-1);
    }
}
