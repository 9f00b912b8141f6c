/*
 * Asks for the same type of list as GetBroadcastsRequest, but as a request with a token.
 */
using Storylamp.Game.Server;

namespace Storylamp.Game.Operator;

public sealed class GetPersonalizedMessagesRequest : ClientRequestWithToken<BroClientBroadcastList>
{
    public override Endpoint endpoint => Endpoint.Broadcasts;

    public override string method => "getPersonalizedMessages";
}
