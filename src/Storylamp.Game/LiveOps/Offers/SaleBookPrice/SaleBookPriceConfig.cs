/*
 * Settings of the coupon sale: how long an offer lasts and what each payment group, as an index
 * into the list, can buy.
 */
using Storylamp.Engine.Records;
using Storylamp.Game.Economy;
using Storylamp.Game.Operator;

namespace Storylamp.Game.LiveOps.Offers;

[Broadcast("sale_book_price", isPersonal: true)]
public sealed class SaleBookPriceConfig : ICheckedRecord
{
    public float durationHours;

    /// <summary>Null where no coupon can be sold.</summary>
    public List<SaleBookPriceCouponTemplateVO?> couponsByPaymentGroup = [];

    /// <summary>
    /// The list is checked only when the duration has no slip.
    /// </summary>
    public IEnumerable<string?> FindSlips() => [Slip.OfHours(durationHours) ?? Slip.OfList(couponsByPaymentGroup)];
}
