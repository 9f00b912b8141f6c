/*
 * Holds the amounts of one pack and turns them into purchase items for display.
 */
using Storylamp.Game.Economy;

namespace Storylamp.Game.LiveOps.Offers;

public sealed class SeasonalOfferResourcesVO
{
    public int diamondsNum;
    public int keysNum;
    public int haircutTicketsNum;
    public int outfitTicketsNum;
    public int choiceTicketsNum;
    public int hourPassesNum;

    public List<PurchaseItemVO> GetItems()
    {
        var items = OfferGoods.Of(diamondsNum, keysNum, outfitTicketsNum, haircutTicketsNum, choiceTicketsNum);
        // OfferGoods.Of is given no hour passes, so they are added here, and none when the number
        // is zero.
        if (hourPassesNum != 0)
            items.Add(new PurchaseItemVO(PurchaseItemVO.Type.HourPass, hourPassesNum));
        return items;
    }
}
