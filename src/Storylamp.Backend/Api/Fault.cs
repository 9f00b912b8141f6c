using Storylamp.Backend.Settings;

namespace Storylamp.Backend.Api;

/// <summary>One fault on demand and how often it will still strike.</summary>
internal sealed class Fault(FaultSettings settings)
{
    private int _hits;

    public FaultSettings Settings { get; } = settings;

    /// <summary>Whether a request is hit; it counts as one of the fault's times.</summary>
    public bool Hits(string path)
    {
        var isMeant = Settings.Method == "*" || $"{path}/".Contains($"/{Settings.Method}/", StringComparison.Ordinal);
        return isMeant && (Settings.Times == 0 || _hits++ < Settings.Times);
    }
}
