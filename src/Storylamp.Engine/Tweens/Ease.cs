namespace Storylamp.Engine.Tweens;

/// <summary>How a value travels: takes the share of time that has passed (0 to 1), gives the share of the way.</summary>
public delegate double Easing(double share);

public static class Ease
{
    public const double DefaultOvershoot = 1.70158;

    public static readonly Easing Linear = t => t;
    public static readonly Easing InSine = t => 1 - Math.Cos(t * Math.PI / 2);
    public static readonly Easing OutSine = t => Math.Sin(t * Math.PI / 2);
    public static readonly Easing InOutSine = t => (1 - Math.Cos(t * Math.PI)) / 2;
    public static readonly Easing InQuad = Power(2);
    public static readonly Easing OutQuad = Out(Power(2));
    public static readonly Easing InOutQuad = InOut(Power(2));
    public static readonly Easing InCubic = Power(3);
    public static readonly Easing OutCubic = Out(Power(3));
    public static readonly Easing InOutCubic = InOut(Power(3));
    public static readonly Easing InQuart = Power(4);
    public static readonly Easing OutQuart = Out(Power(4));
    public static readonly Easing InOutQuart = InOut(Power(4));
    public static readonly Easing OutQuint = Out(Power(5));
    public static readonly Easing InBack = InBackWith(DefaultOvershoot);
    public static readonly Easing OutBack = OutBackWith(DefaultOvershoot);

    /// <summary>Swings around the end value until it comes to rest there.</summary>
    public static readonly Easing OutElastic = t => t is 0 or 1 ? t : 1 + Math.Pow(2, -10 * t) * Math.Sin((t * 10 - 0.75) * Math.Tau / 3);

    /// <summary>Sets out softly, is soon near the end, and takes its time to come to rest there, as a camera in good hands.</summary>
    public static readonly Easing Travel = t => Spring(t) / Spring(1);

    /// <summary>Goes there and back once: a flash of the end value.</summary>
    public static readonly Easing Flash = t => t < 0.5 ? t * 2 : 2 - t * 2;

    public static Easing InBackWith(double overshoot) => t => t * t * ((overshoot + 1) * t - overshoot);

    public static Easing OutBackWith(double overshoot) => Out(InBackWith(overshoot));

    /// <summary>A way that a spring takes that never swings back, and has all but ended at 1.</summary>
    private static double Spring(double time) => 1 - ((1 + (10 * time)) * Math.Exp(-10 * time));

    private static Easing Power(int exponent) => t => Math.Pow(t, exponent);

    private static Easing Out(Easing easing) => t => 1 - easing(1 - t);

    private static Easing InOut(Easing easing) => t => t < 0.5 ? easing(t * 2) / 2 : 1 - easing(2 - t * 2) / 2;
}
