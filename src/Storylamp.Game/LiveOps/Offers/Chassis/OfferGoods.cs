using Storylamp.Game.Economy;
using Type = Storylamp.Game.Economy.PurchaseItemVO.Type;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>What an offer's configuration promises.</summary>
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
}
