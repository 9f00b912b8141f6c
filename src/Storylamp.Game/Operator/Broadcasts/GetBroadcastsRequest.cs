/*
 * Asks the Broadcasts endpoint for a broadcast list, without the token base class that
 * GetPersonalizedMessagesRequest uses.
 */
using Storylamp.Game.Server;

namespace Storylamp.Game.Operator;

public sealed class GetBroadcastsRequest : ClientRequest<BroClientBroadcastList>
{
    public override Endpoint endpoint => Endpoint.Broadcasts;

    public override string method => "getBroadcasts";
}
