using Storylamp.Game.Platform;

namespace Storylamp.Game.Economy;

/// <summary>The products that the store sells, with their prices as the player reads them.</summary>
public sealed class BankItemsProxy : Proxy
{
    public const string Name = "BankItemsProxy";

    private readonly List<QeltBankProduct> _products = [];

    public BankItemsProxy(IFacade facade)
        : base(Name, facade)
    {
        data = _products;
    }

    public IReadOnlyList<QeltBankProduct> products => _products;

    /// <summary>Adds products; they replace those of the same ids.</summary>
    public void UpdateBankProducts(IReadOnlyCollection<QeltBankProduct> newProducts)
    {
        _products.RemoveAll(held => newProducts.Any(product => product.Sku == held.Sku));
        _products.AddRange(newProducts);
    }

    public QeltBankProduct? GetProductWithSkuOrNull(string sku)
    {
        var product = _products.Find(held => held.Sku == sku);
        if (product == null)
            Ovrix.LogError($"Product for sku «{sku}» is not found");
        return product;
    }
}
