/*
 * Wraps another store and passes its calls straight on, except product requests, which wait in a
 * list until Answer sends them in the order they came.
 */
using Storylamp.Game.Platform;

namespace Storylamp.Game.Tests.Harness;

/// <summary>A store that tells of its products only when the test lets it.</summary>
internal sealed class WaitingBank(IStoreBank bank) : IStoreBank
{
    private readonly List<Action> _held = [];

    public IStoreBankDelegate? Delegate { get => bank.Delegate; set => bank.Delegate = value; }

    public void RequestProductsInfo(IReadOnlyList<StoreProduct> products) => _held.Add(() => bank.RequestProductsInfo(products));

    public void PurchaseProduct(string sku, string developerPayload) => bank.PurchaseProduct(sku, developerPayload);

    public void RestorePurchases() => bank.RestorePurchases();

    public void OpenSubscriptionManager() => bank.OpenSubscriptionManager();

    public void Answer()
    {
        // No new product request may come in while these run: ForEach throws when the list changes
        // under it.
        _held.ForEach(request => request());
        _held.Clear();
    }
}
