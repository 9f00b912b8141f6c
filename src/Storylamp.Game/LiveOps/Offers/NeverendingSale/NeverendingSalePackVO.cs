namespace Storylamp.Game.LiveOps.Offers;

public sealed class NeverendingSalePackVO
{
    /// <summary>The product; none for a free pack.</summary>
    public string? sku;

    public int imageId;
    public int diamonds;
    public int keys;
    public int choiceTickets;
    public int haircutTickets;
    public int outfitTickets;

    public bool isFree => string.IsNullOrEmpty(sku);
}
