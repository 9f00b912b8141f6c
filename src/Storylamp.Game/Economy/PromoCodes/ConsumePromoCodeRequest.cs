using Storylamp.Game.Server;

namespace Storylamp.Game.Economy;

/// <summary>Uses up a support code. The server answers the same request id the same way however often it comes.</summary>
public sealed class ConsumePromoCodeRequest : ClientRequest<PrmDtoCodeConsumption>
{
    public string? promoCode;

    public override Endpoint endpoint => Endpoint.Promocodes;

    public override string method => "prm/consumePromoCode";
}
