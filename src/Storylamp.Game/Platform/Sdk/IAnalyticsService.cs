namespace Storylamp.Game.Platform;

/// <summary>Collects what happens in the game, for those who make it better.</summary>
public interface IAnalyticsService
{
    /// <summary>Holds for this player from now on.</summary>
    void SetUserProperty(string key, string? value);

    /// <param name="name">The event's name.</param>
    /// <param name="parameters">In their order; each a text, a 64-bit integer, a double or null.</param>
    void LogEvent(string name, IReadOnlyDictionary<string, object?> parameters);
}
