/*
 * Describes one pack of the chain, free or paid, as plain amounts. GetItems turns them into the
 * list that is shown, claimed and sent along with a payment, and Of makes a pack from such a list
 * again.
 */
using Storylamp.Engine.Records;
using Storylamp.Game.Economy;

namespace Storylamp.Game.LiveOps.Offers;

public sealed class NeverendingSalePackVO : ISoldRecord
{
    /// <summary>The product; none for a free pack.</summary>
    public string? sku;

    /// <summary>Its number in the sale, from which its looks follow.</summary>
    public int imageId;

    public int diamonds;
    public int keys;
    public int choiceTickets;
    public int haircutTickets;
    public int outfitTickets;

    /// <summary>
    /// An empty product counts as none, just like null.
    /// </summary>
    public bool isFree => string.IsNullOrEmpty(sku);

    /// <summary>
    /// The product is checked for paid packs alone, the items for both kinds.
    /// </summary>
    public IEnumerable<string?> FindSlips() => [isFree ? null : Slip.OfProduct(sku), Slip.OfItems(GetItems())];

    /// <summary>
    /// Amounts of the same type are added up, so keys of 2 and 3 become 5, and a type that is
    /// missing becomes 0. The pack's number is not in the list and stays 0.
    /// </summary>
    public static NeverendingSalePackVO Of(string? sku, IReadOnlyList<PurchaseItemVO> items)
    {
        return new NeverendingSalePackVO
        {
            sku = sku,
            diamonds = AmountOf(PurchaseItemVO.Type.Diamonds),
            keys = AmountOf(PurchaseItemVO.Type.Keys),
            choiceTickets = AmountOf(PurchaseItemVO.Type.ChoiceTickets),
            haircutTickets = AmountOf(PurchaseItemVO.Type.HaircutTickets),
            outfitTickets = AmountOf(PurchaseItemVO.Type.OutfitTickets),
        };

        int AmountOf(PurchaseItemVO.Type type) => items.Where(item => item.type == type).Sum(item => item.amount);
    }

    /// <summary>Its tickets stand the other way round than those of other offers.</summary>
    public List<PurchaseItemVO> GetItems() =>
    [
        .. OfferGoods.Of(diamonds, keys),
        .. OfferGoods.Of(diamonds: 0, keys: 0, outfitTickets, haircutTickets, choiceTickets).AsEnumerable().Reverse(),
    ];
}
