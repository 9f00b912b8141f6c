using Storylamp.Game.Economy;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>What an offer's configuration promises.</summary>
public static class OfferGoods
{
    /// <summary>The items of a pack, without those that it doesn't hold.</summary>
    public static List<PurchaseItemVO> Of(int diamonds, int keys) =>
    [
        .. new PurchaseItemVO[] { new(PurchaseItemVO.Type.Diamonds, diamonds), new(PurchaseItemVO.Type.Keys, keys) }
            .Where(item => item.amount != 0),
    ];

    /// <summary>Whether money may be taken for these items; an offer that promises anything else must not begin.</summary>
    public static bool CanBeSold(this IReadOnlyList<PurchaseItemVO> items, string? sku)
    {
        if (items.Count > 0 && items.All(item => item.CanBeGiven()) && !string.IsNullOrEmpty(sku))
            return true;
        Ovrix.LogError($"An offer of {items.Count} items for \"{sku}\" cannot be sold");
        return false;
    }
}
