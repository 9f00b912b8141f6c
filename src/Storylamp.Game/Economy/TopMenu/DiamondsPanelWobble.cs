/*
 * Plays a short swing of the diamond counter, with a turning plus sign and a passing glare, at
 * random intervals. TopMenuPanelMediator calls it repeatedly while a video can be watched, and the
 * time check here drops the calls that come too early.
 */
using Avalonia.Controls;
using Storylamp.Engine.Controls;
using Storylamp.Engine.Tweens;

namespace Storylamp.Game.Economy;

/// <summary>Lets the counter of the diamonds swing now and then: there are some to be had for a video.</summary>
internal sealed class DiamondsPanelWobble(Control counter, Control plusSign, Control glare)
{
    private const double MinimumDelay = 3;
    private const double MaximumDelay = 10;
    private const double GlareStart = -80;

    private double _lastTime;
    private double _delay;

    public void WobbleIfEnoughTimeHasPassed()
    {
        var now = counter.Tweens().Loop.RealtimeSinceStartup;
        if (now - _lastTime <= _delay)
            return;
        // Drawn anew for each swing: a random 0.5 gives 3 + 0.5 * 7 = 6.5 seconds until the next.
        _delay = MinimumDelay + Random.Shared.NextDouble() * (MaximumDelay - MinimumDelay);
        _lastTime = now;
        Wobble();
    }

    private void Wobble()
    {
        var tweens = counter.Tweens();
        // The last run left the sign at -360 and the glare at the far edge; without this reset
        // neither would move again.
        Pose.Of(plusSign).Angle = 0;
        Pose.Of(glare).X = GlareStart;
        var all = tweens.Sequence();
        all.Append(tweens.TurnTo(counter, 25, 0.5));
        all.Append(tweens.TurnTo(counter, 0, 1).Ease(Ease.OutElastic));
        // Starts at 0.8, while the counter is still springing back, which lasts from 0.5 to 1.5.
        all.Insert(0.8, tweens.TurnTo(plusSign, -360, 1).Ease(Ease.OutCubic));
        all.Insert(0.8, tweens.MoveXTo(glare, counter.Bounds.Width, 0.7).Ease(Ease.Linear));
        all.On(counter).Unscaled();
    }
}
