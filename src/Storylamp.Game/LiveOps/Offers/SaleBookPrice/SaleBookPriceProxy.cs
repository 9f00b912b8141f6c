namespace Storylamp.Game.LiveOps.Offers;

/// <summary>The sale of coupons for a book.</summary>
[Inactive]
public sealed class SaleBookPriceProxy(IFacade facade) : Proxy(Name, facade)
{
    public const string Name = "SaleBookPriceProxy";

    public void SetBookFinished(string fullBookId)
    {
    }
}
