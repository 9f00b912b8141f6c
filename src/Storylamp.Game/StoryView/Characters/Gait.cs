using Storylamp.Engine.Tweens;

namespace Storylamp.Game.StoryView;

/// <summary>How somebody comes and goes: one who storms in is not one who slips in.</summary>
/// <param name="Depth">How much lower they are on the way.</param>
/// <param name="Scale">How large they are there.</param>
/// <param name="Seconds">How long they take to come.</param>
/// <param name="Coming">How they arrive.</param>
internal sealed record Gait(double Depth, double Scale, double Seconds, Easing Coming)
{
    private const double Steps = 2;

    /// <summary>How much lower people are in the middle of a step, as a share of its length.</summary>
    private const double Dip = 0.09;

    private static readonly Gait Calm = new(0, 0.97, 0.5, Ease.OutSine);

    private static readonly Dictionary<string, Gait> ByFeeling = new()
    {
        ["happy"] = new(60, 0.96, 0.46, Ease.OutBackWith(0.3)),
        ["sad"] = new(40, 0.97, 0.64, Ease.OutSine),
        ["angry"] = new(0, 0.92, 0.36, Ease.OutQuad),
        ["surprised"] = new(0, 0.95, 0.4, Ease.OutBackWith(0.4)),
        ["shy"] = new(16, 0.96, 0.6, Ease.OutSine),
    };

    public double SecondsToLeave => Seconds * 0.8;

    /// <summary>How much lower somebody is for their steps, at a share of a way that is so long.</summary>
    public static double DipAt(double share, double distance) => distance / Steps * Dip * Math.Abs(Math.Sin(share * Steps * Math.PI));

    public static Gait With(string feeling) => ByFeeling.GetValueOrDefault(feeling, Calm);
}
