using System.Text.Json;

namespace Storylamp.Backend.Settings;

/// <summary>What an operator decides, as it stands in the settings file.</summary>
public sealed class ServerSettings
{
    public ConfigurationSettings Configuration { get; set; } = new();

    /// <summary>Values of the remote configuration by key, in place of those that the game has built in.</summary>
    public IReadOnlyDictionary<string, JsonElement> RemoteConfig { get; set; } = new Dictionary<string, JsonElement>();

    /// <summary>The same for every player.</summary>
    public IReadOnlyList<BroadcastSettings> Broadcasts { get; set; } = [];

    /// <summary>Each player gets each of them once.</summary>
    public IReadOnlyList<BroadcastSettings> Messages { get; set; } = [];

    /// <summary>Full book ids, the best first.</summary>
    public IReadOnlyList<string> RecommendedBooks { get; set; } = [];

    public IReadOnlyList<FaultSettings> Faults { get; set; } = [];
}
