namespace Storylamp.Game.LiveOps.Offers;

/// <summary>What the instant offer's cards hold; 0 on a card that is not filled.</summary>
public sealed class InstantOfferOpenedVO
{
    public int primaryDiamonds;
    public int secondaryDiamonds;
    public int primaryKeys;
    public int secondaryKeys;
}
