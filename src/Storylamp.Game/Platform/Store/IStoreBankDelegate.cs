namespace Storylamp.Game.Platform;

/// <summary>Hears what the store answers. Every call comes on the main thread, in a frame after the question.</summary>
public interface IStoreBankDelegate
{
    void OnReceiveProductsResponse(QeltBankProductsResponse response);

    void OnReceiveProductsError(QeltBankProductsResponse response);

    void OnReceiveSuccessfulPurchase(QeltBankPurchaseResult purchase);

    void OnReceiveFailedPurchase(QeltBankPurchaseResult purchase);

    void OnReceivePendingPurchase(QeltBankPurchaseResult purchase);

    void OnReceiveCancelledPurchase(QeltBankPurchaseResult purchase);

    void OnTransactionsRestoreCompleted();

    /// <summary>The player has been in the subscription manager, and may have changed something there.</summary>
    void OnSubscriptionManagerClosed();
}
