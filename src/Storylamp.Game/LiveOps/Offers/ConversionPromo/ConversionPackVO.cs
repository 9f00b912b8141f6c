using Storylamp.Engine.Records;
using Storylamp.Game.Economy;

namespace Storylamp.Game.LiveOps.Offers;

public sealed class ConversionPackVO : ISoldRecord
{
    /// <summary>Who writes more than ten times as much means a percentage.</summary>
    private const int MostBonus = 10;

    public string? sku;
    public List<PurchaseItemVO> contents = [];

    /// <summary>2 is shown as "200%".</summary>
    public int bonus;

    public float durationHrs;

    public string? GetBonusText() => OfferPage.PercentBadge(bonus * 100);

    public IEnumerable<string?> FindSlips() => [Slip.OfProduct(sku), Slip.OfItems(contents), Slip.OfHours(durationHrs)];

    public IEnumerable<string?> FindDoubts() => [Slip.If(bonus > MostBonus, $"players read {GetBonusText()} (bonus)")];

    public string? FindOverprice() => Slip.OfPrice(sku, contents);
}
