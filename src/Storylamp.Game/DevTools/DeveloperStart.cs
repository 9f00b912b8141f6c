namespace Storylamp.Game.DevTools;

/// <summary>What a developer's start does differently from a player's.</summary>
public sealed record DeveloperStart
{
    /// <summary>Whether the game first asks which features are on; a start by a script does not.</summary>
    public bool ShowsLaunchScreen { get; init; }

    /// <summary>How far the game's clock is ahead of the real one; null leaves it as the developer last set it.</summary>
    public TimeSpan? Later { get; init; }

    /// <summary>
    /// Values in place of the operator's, by key. Where the launch screen offers choices for a key, the name of a choice will
    /// do, such as "Enabled".
    /// </summary>
    public IReadOnlyDictionary<string, string> Values { get; init; } = new Dictionary<string, string>();
}
