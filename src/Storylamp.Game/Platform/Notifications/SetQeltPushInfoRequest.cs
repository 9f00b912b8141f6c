using Storylamp.Game.Server;
using Storylamp.Game.Sync;

namespace Storylamp.Game.Platform;

/// <summary>Lets the server know whose the publisher's messages and payments are.</summary>
public sealed class SetQeltPushInfoRequest : ClientRequestWithToken<SyncOk>
{
    public SyncDtoQeltPushInfo? qeltPushInfo;

    public override Endpoint endpoint => Endpoint.Synchronization;

    public override string method => "sync/setQeltPushInfo";
}
