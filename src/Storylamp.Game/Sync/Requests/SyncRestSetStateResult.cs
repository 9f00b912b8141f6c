namespace Storylamp.Game.Sync;

/// <summary>Either the state was taken, or the player has to choose.</summary>
public sealed class SyncRestSetStateResult
{
    public SyncRestOkSendState? ifBindOk;
    public SyncRestBindConflict? ifConflict;
}
