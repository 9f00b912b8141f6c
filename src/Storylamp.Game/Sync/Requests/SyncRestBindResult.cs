namespace Storylamp.Game.Sync;

/// <summary>Either the profile is bound, or another state is bound to it already and the player has to choose.</summary>
public sealed class SyncRestBindResult
{
    public SyncRestInstallResult? ifBindOk;
    public SyncRestBindConflict? ifConflict;
}
