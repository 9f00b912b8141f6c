namespace Storylamp.Game.Platform;

/// <summary>A store that takes money. Its answers go to the <see cref="Delegate"/>.</summary>
public interface IStoreBank
{
    /// <summary>Whether the store waits for the player's answer, and not the player for the store.</summary>
    bool IsAsking => false;

    IStoreBankDelegate? Delegate { get; set; }

    void RequestProductsInfo(IReadOnlyList<StoreProduct> products);

    /// <param name="sku">The product.</param>
    /// <param name="developerPayload">Comes back with the answer, whenever that is.</param>
    void PurchaseProduct(string sku, string developerPayload);

    /// <summary>Hands out again what was paid and not yet received, and the subscriptions that run.</summary>
    void RestorePurchases();

    void OpenSubscriptionManager();
}
