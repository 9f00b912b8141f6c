using Storylamp.Game.Server;

namespace Storylamp.Game.Economy;

/// <summary>Tells the server why a payment cannot be handed over.</summary>
public sealed class SetUnableToConsumeRequest : ClientRequestWithToken<PmtPaymentContent>
{
    public string? paymentId;

    [Optional]
    public string? consumeError;

    public PmtAggregatorType aggregatorType;

    public override Endpoint endpoint => Endpoint.Payments;

    public override string method => "setUnableToConsume";
}
