using Storylamp.Game.Economy;
using Type = Storylamp.Game.Economy.PurchaseItemVO.Type;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>What an offer's configuration promises, and what is sold for it.</summary>
public static class OfferGoods
{
    /// <summary>The items of a pack, without those that it doesn't hold.</summary>
    public static List<PurchaseItemVO> Of(int diamonds, int keys, int outfitTickets = 0, int haircutTickets = 0, int choiceTickets = 0) =>
    [
        .. new PurchaseItemVO[]
        {
            new(Type.Diamonds, diamonds), new(Type.Keys, keys), new(Type.OutfitTickets, outfitTickets),
            new(Type.HaircutTickets, haircutTickets), new(Type.ChoiceTickets, choiceTickets),
        }.Where(item => item.amount != 0),
    ];

    /// <summary>Lets the purchase bring these items; they come even when the offer has ended meanwhile.</summary>
    public static PurchaseExecutor Holding(this PurchaseExecutor purchase, IEnumerable<PurchaseItemVO> items)
    {
        foreach (var item in items)
        {
            _ = item.type switch
            {
                Type.Diamonds => purchase.diamonds += item.amount,
                Type.Keys => purchase.keys += item.amount,
                Type.OutfitTickets => purchase.outfitTickets += item.amount,
                Type.HaircutTickets => purchase.haircutTickets += item.amount,
                Type.ChoiceTickets => purchase.choiceTickets += item.amount,
                Type.HourPass => purchase.hourPasses += item.amount,
                _ => throw new ArgumentException($"A purchase cannot hold {item.type}", nameof(items)),
            };
        }
        return purchase;
    }
}
