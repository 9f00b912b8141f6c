using Storylamp.Game.Server;

namespace Storylamp.Game.Sync;

/// <summary>Sends what has changed in the state.</summary>
public sealed class SetPartialStateRequest : ClientRequestWithToken<SyncRestOkSendState>
{
    public SyncPublicPlayerState? state;

    /// <inheritdoc cref="SetStateGzipRequest.lastStateId"/>
    public long lastStateId;

    public override Endpoint endpoint => Endpoint.Synchronization;

    public override string method => "sync/setPartialState";
}
