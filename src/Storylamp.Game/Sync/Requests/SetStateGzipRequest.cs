using Storylamp.Game.Platform;
using Storylamp.Game.Server;

namespace Storylamp.Game.Sync;

/// <summary>Sends the whole state.</summary>
public sealed class SetStateGzipRequest : ClientRequestWithToken<SyncRestSetStateResult>
{
    /// <summary>Packed, as <see cref="ProtocolUtils.ToBinary"/> does it.</summary>
    public byte[]? state;

    /// <summary>The server's state that this one went on from.</summary>
    public long lastStateId;

    /// <summary>By which id the player pays in the web shop. It is theirs from the first upload on, before anybody else can name it.</summary>
    [Optional]
    public SyncDtoQeltPushInfo? qeltPushInfo;

    public override Endpoint endpoint => Endpoint.Synchronization;

    public override string method => "sync/setStateGzip";
}
