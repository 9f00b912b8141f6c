/*
 * CouponText saves these numbers, so existing ones must not change.
 */
namespace Storylamp.Game.Economy;

public enum CouponType
{
    SaleBookPrice = 0,
    Halloween = 1,
    GoldenPass = 2,
}
