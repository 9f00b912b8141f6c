using Storylamp.Game.Server;

namespace Storylamp.Game.Sync;

/// <summary>Leaves the progress with its profile; this device goes on for itself.</summary>
public sealed class UnBindSnRequest : ClientRequestWithToken<SyncRestInstallResult>
{
    public override Endpoint endpoint => Endpoint.Synchronization;

    public override string method => "sync/unBindSn";
}
