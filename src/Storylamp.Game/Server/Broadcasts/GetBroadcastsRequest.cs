/*
 * Asks for the broadcasts at the endpoint that ConfigServerData maps to broApiServer.
 */
namespace Storylamp.Game.Server;

public sealed class GetBroadcastsRequest : ClientRequest<BroClientBroadcastList>
{
    public override Endpoint endpoint => Endpoint.Broadcasts;

    public override string method => "getBroadcasts";
}
