namespace Storylamp.Game.Sync;

/// <summary>A player's state as the server holds it.</summary>
public sealed class SyncRestLongUserState
{
    public string userId = "";

    /// <summary>0 while the server holds no state of this player.</summary>
    public long stateId;
}
