/*
 * Tells the Broadcasts endpoint which message or broadcast ids were consumed; the answer, CvlOk,
 * carries no data.
 */
using Storylamp.Game.Server;

namespace Storylamp.Game.Operator;

public sealed class ConsumeMessageOrBroadcastIdRequest : ClientRequestWithToken<CvlOk>
{
    public string[]? consumedIds;

    public override Endpoint endpoint => Endpoint.Broadcasts;

    public override string method => "consumeMessageOrBroadcastId";
}
