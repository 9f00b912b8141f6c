using System.Text.Json;

namespace Storylamp.Backend.Settings;

/// <summary>Something that the operators tell the games: to all of them, or to single players.</summary>
public sealed class BroadcastSettings
{
    /// <summary>The kind, such as "force_update"; each has a payload of its own form.</summary>
    public required string Type { get; set; }

    /// <summary>Players who were done with an id do not get it again; a new id is a new broadcast.</summary>
    public required string Id { get; set; }

    public DateTimeOffset From { get; set; } = DateTimeOffset.UnixEpoch;

    public DateTimeOffset To { get; set; } = new(2100, 1, 1, 0, 0, 0, TimeSpan.Zero);

    /// <summary>The details, as any JSON.</summary>
    public JsonElement? Payload { get; set; }
}
