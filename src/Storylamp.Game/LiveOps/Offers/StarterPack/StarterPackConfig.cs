/*
 * Describes the starter pack as its broadcast delivers it: goods, price and the conditions a
 * player must meet, which StarterPackProxy.TryActivate tests.
 */
using Storylamp.Engine.Records;
using Storylamp.Game.Economy;
using Storylamp.Game.Operator;

namespace Storylamp.Game.LiveOps.Offers;

[Broadcast("starter_pack")]
public sealed class StarterPackConfig : ISoldRecord
{
    /// <summary>In hours, as is the next.</summary>
    public int duration = 24;

    public int maxHoursAfterRegistration = 24;
    public int minSpentDiamonds = 1;
    /// <summary>
    /// The limit is inclusive: a player with 24 diamonds still qualifies, one with 25 doesn't.
    /// </summary>
    public int maxDiamonds = 24;
    public int diamonds;
    public int keys;
    public string? sku;

    /// <summary>The product whose price is crossed out.</summary>
    public string? fullPriceSku;

    public float discount;

    /// <summary>
    /// The saving is checked only if the goods themselves raise no slip. Dividing by 24.0 keeps
    /// fractions, so 36 hours count as 1.5 days.
    /// </summary>
    public IEnumerable<string?> FindSlips() =>
    [
        Slip.OfProduct(sku), string.IsNullOrEmpty(fullPriceSku) ? null : Slip.OfProduct(fullPriceSku),
        Slip.OfItems(OfferGoods.Of(diamonds, keys)) ?? Slip.OfSaving(diamonds, keys, sku, fullPriceSku), Slip.OfHours(duration),
        Slip.OfDays(maxHoursAfterRegistration / 24.0, nameof(maxHoursAfterRegistration)), discount == 0 ? null : Slip.OfPercentage(discount),
    ];

    public string? FindOverprice() => Slip.OfPrice(sku, OfferGoods.Of(diamonds, keys));

    public IEnumerable<string?> FindDoubts() => [Slip.OfDiscount(discount, sku, fullPriceSku)];
}
