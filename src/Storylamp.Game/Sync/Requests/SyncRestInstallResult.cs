namespace Storylamp.Game.Sync;

public sealed class SyncRestInstallResult
{
    /// <summary>Proves in later requests who the player is.</summary>
    public string token = "";

    public SyncRestLongUserState playerState = new();

    /// <summary>Whether the server knows the device by its secret from now on.</summary>
    public bool knowsSecret;
}
