namespace Storylamp.Game.Sync;

/// <summary>A player's state as the server holds it.</summary>
public sealed class SyncRestLongUserState
{
    public string userId = "";

    public SyncPublicPlayerState playerState = [];

    /// <summary>0 while the server holds no state of this player.</summary>
    public long stateId;

    /// <summary>The social profile that the state is bound to, if any.</summary>
    public SyncSnInfo? sn;
}
