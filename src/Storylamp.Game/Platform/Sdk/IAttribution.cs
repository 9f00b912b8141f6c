namespace Storylamp.Game.Platform;

/// <summary>Learns what players do who came by an advertisement.</summary>
public interface IAttribution
{
    void TrackEvent(string name, IReadOnlyDictionary<string, object?>? parameters = null);
}
