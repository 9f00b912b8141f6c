namespace Storylamp.Game.Economy;

/// <summary>A percentage off everything premium in one book, once it is redeemed for that book.</summary>
public abstract class GenericCoupon(CouponType couponType)
{
    /// <summary>The broadcast or event that granted the coupon; no two coupons share it.</summary>
    public string? broadcastId;

    /// <summary>In percent.</summary>
    public int discount;

    public long boughtDateTicks;
    public string? redeemedForBook;
    public double hoursToActivate;

    public CouponType couponType { get; } = couponType;

    public string formattedDiscount => $"{discount}%";

    public bool IsRedeemed => !string.IsNullOrEmpty(redeemedForBook);
}
