namespace Storylamp.Game.LiveOps.Events;

/// <summary>What the player was promised when they paid. It is kept also if the festival has gone on or ended meanwhile.</summary>
public sealed class FestivalPurchase
{
    public string festivalId = "";
    public NovelConfig release = new();

    /// <summary>The books that cost less from then on.</summary>
    public string[] books = [];

    public int bookPriceWithDiscount;
}
