using Storylamp.Engine.Tweens;

namespace Storylamp.Game.StoryView;

/// <summary>How somebody comes and goes: one who storms in is not one who slips in.</summary>
/// <param name="Depth">How much lower they are on the way.</param>
/// <param name="Scale">How large they are there.</param>
/// <param name="Seconds">How long they take to come.</param>
/// <param name="Coming">How they arrive.</param>
internal sealed record Gait(double Depth, double Scale, double Seconds, Easing Coming)
{
    private static readonly Gait Calm = new(0, 0.97, 0.36, Ease.OutCubic);

    private static readonly Dictionary<string, Gait> ByFeeling = new()
    {
        ["happy"] = new(60, 0.96, 0.36, Ease.OutBackWith(0.7)),
        ["sad"] = new(40, 0.97, 0.5, Ease.OutCubic),
        ["angry"] = new(0, 0.92, 0.28, Ease.OutCubic),
        ["surprised"] = new(0, 0.95, 0.32, Ease.OutBackWith(0.9)),
        ["shy"] = new(16, 0.96, 0.46, Ease.OutCubic),
    };

    /// <summary>Nobody waits long for who has spoken.</summary>
    public double SecondsToLeave => Seconds * 0.6;

    public static Gait With(string feeling) => ByFeeling.GetValueOrDefault(feeling, Calm);
}
