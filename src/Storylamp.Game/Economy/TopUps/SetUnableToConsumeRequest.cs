using Storylamp.Game.Server;

namespace Storylamp.Game.Economy;

/// <summary>Tells the server why a payment cannot be handed over.</summary>
public sealed class SetUnableToConsumeRequest : ClientRequestWithToken<PmtPaymentContent>
{
    public string? paymentId;

    public PmtAggregatorType aggregatorType;

    [Optional]
    public string? consumeError;

    public override Endpoint endpoint => Endpoint.Payments;

    public override string method => "setUnableToConsume";
}
