namespace Storylamp.Game.LiveOps.Offers;

/// <summary>The sale of coupons for a book.</summary>
[Inactive]
public sealed class SaleBookPriceProxy : StorageFileProxy<SaleBookPriceVO>
{
    public const string Name = "SaleBookPriceProxy";

    public SaleBookPriceProxy(IFacade facade)
        : base(Name, facade)
    {
        LoadOrReset();
    }

    protected override string _savePath => GetPath("slbkprc");

    public void SetSaleBookPriceCouponBought()
    {
    }

    public void SetBookFinished(string fullBookId)
    {
    }

    protected override SaleBookPriceVO GetDefault() => new();
}
