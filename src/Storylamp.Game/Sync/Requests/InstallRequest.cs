using Storylamp.Game.Server;

namespace Storylamp.Game.Sync;

/// <summary>Makes this installation known to the server, which answers with the player's account.</summary>
public sealed class InstallRequest : ClientRequest<SyncRestInstallResult>
{
    public string? deviceId;

    /// <summary>Proves that it is this device.</summary>
    public string? deviceSecret;

    /// <summary>The token that a device of an earlier version has. It proves the same until the server knows the secret.</summary>
    [Optional]
    public string? syncToken;

    public override Endpoint endpoint => Endpoint.Synchronization;

    public override string method => "sync/install";
}
