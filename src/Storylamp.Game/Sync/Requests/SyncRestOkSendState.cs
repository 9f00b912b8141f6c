namespace Storylamp.Game.Sync;

/// <summary>The server took what it was sent.</summary>
public sealed class SyncRestOkSendState
{
    /// <summary>The state that it holds now.</summary>
    public long stateId;

    /// <summary>Whose state it is; null when the server does not tell.</summary>
    public string? userId;

    /// <summary>The social profile that it is bound to, if any.</summary>
    public SyncSnInfo? sn;
}
