namespace Storylamp.Game.Economy;

/// <summary>
/// All that sell something. Each joins when it is made:
/// <c>facade.GetSellersProxy().Join(PurchasedProductType.LuckyOffer, new Seller { ... });</c>
/// </summary>
public sealed class SellersProxy : Proxy
{
    public const string Name = "SellersProxy";

    private readonly Dictionary<PurchasedProductType, Seller> _sellers = [];
    private readonly List<PurchaseBonus> _bonuses = [];

    public SellersProxy(IFacade facade)
        : base(Name, facade)
    {
        // Analytics tells the packs of the shop apart by where they were bought.
        var shop = new Seller { WalletSource = null, AnalyticsFeature = "shop" };
        Join(PurchasedProductType.Diamonds, shop);
        Join(PurchasedProductType.Keys, shop);
        // Sold no more, but the store may still tell of a payment.
        var welcome = new Seller { WalletSource = "welcome_offer", AnalyticsFeature = "" };
        Join(PurchasedProductType.Welcome1Offer, welcome);
        Join(PurchasedProductType.Welcome2Offer, welcome);
    }

    public IReadOnlyList<PurchaseBonus> Bonuses => _bonuses;

    public void Join(PurchasedProductType product, Seller seller) => _sellers[product] = seller;

    public void Join(PurchaseBonus bonus) => _bonuses.Add(bonus);

    public Seller? Find(PurchasedProductType product) => _sellers.GetValueOrDefault(product);

    /// <summary>What the player pays for, such as "60 diamonds".</summary>
    public string? GetTitle(PurchaseExecutor purchase) =>
        purchase.GetItems() is { Count: > 0 } items ? items.ToSpokenText(facade) : Find(purchase.product)?.Title?.Invoke(purchase);
}
