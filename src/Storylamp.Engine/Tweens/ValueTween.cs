/*
 * Reads its start value once, when the delay is over, and then sets a share of the way for each
 * moment; later passes and rewinds set out from that same start.
 */
namespace Storylamp.Engine.Tweens;

/// <summary>Moves one number to its end value.</summary>
public sealed class ValueTween : Tween
{
    private readonly Func<double> _from;
    private readonly double _to;
    private readonly Action<double> _set;
    private Easing _easing = Tweens.Ease.OutQuad;
    private double _start;
    private bool _returns;

    internal ValueTween(Func<double> from, double to, double duration, Action<double> set)
    {
        _from = from;
        _to = to;
        _set = set;
        Duration = duration;
    }

    public override double Duration { get; }

    public ValueTween Ease(Easing easing)
    {
        _easing = easing;
        return this;
    }

    /// <summary>Goes there and back, for the given number of ways; -1 is endless.</summary>
    public ValueTween Yoyo(int ways = -1)
    {
        _returns = true;
        Loop(ways);
        return this;
    }

    protected override void Begin() => _start = _from();

    protected override void Show(double seconds, int pass)
    {
        var share = Duration > 0 ? Math.Clamp(seconds / Duration, 0, 1) : 1;
        // Odd passes mirror the time: a quarter into the way back, share 0.25 becomes 0.75 before
        // easing.
        var eased = _easing(_returns && pass % 2 == 1 ? 1 - share : share);
        // Lands on the exact end value, free of rounding.
        _set(eased == 1 ? _to : _start + (_to - _start) * eased);
    }
}
