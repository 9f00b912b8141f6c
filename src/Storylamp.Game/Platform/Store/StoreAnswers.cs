/*
 * Receives the store's answers for StoreBridge, which sets it as the bank's delegate before each
 * product request. Product answers and the end of a restoration go back to the bridge, while
 * purchase outcomes become notifications. Successful purchases are routed by product type;
 * consumables and newly bought subscriptions end in PassOn, which checks the player's records. The
 * payment group is saved before success, failure or cancellation is announced, and that order has
 * to be kept.
 */
using Storylamp.Game.Economy;

namespace Storylamp.Game.Platform;

/// <summary>
/// Turns the store's answers into notifications. A payment that the player's records
/// hold already is not passed on again, however often the store tells of it.
/// </summary>
internal sealed class StoreAnswers(IFacade facade, StoreBridge bridge) : IStoreBankDelegate
{
    private const string Channel = QeltController.QeltLogChannel;

    /// <summary>
    /// Payloads of failures already announced, so that a second failure with the same payload is
    /// only logged.
    /// </summary>
    private readonly HashSet<string> _failedPayloads = [];

    public void OnReceiveProductsResponse(QeltBankProductsResponse response) => bridge.TakeProducts(response);

    public void OnReceiveProductsError(QeltBankProductsResponse response) => bridge.TakeProductsError(response);

    public void OnReceiveSuccessfulPurchase(QeltBankPurchaseResult purchase)
    {
        switch (purchase.Product?.ProductType)
        {
            case QeltBankProductType.Consumable:
                TakeConsumable(purchase);
                break;
            // This guarded case must stay above the plain one, or a subscription handed out during
            // a restoration would be registered as newly bought.
            case QeltBankProductType.Subscription when bridge.isRestoringPurchases:
                TakeRestoredSubscription(purchase);
                break;
            case QeltBankProductType.Subscription:
                facade.host.Loop.Start(() => TakeSubscription(purchase));
                break;
            // A non-consumable product, or a purchase whose product is null, ends here: it is
            // logged and not passed on.
            default:
                Ovrix.LogError($"Cannot handle product of type {purchase.Product?.ProductType} {purchase.ProductIdentifier}", Channel);
                break;
        }
    }

    public void OnReceiveFailedPurchase(QeltBankPurchaseResult purchase)
    {
        var payload = purchase.DeveloperPayload;
        if (payload.Length == 0)
        {
            Ovrix.LogError($"Developer payload is empty. Sku: «{purchase.ProductIdentifier}»", Channel);
        }
        else if (!_failedPayloads.Add(payload))
        {
            Ovrix.LogError(
                $"Failed transaction with payload «{payload}» has already been processed. Sku: «{purchase.ProductIdentifier}»", Channel);
        }
        else
        {
            SavePaymentGroup();
            facade.SendNotification(QeltController.PurchaseFailed, purchase, purchase.Error?.Description);
        }
    }

    public void OnReceiveCancelledPurchase(QeltBankPurchaseResult purchase)
    {
        SavePaymentGroup();
        facade.SendNotification(QeltController.PurchaseCancelled, purchase);
    }

    public void OnReceivePendingPurchase(QeltBankPurchaseResult purchase) =>
        facade.SendNotification(QeltController.PendingPurchase, purchase);

    public void OnTransactionsRestoreCompleted() => bridge.CompleteRestoration();

    public void OnSubscriptionManagerClosed() => facade.SendNotification(RestorePurchasesCommand.Name, false);

    private void TakeConsumable(QeltBankPurchaseResult purchase)
    {
        // PassOn recognises a repeated payment by this identifier, so a consumable without one is
        // logged and dropped.
        var transaction = purchase.Transaction?.TransactionIdentifier;
        if (string.IsNullOrEmpty(transaction))
            Ovrix.LogError($"Transaction or purchase is empty. Sku: «{purchase.ProductIdentifier}»", Channel);
        else
            PassOn(purchase);
    }

    private void TakeRestoredSubscription(QeltBankPurchaseResult purchase)
    {
        facade.SendNotification(QeltController.PurchaseRestored, purchase);
        var helper = facade.GetPurchaseHelperProxy();
        // A restoration may bring subscriptions other than the one being bought; only a match with
        // the active purchase ends the purchase process.
        if (helper.GetActivePurchaseSku() == purchase.ProductIdentifier)
            helper.FinishPurchaseProcess();
    }

    private async Task TakeSubscription(QeltBankPurchaseResult purchase)
    {
        // Registration has to finish before the success is announced; if it throws, PassOn is not
        // reached.
        await facade.GetSubscriptionsMediator().RegisterBoughtSubscription(purchase);
        PassOn(purchase);
    }

    private void PassOn(QeltBankPurchaseResult purchase)
    {
        if (facade.GetPlayerMonetaryDataProxy().purchases.IsCompleted(purchase.Transaction?.TransactionIdentifier ?? ""))
            return;
        SavePaymentGroup();
        facade.SendNotification(QeltController.PurchaseSuccess, purchase);
        if (bridge.isWebViewBankActive)
            facade.SendNotification(QeltController.WebViewPurchaseSuccess, purchase);
    }

    private void SavePaymentGroup() => facade.SendNotification(QeltController.SavePaymentGroupBeforeTransaction);
}
