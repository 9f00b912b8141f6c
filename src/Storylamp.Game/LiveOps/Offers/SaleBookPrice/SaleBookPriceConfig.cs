namespace Storylamp.Game.LiveOps.Offers;

public sealed class SaleBookPriceConfig
{
    public float durationHours;
    public List<SaleBookPriceCouponTemplateVO> couponsByPaymentGroup = [];
}
