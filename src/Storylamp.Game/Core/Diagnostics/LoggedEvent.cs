namespace Storylamp.Game.Core;

/// <summary>Something that an outside service was told about the game; a line of the event log.</summary>
public sealed class LoggedEvent
{
    /// <summary>By the device's clock, in UTC.</summary>
    public string time = "";

    /// <summary>Who was told: "analytics", "attribution" or "social".</summary>
    public string service = "";

    public string name = "";

    /// <summary>Texts and numbers, in the order in which they were given.</summary>
    public Dictionary<string, object?> parameters = [];

    /// <summary>What was known of the player at that moment.</summary>
    public Dictionary<string, string?> user = [];

    public override string ToString() =>
        $"{time[11..19]} {service} {name}\n" + string.Join(", ", parameters.Select(pair => $"{pair.Key}: {pair.Value}"));
}
