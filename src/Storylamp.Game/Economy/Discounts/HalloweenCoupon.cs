/*
 * Fixes the coupon type to Halloween; everything else comes from GenericCoupon.
 */
namespace Storylamp.Game.Economy;

public sealed class HalloweenCoupon() : GenericCoupon(CouponType.Halloween);
