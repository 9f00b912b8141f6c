using Storylamp.Game.Economy;

namespace Storylamp.Game.Analytics;

/// <summary>The words by which analytics knows what sells, and how much a player has spent.</summary>
internal static class PurchaseFeatures
{
    private static readonly (string name, float dollars)[] Levels =
    [
        ("Empty_fish", 0), ("Starter_fish", 0.01f), ("Little_fish", 10), ("Middle_fish", 30), ("Big_fish", 50),
        ("Huge_fish", 100), ("Fat_fish", 500),
    ];

    /// <summary>The feature that sold something; null, with an error in the log, for one that nobody knows.</summary>
    public static string? GetWord(IFacade facade, PurchasedProductType product, string? sku)
    {
        if (product is PurchasedProductType.Diamonds or PurchasedProductType.Keys)
        {
            if (facade.GetPurchaseHelperProxy().IsItemPurchasedFromFastBuy())
                return "instant_offer";
            return sku != null && facade.FindPiggyBankProxy()?.PiggyBankPurchaseAvailable(sku) == true ? "piggybank" : "shop";
        }
        if (facade.GetSellersProxy().Find(product) is { AnalyticsFeature.Length: > 0 } seller)
            return seller.AnalyticsFeature;
        Ovrix.LogError($"Feature parameter for {product} is empty. This is not allowed.");
        return null;
    }

    public static string GetLevel(float dollarsSpent) => Levels.LastOrDefault(level => level.dollars <= dollarsSpent).name ?? "";
}
