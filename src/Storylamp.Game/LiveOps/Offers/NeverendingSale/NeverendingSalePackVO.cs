using Storylamp.Game.Economy;

namespace Storylamp.Game.LiveOps.Offers;

public sealed class NeverendingSalePackVO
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

    public bool isFree => string.IsNullOrEmpty(sku);

    /// <summary>Whether it gives something, and takes nothing.</summary>
    public bool IsPossible() =>
        GetItems().Count > 0 && Math.Min(Math.Min(diamonds, keys), Math.Min(Math.Min(choiceTickets, haircutTickets), outfitTickets)) >= 0;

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

    public List<PurchaseItemVO> GetItems() =>
    [
        .. new PurchaseItemVO[]
        {
            new(PurchaseItemVO.Type.Diamonds, diamonds),
            new(PurchaseItemVO.Type.Keys, keys),
            new(PurchaseItemVO.Type.ChoiceTickets, choiceTickets),
            new(PurchaseItemVO.Type.HaircutTickets, haircutTickets),
            new(PurchaseItemVO.Type.OutfitTickets, outfitTickets),
        }.Where(item => item.amount > 0),
    ];
}
