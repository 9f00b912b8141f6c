namespace Storylamp.Game.LiveOps.Offers;

public sealed class SaleBookPriceCouponTemplateVO
{
    public string? sku;
    public int discount;
}
