using Storylamp.Engine.Records;
using Storylamp.Game.Economy;

namespace Storylamp.Game.LiveOps.Offers;

public sealed class SaleBookPriceConfig : ICheckedRecord
{
    public float durationHours;

    /// <summary>Null where no coupon can be sold.</summary>
    public List<SaleBookPriceCouponTemplateVO?> couponsByPaymentGroup = [];

    public IEnumerable<string?> FindSlips() => [Slip.OfHours(durationHours)];
}
