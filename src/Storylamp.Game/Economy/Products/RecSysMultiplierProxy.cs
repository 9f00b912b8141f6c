using Storylamp.Game.Platform;

namespace Storylamp.Game.Economy;

/// <summary>Knows at which of the store's price points a product is sold.</summary>
public sealed class RecSysMultiplierProxy(IFacade facade) : Proxy(Name, facade)
{
    public const string Name = "RecSysMultiplierProxy";

    /// <summary>By how much a recommendation service changes this player's prices.</summary>
    public float Multiplier => 1;

    /// <exception cref="KeyNotFoundException">The product has no price.</exception>
    public string ApplyMultiplierAndReturnNewSku(string originalSku)
    {
        var price = StoreProducts.PriceOf(originalSku)
            ?? throw new KeyNotFoundException($"Price for sku «{originalSku}» is not found");
        return StoreProducts.FindClosestPricePoint(price).sku;
    }

    /// <summary>The price as the player reads it; empty while the store has not told it.</summary>
    public string ApplyMultiplierAndReturnLocalizedPrice(string? sku) => string.IsNullOrEmpty(sku)
        ? ""
        : facade.GetBankItemsProxy().GetProductWithSkuOrNull(ApplyMultiplierAndReturnNewSku(sku))?.Price ?? "";
}
