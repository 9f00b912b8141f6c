using Storylamp.Engine.Tweens;

namespace Storylamp.Game.StoryView;

/// <summary>How somebody comes and goes: one who storms in is not one who slips in.</summary>
/// <param name="Distance">How far from their place they are first seen.</param>
/// <param name="Depth">How much lower they are there.</param>
/// <param name="Scale">How large they are there.</param>
/// <param name="Seconds">How long the way takes.</param>
/// <param name="Coming">How they arrive.</param>
internal sealed record Gait(double Distance, double Depth, double Scale, double Seconds, Easing Coming)
{
    private static readonly Gait Calm = new(210, 0, 0.95, 0.24, Ease.OutSine);

    private static readonly Dictionary<string, Gait> ByFeeling = new()
    {
        ["happy"] = new(230, 70, 0.95, 0.3, Ease.OutBackWith(1.9)),
        ["sad"] = new(90, 56, 0.97, 0.44, Ease.OutSine),
        ["angry"] = new(130, 0, 0.84, 0.2, Ease.OutCubic),
        ["surprised"] = new(260, 0, 0.92, 0.24, Ease.OutBackWith(2.6)),
        ["shy"] = new(130, 16, 0.94, 0.34, Ease.InOutSine),
    };

    public static Gait With(string feeling) => ByFeeling.GetValueOrDefault(feeling, Calm);
}
