/*
 * Notes the loop's unscaled time of each product request and answers it a frame later through
 * Delegate, which must be set by then. A closed store answers too, but with no products.
 * Purchases, restoring and subscriptions do nothing.
 */
using Storylamp.Engine.Loop;
using Storylamp.Game.Platform;

namespace Storylamp.Game.Tests.Harness;

/// <summary>A store that is closed until the test opens it, and remembers when it was asked.</summary>
internal sealed class ScriptedBank(FrameLoop loop) : IStoreBank
{
    public bool IsOpen { get; set; }

    public List<double> Requests { get; } = [];

    public IStoreBankDelegate? Delegate { get; set; }

    /// <summary>
    /// The price is also given in millionths: 2.5 becomes 2500000.
    /// </summary>
    public static QeltBankProduct Describe(StoreProduct product) =>
        new(product.sku, product.type, $"{product.price}", (long)(product.price * 1_000_000), "USD", product.sku);

    public void RequestProductsInfo(IReadOnlyList<StoreProduct> products)
    {
        Requests.Add(loop.UnscaledTime);
        loop.Start(async () =>
        {
            await loop.NextFrame();
            // IsOpen is read only now, so opening the store in the frame after a request still
            // changes its answer.
            Delegate!.OnReceiveProductsResponse(new QeltBankProductsResponse(IsOpen ? [.. products.Select(Describe)] : [], []));
        });
    }

    public void PurchaseProduct(string sku, string developerPayload)
    {
    }

    public void RestorePurchases()
    {
    }

    public void OpenSubscriptionManager()
    {
    }
}
