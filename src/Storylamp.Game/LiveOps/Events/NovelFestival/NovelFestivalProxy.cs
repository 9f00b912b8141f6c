namespace Storylamp.Game.LiveOps.Events;

[Inactive]
public sealed class NovelFestivalProxy(IFacade facade) : Proxy(Name, facade)
{
    public const string Name = "NovelFestivalProxy";

    public void RefreshFestivalState()
    {
    }

    public bool IsFestivalDiscountBoughtForBook(string fullBookId) => false;

    /// <summary>The diamonds that come with the offer that is sold now, with or without the discount.</summary>
    public int GetOfferReward(bool withDiscount) => 0;

    public void BuyFestivalDiscount()
    {
    }

    public void BuyCurrentSpecialOffer()
    {
    }
}
