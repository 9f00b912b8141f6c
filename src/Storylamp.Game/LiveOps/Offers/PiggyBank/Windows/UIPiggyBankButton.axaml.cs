/*
 * Holds the icon of the bank and plays the flight of a diamond into it. SetStart remembers where a
 * press happened, and the next Feed uses that point up. The mediator calls both and awaits Feed
 * before it goes on.
 */
using Avalonia;
using Avalonia.Controls;
using Storylamp.Engine.Controls;
using Storylamp.Engine.Tweens;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>The pig among the icons of the offers, and the diamonds that fly into it.</summary>
[WindowTemplate("UIPiggyBankButton")]
public sealed partial class UIPiggyBankButton : UIWindow
{
    private static readonly Point Middle = new(540, 1100);

    private Point? _start;

    public UIPiggyBankButton() => InitializeComponent();

    public override IMediator GetMediator(IFacade facade) => new UIPiggyBankButtonMediator(this, facade);

    /// <summary>Lets the next diamond come from there.</summary>
    public void SetStart(Point onStage) => _start = onStage;

    /// <summary>A diamond appears, and the pig swallows it.</summary>
    public async Task Feed()
    {
        var tweens = this.Tweens();
        tweens.Kill(Diamond);
        var pose = Pose.Of(Diamond);
        // A start serves one flight only; a gain without a press before it comes from Middle.
        var start = _start ?? Middle;
        _start = null;
        // The pose places the corner, so half the size is taken off to centre the diamond on a
        // point.
        var half = Diamond.Width / 2;
        (pose.X, pose.Y, pose.Scale) = (start.X - half, start.Y - half, 0);
        Diamond.IsVisible = true;
        // Without a common visual root there is no target, and the diamond stays at its start.
        var target = Icon.TranslatePoint(new Rect(Icon.Bounds.Size).Center, this) ?? start;
        // It grows until 0.2, flies until 1.0, and from 0.9 is swallowed while it shrinks, so the
        // flight ends at 1.2 seconds.
        var flight = tweens.Sequence();
        flight.Append(tweens.ScaleTo(Diamond, 1, 0.2).Ease(Ease.InOutCubic));
        flight.Append(tweens.MoveXTo(Diamond, target.X - half, 0.8).Ease(Ease.InOutQuad));
        flight.Join(tweens.MoveYTo(Diamond, target.Y - half, 0.8).Ease(Ease.InOutQuad));
        flight.InsertCallback(0.9, Pig.Gulp);
        flight.Insert(0.9, tweens.ScaleTo(Diamond, 0, 0.3));
        flight.On(Diamond).Unscaled();
        await flight.Ended;
        Diamond.IsVisible = false;
    }
}
