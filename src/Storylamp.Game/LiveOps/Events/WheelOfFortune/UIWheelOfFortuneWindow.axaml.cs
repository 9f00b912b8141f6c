/*
 * Holds the two wheels as pages and animates the prize that appears over them. The mediator awaits
 * ShowPrize after a turn and HidePrize when the player claims; they must come in that order, since
 * the second fades out what the first brought in. Clicks on ClaimButton are let through when the
 * first has ended and stopped when the second begins.
 */
using Storylamp.Engine.Controls;
using Storylamp.Engine.Tweens;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>The free wheel and the paid one, side by side, and over them the prize that was won.</summary>
[WindowTemplate("WheelOfFortune/UIWheelOfFortuneWindow")]
public sealed partial class UIWheelOfFortuneWindow : UIWindow
{
    private const double AnimTime = 0.6;
    private const double SnapTime = 0.5;
    private const double ShakeForce = 40;
    private const int Vibrations = 10;

    public UIWheelOfFortuneWindow()
    {
        InitializeComponent();
        ButtonId.SetId(FreeWheel, "free");
        ButtonId.SetId(PaidWheel, "paid");
        // These numbers must agree with FreePage and PaidPage in the mediator, which chooses a
        // page by number.
        Pages.Add(FreeWheel, 0);
        Pages.Add(PaidWheel, 1);
        Pages.onRefused += Shake;
        Highlight.EachFrame(loop => Pose.Of(Highlight).Angle += 20 * loop.DeltaTime);
    }

    public UIWheel FreeWheel { get; } = new() { TagKey = "#wheel_tag_free" };

    public UIWheel PaidWheel { get; } = new() { TagKey = "#wheel_tag_paid", IsPrecious = true };

    public override IMediator GetMediator(IFacade facade) => new UIWheelOfFortuneWindowMediator(this, facade);

    /// <summary>Lets the prize come out of the wheel.</summary>
    public async Task ShowPrize()
    {
        Presentation.IsVisible = true;
        ClaimButton.IsHitTestVisible = false;
        // The window is used for many prizes, so each showing sets its starting values anew.
        Presentation.Opacity = ClaimButton.Opacity = 0;
        Pose.Of(Highlight).Scale = 0;
        Pose.Of(Items).Scale = 0.4;
        Stars.Burst(40);
        var tweens = this.Tweens();
        var all = tweens.Sequence();
        all.Insert(0, tweens.FadeTo(Presentation, 1, 0.25));
        all.Insert(0, tweens.ScaleTo(Highlight, 1, SnapTime).Ease(Ease.OutBack));
        all.Insert(0, tweens.ScaleTo(Items, 1.5, AnimTime).Ease(Ease.OutBack));
        // Starts when the items have grown, at 0.6 seconds, and ends at 0.85.
        all.Insert(AnimTime, tweens.FadeTo(ClaimButton, 1, 0.25));
        await all.Ended;
        ClaimButton.IsHitTestVisible = true;
    }

    /// <summary>Lets the prize fly to its counter, and the wheels come back.</summary>
    public async Task HidePrize(Sequence collecting)
    {
        ClaimButton.IsHitTestVisible = false;
        var tweens = this.Tweens();
        var all = tweens.Sequence();
        all.Insert(0, collecting);
        all.Insert(0, tweens.ScaleTo(Highlight, 0, SnapTime));
        all.Insert(0, tweens.FadeTo(ClaimButton, 0, 0.25));
        // Appended, not inserted, so the prize has reached its counter before its background
        // fades.
        all.Append(tweens.FadeTo(Presentation, 0, SnapTime));
        await all.Ended;
        Presentation.IsVisible = false;
    }

    /// <summary>The other wheel cannot be had now.</summary>
    private void Shake() => this.Tweens()
        .Between(0, 1, SnapTime, share => Pose.Of(Pages).X = ShakeForce * (1 - share) * Math.Sin(share * Vibrations * Math.PI))
        .Ease(Ease.Linear);
}
