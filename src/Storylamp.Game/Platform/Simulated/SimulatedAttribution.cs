namespace Storylamp.Game.Platform;

/// <summary>No player of this game was sold to it; the event log has what it would be told.</summary>
internal sealed class SimulatedAttribution(EventLog log) : IAttribution
{
    public void TrackEvent(string name, IReadOnlyDictionary<string, object?>? parameters = null) =>
        log.Add("attribution", name, parameters ?? new Dictionary<string, object?>());
}
