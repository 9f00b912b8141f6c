using Storylamp.Game.Server;

namespace Storylamp.Game.Sync;

/// <summary>Asks the server to forget the player.</summary>
public sealed class ArchiveMeRequest : ClientRequestWithToken<SyncOk>
{
    public override Endpoint endpoint => Endpoint.Synchronization;

    public override string method => "sync/archiveMe";
}
