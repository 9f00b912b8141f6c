using Storylamp.Game.Server;

namespace Storylamp.Game.Economy;

/// <summary>Asks what the player has paid for in the web shop and not received yet.</summary>
public sealed class GetAllUnconsumedPaymentsRequest : ClientRequestWithToken<PmtPayments>
{
    public PmtAggregatorType aggregatorType;

    public override Endpoint endpoint => Endpoint.Payments;

    public override string method => "getAllUnconsumedPayments";
}
