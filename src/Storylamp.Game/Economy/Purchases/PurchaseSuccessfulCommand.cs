using Storylamp.Game.Analytics;
using Storylamp.Game.Platform;
using Storylamp.Game.Sync;

namespace Storylamp.Game.Economy;

/// <summary>
/// Gives the player what the store was paid for. The goods and the payment's id are saved together: whenever the game
/// ends, the player has both or neither, and in that case the store hands the purchase out again.
/// </summary>
public sealed class PurchaseSuccessfulCommand(IFacade facade) : SimpleCommand(facade)
{
    public const string PurchaseExecuted = "PurchaseExecuted";

    public override string executeOnNotification => QeltController.PurchaseSuccess;

    public override void Execute(INotification notification)
    {
        var purchase = (QeltBankPurchaseResult)notification.body!;
        facade.GetPurchaseHelperProxy().FinishPurchaseProcess();
        var bought = FindWhatWasBought(purchase);
        facade.ChangeTogether(() => Take(purchase, bought));
        SendNotification(PurchaseExecuted, bought);
        SendNotification(SynchronizationRequestConfig.SynchronizeGameState, SynchronizationRequestConfig.Important());
    }

    private PurchaseExecutor FindWhatWasBought(QeltBankPurchaseResult purchase)
    {
        if (purchase.TryGetExecutor(out var executor))
            return executor;
        var helper = facade.GetPurchaseHelperProxy().proxyData;
        if (helper.sku == purchase.ProductIdentifier && helper.universalPurchaseExecutor is { } recorded)
            return recorded;
        throw new InvalidOperationException($"Nobody knows what was bought for {purchase.ProductIdentifier}.");
    }

    private void Take(QeltBankPurchaseResult purchase, PurchaseExecutor bought)
    {
        var paid = purchase.Product?.Sku ?? purchase.ProductIdentifier;
        bought.successPaymentSku = paid;
        bought.isSuccessPurchase = true;
        facade.GetPlayerPlaythroughProgressProxy().IncreaseTotalMoneySpend(paid);
        facade.GetPlayerMonetaryDataProxy().purchases.SetPurchaseCompleted(
            purchase.ProductIdentifier, purchase.DeveloperPayload, purchase.Transaction?.TransactionIdentifier ?? "", bought);
        this.ReportOffer(ActionType.Purchase, bought);
        new PurchaseGoods(facade).HandOver(bought);
        if (bought.diamonds > 0)
            SendNotification(PurchaseGoods.DiamondsPurchased, bought.diamonds);
        if (bought.keys > 0)
            SendNotification(PurchaseGoods.KeysPurchased, bought.keys);
    }
}
