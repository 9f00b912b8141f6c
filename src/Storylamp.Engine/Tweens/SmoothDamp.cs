namespace Storylamp.Engine.Tweens;

/// <summary>A value that is drawn to a target by a spring which never swings past it by itself.</summary>
public struct SmoothDamp
{
    public double Value { get; set; }

    /// <summary>Change per second; may be set to let the value go on as it came.</summary>
    public double Velocity { get; set; }

    /// <param name="target">Where the value is drawn to.</param>
    /// <param name="time">About how long it takes.</param>
    /// <param name="seconds">How far time has gone on.</param>
    public void MoveTo(double target, double time, double seconds)
    {
        var pull = 2 / time;
        var away = Value - target;
        var step = (Velocity + pull * away) * seconds;
        var left = Math.Exp(-pull * seconds);
        Velocity = (Velocity - pull * step) * left;
        Value = target + (away + step) * left;
    }
}
