namespace Storylamp.Backend.Synchronization;

/// <summary>A player's progress as their game sent it: texts by key. No two states have the same id, whosever they are.</summary>
internal sealed record PlayerState(long Id, string UserId, string Device, long Former, Dictionary<string, string> Values)
{
    /// <summary>
    /// Whether a device that went on from one of the server's states knows all of this one. It does as well when it sent this
    /// one itself and the answer got lost.
    /// </summary>
    public bool IsKnownTo(string device, long lastStateId) =>
        Id == lastStateId || (lastStateId != 0 && Former == lastStateId && Device == device);

    public bool Holds(Dictionary<string, string> values) =>
        values.Count == Values.Count && values.All(pair => Values.TryGetValue(pair.Key, out var value) && value == pair.Value);
}
