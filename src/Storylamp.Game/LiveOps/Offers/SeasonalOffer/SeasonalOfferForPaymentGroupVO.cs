/*
 * What one payment group can buy in a seasonal offer: a product, the resources paid for and the
 * free ones.
 */
using Storylamp.Engine.Records;
using Storylamp.Game.Economy;

namespace Storylamp.Game.LiveOps.Offers;

public sealed class SeasonalOfferForPaymentGroupVO : ISoldRecord
{
    public string? sku;
    public SeasonalOfferResourcesVO resources = new();

    /// <summary>What comes on top.</summary>
    public SeasonalOfferResourcesVO freeResources = new();

    /// <summary>All that the player gets.</summary>
    public List<PurchaseItemVO> GetItems() => [.. resources.GetItems(), .. freeResources.GetItems()];

    public IEnumerable<string?> FindSlips() => [Slip.OfProduct(sku), Slip.OfItems(GetItems())];

    /// <summary>
    /// Weighs only the paid resources against the price; FindSlips checks the free ones too.
    /// </summary>
    public string? FindOverprice() => Slip.OfPrice(sku, resources.GetItems());
}
