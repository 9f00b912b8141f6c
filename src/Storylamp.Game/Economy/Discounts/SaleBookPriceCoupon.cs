/*
 * Adds a sku and a bought mark to GenericCoupon's percentage discount.
 */
namespace Storylamp.Game.Economy;

public sealed class SaleBookPriceCoupon() : GenericCoupon(CouponType.SaleBookPrice)
{
    public string? sku;
    public bool isBought;
}
