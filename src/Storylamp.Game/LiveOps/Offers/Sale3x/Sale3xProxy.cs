namespace Storylamp.Game.LiveOps.Offers;

/// <summary>The sale that gives three times as much.</summary>
[Inactive]
public sealed class Sale3xProxy(IFacade facade) : Proxy(Name, facade)
{
    public const string Name = "Sale3xProxy";

    /// <summary>Whether the product is one of the sale, which gives more than the same price does otherwise.</summary>
    public bool IsSaleProduct(string sku) => false;

    /// <summary>How much the product's price gives without the sale.</summary>
    public int GetNormalAmount(string sku) => 0;
}
