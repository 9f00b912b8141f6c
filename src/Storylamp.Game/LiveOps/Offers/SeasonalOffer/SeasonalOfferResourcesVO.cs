namespace Storylamp.Game.LiveOps.Offers;

public sealed class SeasonalOfferResourcesVO
{
    public int diamondsNum;
    public int keysNum;
    public int haircutTicketsNum;
    public int outfitTicketsNum;
    public int choiceTicketsNum;
    public int hourPassesNum;
}
