using System.Text.Json;
using System.Text.Json.Serialization;

namespace Storylamp.Backend.Settings;

/// <summary>Something that the operators tell the games: to all of them, or to single players.</summary>
public sealed class BroadcastSettings : IJsonOnDeserialized
{
    /// <summary>The kind, such as "force_update"; each has a payload of its own form.</summary>
    public required string Type { get; set; }

    /// <summary>Players who were done with an id do not get it again; a new id is a new broadcast.</summary>
    public required string Id { get; set; }

    public DateTimeOffset From { get; set; } = DateTimeOffset.UnixEpoch;

    public DateTimeOffset To { get; set; } = new(2100, 1, 1, 0, 0, 0, TimeSpan.Zero);

    /// <summary>The details, as any JSON.</summary>
    public JsonElement? Payload { get; set; }

    /// <summary>The version that a "force_update" asks for; null for all other kinds.</summary>
    [JsonIgnore]
    public Version? NewVersion { get; private set; }

    void IJsonOnDeserialized.OnDeserialized()
    {
        if (To <= From)
            throw new SlipException("it ends before it begins.");
        if (Type != "force_update")
            return;
        NewVersion = Payload is { ValueKind: JsonValueKind.Object } payload && payload.TryGetProperty("newVersion", out var text)
            && Version.TryParse(text.ToString(), out var version)
                ? version
                : throw new SlipException("the \"newVersion\" should be one like \"2.0.0\".");
    }
}
