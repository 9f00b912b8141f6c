namespace Storylamp.Game.Platform;

/// <summary>No player of this game was sold to it.</summary>
internal sealed class SimulatedAttribution : IAttribution
{
    public void TrackEvent(string name, IReadOnlyDictionary<string, string>? parameters = null)
    {
    }
}
