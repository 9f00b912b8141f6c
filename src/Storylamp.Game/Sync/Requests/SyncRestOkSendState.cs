namespace Storylamp.Game.Sync;

/// <summary>The server took what it was sent.</summary>
public sealed class SyncRestOkSendState
{
    /// <summary>The state that it holds now.</summary>
    public long stateId;
}
