/*
 * Plays the store: PurchaseProduct opens a dialogue, and End turns its answer into one of the
 * Delegate's purchase callbacks. What is paid is first recorded in SimulatedPurchases; Deliver
 * then hands it to the Delegate and finishes it, which removes everything but subscriptions.
 * Purchases still open come back through RestorePurchases. Calls to the Delegate are queued on
 * mainThread, so they come after the dialogue has left the canvas.
 */
using System.Globalization;
using Storylamp.Game.Economy;

namespace Storylamp.Game.Platform;

/// <summary>A store without money: it shows a dialogue in which the player decides how the purchase ends.</summary>
internal sealed class SimulatedBank(
    GameHost host, QeltDoOnMainThread mainThread, SimulatedPurchases purchases, bool isForPlayers) : IStoreBank
{
    private const int RoublesForDollar = 100;

    public IStoreBankDelegate? Delegate { get; set; }

    /// <summary>
    /// Looks at the canvas and not at a field, so it is also true while another bank of the same
    /// host asks.
    /// </summary>
    public bool IsAsking => host.Canvas.Children.OfType<SimulatedStoreDialogue>().Any();

    public void RequestProductsInfo(IReadOnlyList<StoreProduct> products) => mainThread.Execute(() =>
        Delegate?.OnReceiveProductsResponse(new QeltBankProductsResponse([.. products.Select(Describe)], [])));

    public void PurchaseProduct(string sku, string developerPayload)
    {
        var product = Describe(sku);
        var dialogue = new SimulatedStoreDialogue(product, isForPlayers, FindTitle);
        host.Canvas.Children.Add(dialogue);
        dialogue.Answered += answer =>
        {
            host.Canvas.Children.Remove(dialogue);
            mainThread.Execute(() => End(answer, product, developerPayload));
        };
    }

    /// <summary>
    /// Subscriptions stay open after delivery, so every restore delivers them again.
    /// </summary>
    public void RestorePurchases()
    {
        // One that cannot be taken stays open, and keeps nothing else from coming.
        foreach (var purchase in purchases.Open)
            mainThread.Execute(() => Deliver(purchase));
        mainThread.Execute(() => Delegate?.OnTransactionsRestoreCompleted());
    }

    public void OpenSubscriptionManager()
    {
        // A double tap asks twice.
        if (host.Canvas.Children.OfType<SimulatedSubscriptionDialogue>().Any())
            return;
        var subscription = purchases.FindSubscription();
        var dialogue = new SimulatedSubscriptionDialogue(subscription);
        host.Canvas.Children.Add(dialogue);
        dialogue.Closed += isEnded =>
        {
            host.Canvas.Children.Remove(dialogue);
            // The > binds tighter than the !=, so this asks whether the answer differs from the
            // stored state. An unchanged answer keeps the first endedTime.
            if (subscription != null && isEnded != subscription.endedTime > 0)
                purchases.SetEnded(subscription, isEnded);
            mainThread.Execute(() => Delegate?.OnSubscriptionManagerClosed());
        };
    }

    /// <summary>Much that is sold shares a price, and so a product; what this one is stands in the game's own purchase.</summary>
    private static string? FindTitle(IFacade facade) =>
        facade.FindPurchaseHelperProxy() is { } purchase && purchase.IsPurchaseInProgress()
            && purchase.GetCurrentPurchaseCustomExecutor() is { } executor ? facade.GetSellersProxy().GetTitle(executor) : null;

    /// <summary>
    /// A sku without a known price is described with a price of 0.
    /// </summary>
    private QeltBankProduct Describe(string sku) =>
        Describe(new StoreProduct(sku, StoreProducts.PriceOf(sku) ?? 0, StoreProducts.TypeOf(sku)));

    private QeltBankProduct Describe(StoreProduct product)
    {
        // A price of 4.99 becomes 499 and "499 ₽" in roubles, or stays 4.99 and "$4.99" in
        // dollars.
        var (currency, price, text) = SimulatedWorld.Of(host).PaysInRoubles
            ? ("RUB", product.price * RoublesForDollar, string.Create(CultureInfo.InvariantCulture, $"{product.price * RoublesForDollar:0} ₽"))
            : ("USD", product.price, string.Create(CultureInfo.InvariantCulture, $"${product.price:0.00}"));
        // The amount is in millionths of the currency, rounded to hundredths first: 4.99 dollars
        // give 499 * 10,000 = 4,990,000. The title is the sku without the application id and the
        // one character after it, so a shorter sku would throw.
        return new QeltBankProduct(
            product.sku, product.type, text, (long)Math.Round(price * 100) * 10_000, currency, product.sku[(StoreProducts.ApplicationId.Length + 1)..]);
    }

    private void End(SimulatedStoreAnswer answer, QeltBankProduct product, string payload)
    {
        var result = new QeltBankPurchaseResult(product.Sku, product, payload);
        switch (answer)
        {
            case SimulatedStoreAnswer.Buy:
                // Recorded before it is delivered, so a purchase whose delivery fails is still
                // there for RestorePurchases.
                Deliver(purchases.Add(product.Sku, payload));
                break;
            case SimulatedStoreAnswer.LeavePending:
                // Recorded but not delivered; the next RestorePurchases hands it over as a
                // successful purchase.
                purchases.Add(product.Sku, payload);
                Delegate?.OnReceivePendingPurchase(result);
                break;
            case SimulatedStoreAnswer.Fail:
                var error = new QeltError(1, "The payment failed, as it was told to.", "Store");
                Delegate?.OnReceiveFailedPurchase(result with { Error = error });
                break;
            default:
                Delegate?.OnReceiveCancelledPurchase(result);
                break;
        }
    }

    private void Deliver(SimulatedPurchase purchase)
    {
        // Without a delegate the purchase is not finished, and so waits for a later restore.
        if (Delegate == null)
            return;
        var raw = new AndroidPurchaseInfo
        {
            orderId = purchase.transaction,
            purchaseToken = purchases.GetToken(purchase),
            purchaseTime = purchase.purchaseTime,
            autoRenewing = StoreProducts.TypeOf(purchase.sku) == QeltBankProductType.Subscription && purchase.endedTime == 0,
        };
        var transaction = new QeltBankTransaction(purchase.transaction, raw.ToJson());
        Delegate.OnReceiveSuccessfulPurchase(
            new QeltBankPurchaseResult(purchase.sku, Describe(purchase.sku), purchase.payload, transaction));
        // Comes last, so that an exception in the delegate leaves the purchase open.
        purchases.Finish(purchase);
    }
}
