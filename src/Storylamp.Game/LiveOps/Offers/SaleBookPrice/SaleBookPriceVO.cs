/*
 * Saved state of the coupon sale: the offer with its config and end, and bought coupons that the
 * proxy moves to the coupon storage.
 */
using Storylamp.Game.Economy;

namespace Storylamp.Game.LiveOps.Offers;

public sealed class SaleBookPriceVO
{
    [SaveStateProperty("sale_book_price_config")]
    public SaleBookPriceConfig? config;

    [SaveStateProperty("sale_book_price_available_coupon")]
    public SaleBookPriceCoupon? coupon;

    [SaveStateProperty("sale_book_price_bought_coupons")]
    public List<SaleBookPriceCoupon> boughtCoupons = [];

    [SaveStateProperty("sale_book_price_end_ticks")]
    public long endDateTicks;

    /// <summary>
    /// Reads and writes endDateTicks, which is the field with the save key.
    /// </summary>
    public DateTime endDate
    {
        get => endDateTicks.ToUtcDate();
        set => endDateTicks = value.Ticks;
    }
}
