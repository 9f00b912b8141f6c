/*
 * The coupon that one payment group can buy, as a product and a discount in percent, with checks
 * on both.
 */
using Storylamp.Engine.Records;
using Storylamp.Game.Economy;

namespace Storylamp.Game.LiveOps.Offers;

public sealed class SaleBookPriceCouponTemplateVO : ISoldRecord
{
    public string? sku;
    public int discount;

    public IEnumerable<string?> FindSlips() => [Slip.OfProduct(sku), Slip.OfPercentage(discount)];

    public string? FindOverprice() => Slip.OfCoupon(sku, discount);
}
