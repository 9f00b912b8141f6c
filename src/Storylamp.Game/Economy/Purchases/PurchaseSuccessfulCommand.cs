/*
 * Two paths lead to the goods. The store's success runs Execute, which finds the executor and then
 * books payment, goods and the untold note within one ChangeTogether. A progress that is given up
 * runs TakeFrom, which goes through the payments this wallet lacks. Both end in HandOver, where a
 * seller's own delegate takes the place of PurchaseGoods.
 */
using Storylamp.Game.Analytics;
using Storylamp.Game.Platform;
using Storylamp.Game.Sync;

namespace Storylamp.Game.Economy;

/// <summary>
/// Gives the player what the store was paid for. The goods and the payment's id are saved together: whenever the game
/// ends, the player has both or neither, and in that case the store hands the purchase out again. What was paid in progress
/// that the player gives up for another one comes along.
/// </summary>
public sealed class PurchaseSuccessfulCommand : SimpleCommand
{
    public const string PurchaseExecuted = "PurchaseExecuted";

    public PurchaseSuccessfulCommand(IFacade facade)
        : base(facade)
    {
        facade.HearAtOnce(GameStateProxy.StateGivenUp, state => facade.host.Try(() => TakeFrom((SyncPublicPlayerState)state.body!)));
    }

    public override string executeOnNotification => QeltController.PurchaseSuccess;

    private PurchaseBook Purchases => facade.GetPlayerMonetaryDataProxy().purchases;

    public override void Execute(INotification notification)
    {
        var purchase = (QeltBankPurchaseResult)notification.body!;
        // Comes before the lookup, which may throw, so that an unidentified purchase does not
        // block the next one. It clears only inProcess, so FindWhatWasBought can still read the
        // recorded sku and executor.
        facade.GetPurchaseHelperProxy().FinishPurchaseProcess();
        var bought = FindWhatWasBought(purchase);
        facade.ChangeTogether(() => Take(purchase, bought));
        SendNotification(PurchaseExecuted, bought);
        SendNotification(SynchronizationRequestConfig.SynchronizeGameState, SynchronizationRequestConfig.Important());
    }

    /// <summary>
    /// The payload comes first, as it belongs to this very purchase. The helper knows only the
    /// purchase started last, so its executor counts only if the sku matches. If both fail, the
    /// exception comes before Take, and the payment is not marked as completed.
    /// </summary>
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
        Purchases.SetPurchaseCompleted(
            purchase.ProductIdentifier, purchase.DeveloperPayload, purchase.Transaction?.TransactionIdentifier ?? "", bought);
        HandOver(bought, purchase.Product?.Sku ?? purchase.ProductIdentifier);
        // Kept until the result window has stood for its second; if the game ends earlier, the
        // next start shows the result from this.
        facade.GetPurchaseHelperProxy().SetUntold(bought);
        this.ReportOffer(ActionType.Purchase, bought);
    }

    /// <summary>
    /// These purchases are not set as untold and send no PurchaseExecuted, so no result window
    /// follows from here.
    /// </summary>
    private void TakeFrom(SyncPublicPlayerState givenUp)
    {
        // The given-up state is written into a separate wallet, to be compared with the player's
        // own.
        var wallet = new PlayerMonetaryDataVO();
        SaveStateDataConverter.ConvertDictionaryAndWriteToDataObjects(givenUp, wallet);
        foreach (var payment in Purchases.FindMissing(wallet.purchases))
        {
            if (!payment.TryGetExecutor(out var bought))
                continue;
            Purchases.TakeOver(payment, bought);
            facade.host.Try(() => HandOver(bought, payment.sku));
            SendNotification(SynchronizationRequestConfig.SynchronizeGameState, SynchronizationRequestConfig.Important());
        }
    }

    private void HandOver(PurchaseExecutor bought, string paid)
    {
        // A seller's own HandOver replaces everything below, including the spending total and the
        // two currency notifications.
        if (facade.GetSellersProxy().Find(bought.product)?.HandOver is { } handOver)
        {
            handOver(bought);
            return;
        }
        // Set before PurchaseGoods runs, so that the bonuses and the seller's OnPaid already see a
        // paid executor.
        bought.successPaymentSku = paid;
        bought.isSuccessPurchase = true;
        facade.GetPlayerPlaythroughProgressProxy().IncreaseTotalMoneySpend(paid);
        new PurchaseGoods(facade).HandOver(bought);
        // A pack with 0 diamonds and 10 keys sends only KeysPurchased, with 10 as its body.
        if (bought.diamonds > 0)
            SendNotification(PurchaseGoods.DiamondsPurchased, bought.diamonds);
        if (bought.keys > 0)
            SendNotification(PurchaseGoods.KeysPurchased, bought.keys);
    }
}
