namespace Storylamp.Backend.Synchronization;

/// <summary>A player's progress as their game sent it: texts by key. No two states have the same id, whosever they are.</summary>
internal sealed record PlayerState(long Id, string UserId, Dictionary<string, string> Values)
{
    public bool Holds(Dictionary<string, string> values) =>
        values.Count == Values.Count && values.All(pair => Values.TryGetValue(pair.Key, out var value) && value == pair.Value);
}
