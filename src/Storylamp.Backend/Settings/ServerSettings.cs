namespace Storylamp.Backend.Settings;

/// <summary>What an operator decides, as it stands in the settings file.</summary>
public sealed class ServerSettings
{
    public ConfigurationSettings Configuration { get; set; } = new();

    public IReadOnlyList<FaultSettings> Faults { get; set; } = [];
}
