using Storylamp.Game.Server;

namespace Storylamp.Game.Sync;

/// <summary>Makes this installation known to the server, which answers with the player's account.</summary>
public sealed class InstallRequest : ClientRequest<SyncRestInstallResult>
{
    public string? deviceId;

    public override Endpoint endpoint => Endpoint.Synchronization;

    public override string method => "sync/install";
}
