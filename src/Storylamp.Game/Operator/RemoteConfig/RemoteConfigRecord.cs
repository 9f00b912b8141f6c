namespace Storylamp.Game.Operator;

/// <summary>What was fetched last, kept for the starts without a network.</summary>
public sealed class RemoteConfigRecord
{
    public Dictionary<string, string> fetched = [];
    public Dictionary<string, string> active = [];
    public long fetchTicks;
    public FetchStatus lastStatus;
}
