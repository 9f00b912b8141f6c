using Storylamp.Game.Server;

namespace Storylamp.Game.Economy;

/// <summary>Tells the server that the player has received what was paid for.</summary>
public sealed class ConsumePaymentRequest : ClientRequestWithToken<PmtPaymentContent>
{
    public string? paymentId;

    public PmtAggregatorType aggregatorType;

    public override Endpoint endpoint => Endpoint.Payments;

    public override string method => "consumePayment";
}
