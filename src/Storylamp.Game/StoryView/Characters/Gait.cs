using Storylamp.Engine.Tweens;
using Storylamp.Game.Story;

namespace Storylamp.Game.StoryView;

/// <summary>How somebody comes and goes: one who storms in is not one who slips in, and no two people walk alike.</summary>
/// <param name="Seconds">How long they take to come, until they stand.</param>
/// <param name="Steps">How many steps they do it in.</param>
/// <param name="Rise">How much higher they are in the middle of a step than when a foot comes down.</param>
/// <param name="Scale">How large they are at the edge of the picture.</param>
internal sealed record Gait(double Seconds, int Steps, double Rise, double Scale)
{
    /// <summary>How much slower than on the way people are when a foot comes down, as a share of their speed.</summary>
    private const double Weight = 0.35;

    /// <summary>How much longer than others the slowest of all people take.</summary>
    private const double Variety = 0.12;

    private const double MostSecondsToSpeak = 0.46;

    private static readonly Gait Calm = new(1.1, 4, 30, 0.97);

    private static readonly Dictionary<string, Gait> ByFeeling = new()
    {
        ["happy"] = new(0.95, 4, 38, 0.96),
        ["sad"] = new(1.45, 4, 24, 0.98),
        ["angry"] = new(0.75, 3, 32, 0.93),
        ["surprised"] = new(0.85, 3, 32, 0.95),
        ["shy"] = new(1.35, 4, 20, 0.97),
    };

    /// <summary>The share of the time in which who goes gets as fast as they walk.</summary>
    private const double SettingOut = 0.4;

    /// <summary>People slow down softly, and set out so.</summary>
    public static Easing Coming => Ease.OutQuad;
    public static Easing Going => time => (time < SettingOut ? time * time / (2 * SettingOut) : time - (SettingOut / 2)) / (1 - (SettingOut / 2));

    /// <summary>After how long they are near enough to speak: nobody waits for the last step.</summary>
    public double SecondsToSpeak => Math.Min(Seconds * 0.55, MostSecondsToSpeak);

    /// <summary>How long they take to go.</summary>
    /// <param name="isAwaited">Whether the story waits until then.</param>
    public double SecondsToLeave(bool isAwaited) => Seconds * (isAwaited ? 0.7 : 1.4);

    /// <param name="feeling">What they feel.</param>
    /// <param name="name">Who it is, as the story calls them; they walk alike in all clothes.</param>
    public static Gait Of(string feeling, string name)
    {
        var gait = ByFeeling.GetValueOrDefault(feeling, Calm);
        var own = (DialogueLineCmdData.PersonOf(name).Aggregate(0, (sum, letter) => ((sum * 31) + letter) % 101) / 50.0) - 1;
        return gait with { Seconds = gait.Seconds * (1 + (Variety * own)), Rise = gait.Rise * (1 - (2 * Variety * own)) };
    }

    /// <summary>How much of their way is behind them, at a share of it that goes on evenly.</summary>
    public double ShareAt(double share)
    {
        var steps = share * Steps;
        return (steps - (Weight * Math.Sin(steps * Math.Tau) / Math.Tau)) / Steps;
    }

    /// <summary>How much higher they are at a share of the time: steps go on evenly while people slow down.</summary>
    public double RiseAt(double time) => Rise * Math.Pow(Math.Sin(time * Steps * Math.PI), 2);
}
