/*
 * Looks up the diamond price of a tier in a fixed table, before any discount; PremiumPurchase
 * applies discounts later.
 */
namespace Storylamp.Game.Story;

/// <summary>What the price tiers of choices, looks and calls come to in diamonds.</summary>
public sealed class PriceConverterProxy(IFacade facade) : Proxy(Name, facade)
{
    public const string Name = "PriceConverterProxy";

    private const int FallbackPrice = 15;

    private static readonly Dictionary<int, int> DefaultPriceTiersMap = new()
    {
        [100] = 0,
        [101] = 3,
        [102] = 7,
        [103] = 12,
        [1] = 15,
        [2] = 17,
        [3] = 21,
        [4] = 27,
        [5] = 29,
        [6] = 35,
        [7] = 40,
    };

    /// <summary>
    /// An unknown tier is logged and still gets a price: tier 8 is not in the table and gives 15,
    /// while tier 100 gives 0.
    /// </summary>
    public int Convert(int tier)
    {
        if (DefaultPriceTiersMap.TryGetValue(tier, out var diamonds))
            return diamonds;
        Ovrix.LogError($"Cannot convert price tier {tier}");
        return FallbackPrice;
    }
}
