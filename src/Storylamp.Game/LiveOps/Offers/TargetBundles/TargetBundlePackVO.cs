using Storylamp.Engine.Records;
using Storylamp.Game.Economy;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>A rung of the ladder.</summary>
public sealed class TargetBundlePackVO : ISoldRecord
{
    public int diamondsNum;
    public int keysNum;
    public string? sku;
    public float durationHours;

    /// <summary>How long nothing is offered after it was bought.</summary>
    public float cooldownHours;

    /// <summary>The highest payment group that it is for.</summary>
    public int maxPaygroup;

    /// <summary>A percentage.</summary>
    public int bonus;

    public List<PurchaseItemVO> GetItems() => OfferGoods.Of(diamondsNum, keysNum);

    public IEnumerable<string?> FindSlips() =>
        [Slip.OfProduct(sku), Slip.OfItems(GetItems()), Slip.OfHours(durationHours), cooldownHours == 0 ? null : Slip.OfHours(cooldownHours)];

    public IEnumerable<string?> FindDoubts() => [Slip.OfWait(cooldownHours, usual: 72)];

    public string? FindOverprice() => Slip.OfPrice(sku, GetItems());
}
