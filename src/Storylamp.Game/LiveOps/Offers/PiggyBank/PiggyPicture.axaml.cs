/*
 * Draws the pig in one of three states and keeps it moving. ShowAmount sets the heap and the
 * state, Move plays what fits the state, and Stop ends it. Gulp breaks into the movement of the
 * pig and hands back to it through Restart. Tweens are tied to Pig or Head, so that they can be
 * killed by part.
 */
using Avalonia.Controls;
using Storylamp.Engine.Controls;
using Storylamp.Engine.Tweens;
using Storylamp.Game.Ui;
using State = Storylamp.Game.LiveOps.Offers.UIPiggyBankButtonMediator.State;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>
/// The piggy bank itself. A window in its side shows the diamonds. Empty it sleeps; with something inside it breathes and
/// looks about; full it cannot stand still.
/// </summary>
public sealed partial class PiggyPicture : UserControl
{
    // How far the heap of diamonds has to sink until nothing of it is seen.
    private const double EmptyDepth = 124;

    private State _state;

    public PiggyPicture()
    {
        InitializeComponent();
        Presence.Watch(this, Move, Stop);
        ShowAmount(0, 1);
    }

    /// <summary>
    /// With a total of 500, 0 is Closed, 1 to 499 is HalfOpened and 500 is Opened. The button's
    /// mediator uses it too, to see whether a gain changed the state.
    /// </summary>
    public static State StateOf(int collected, int total) =>
        collected <= 0 ? State.Closed : collected < total ? State.HalfOpened : State.Opened;

    public void ShowAmount(int collected, int total)
    {
        // At 250 of 1000 the heap sits at 124 * 0.75 = 93. A total of zero leaves it out of sight
        // instead of dividing by zero.
        Pose.Of(Gems).Y = EmptyDepth * (1 - (total > 0 ? Math.Clamp((double)collected / total, 0, 1) : 0));
        ShowState(StateOf(collected, total));
    }

    /// <summary>Swallows a diamond.</summary>
    public void Gulp()
    {
        // It may have left while the diamond was on its way.
        if (Motion.GetTweens(this) is not { } tweens)
            return;
        // The endless idle tween would otherwise pull at the same scale as the gulp. The head
        // keeps turning meanwhile.
        tweens.Kill(Pig);
        Pose.Of(Pig).Reset();
        var gulp = tweens.Sequence();
        gulp.Append(tweens.ScaleYTo(Pig, 0.86, 0.1).Ease(Ease.OutQuad));
        gulp.Append(tweens.ScaleYTo(Pig, 1, 0.5).Ease(Ease.OutElastic));
        // The idle movement was killed above and has to be started again.
        gulp.On(Pig).OnComplete(Restart);
    }

    private void ShowState(State state)
    {
        _state = state;
        Eyes.ShowOnly(state switch { State.Closed => ShutEyes, State.HalfOpened => OpenEyes, _ => GladEyes });
        // Otherwise the new state just waits in _state until Move runs next.
        if (Motion.GetTweens(this) != null && IsEffectivelyVisible)
            Restart();
    }

    private void Restart()
    {
        Stop();
        Move();
    }

    /// <summary>
    /// A Closed pig gets no tween at all and lies still.
    /// </summary>
    private void Move()
    {
        var tweens = this.Tweens();
        if (_state == State.HalfOpened)
        {
            tweens.ScaleYTo(Pig, 1.025, 1.3).Ease(Ease.InOutSine).Yoyo(-1);
            tweens.TurnTo(Head, 3, 1.9).Ease(Ease.InOutSine).Yoyo(-1);
            Blink(tweens);
        }
        else if (_state == State.Opened)
        {
            // One hop crouches, leaps while stretching, lands and rests: 0.14 + 0.2 + 0.2 + 0.16 +
            // 0.9 = 1.6 seconds a round.
            var hops = tweens.Sequence();
            hops.Append(tweens.ScaleYTo(Pig, 0.92, 0.14).Ease(Ease.OutQuad));
            hops.Append(tweens.MoveYTo(Pig, -26, 0.2).Ease(Ease.OutQuad));
            hops.Join(tweens.ScaleYTo(Pig, 1.04, 0.2));
            hops.Append(tweens.MoveYTo(Pig, 0, 0.2).Ease(Ease.InQuad));
            hops.Append(tweens.ScaleYTo(Pig, 1, 0.16).Ease(Ease.OutSine));
            hops.AppendInterval(0.9);
            hops.On(Pig).Loop();
        }
    }

    private void Blink(Tweener tweens)
    {
        // The eyes are shut for 0.15 seconds a round. Tying the blink to Head lets it survive a
        // gulp, yet end with Stop.
        var blink = tweens.Sequence();
        blink.InsertCallback(2.8, () => Eyes.ShowOnly(ShutEyes));
        blink.InsertCallback(2.95, () => Eyes.ShowOnly(OpenEyes));
        blink.AppendInterval(0.4);
        blink.On(Head).Loop();
    }

    private void Stop()
    {
        if (Motion.GetTweens(this) is not { } tweens)
            return;
        foreach (var part in new Control[] { Pig, Head })
        {
            tweens.Kill(part);
            // Killing leaves a part where it was; without the reset the next movement would start
            // from a bent pose.
            Pose.Of(part).Reset();
        }
    }
}
