namespace Storylamp.Game.Sync;

/// <summary>The player's whole progress, or a part of it, as the server keeps it: texts by key.</summary>
public sealed class SyncPublicPlayerState : Dictionary<string, string>
{
    public SyncPublicPlayerState()
    {
    }

    public SyncPublicPlayerState(IEnumerable<KeyValuePair<string, string>> values)
        : base(values)
    {
    }
}
