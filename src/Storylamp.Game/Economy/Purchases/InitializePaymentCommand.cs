/*
 * Carries a purchase from the pressed price to the call to the store. Execute turns away what
 * cannot start now, and Buy goes on in the game loop: it completes the executor, enters it in the
 * purchase book and waits until IsSaved has sent that record off. Only a saved purchase is marked
 * as in progress and passed to the store; otherwise the record is cancelled again.
 */
using Storylamp.Game.Analytics;
using Storylamp.Game.Platform;
using Storylamp.Game.Sync;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Economy;

/// <summary>
/// Starts to buy something; its body is the <see cref="PurchaseExecutor"/>. Before any money moves, the purchase stands in
/// the wallet's record and on the server.
/// </summary>
public sealed class InitializePaymentCommand(IFacade facade) : SimpleCommand(facade)
{
    public const string Name = "InitializePaymentCommand";
    public const string WaitNotificationClosed = "WaitNotificationClosed";
    public const string PurchaseStarted = "PurchaseStarted";
    public const string AnalyticsStoreItemClick = "AnalyticsStoreItemClick";

    /// <summary>
    /// True only while IsSaved waits. PurchaseHelperProxy does not know of the purchase until
    /// StartPurchaseProcess, so without this flag a second press during the save would be let
    /// through.
    /// </summary>
    private bool _isPreparing;

    public override string executeOnNotification => Name;

    private PurchaseBook Purchases => facade.GetPlayerMonetaryDataProxy().purchases;

    public override void Execute(INotification notification)
    {
        if (notification.body is not PurchaseExecutor executor)
        {
            Ovrix.LogError("Wrong body in InitializePaymentCommand notification");
            return;
        }
        if (WhyNot(executor) is { } reason)
        {
            // PurchaseProcessNotificationsMediator hears this and shows the restore message, but
            // only if a purchase is in progress and the store is not asking the player.
            SendNotification(WaitNotificationClosed);
            Ovrix.LogWarning(reason);
            return;
        }
        var sku = executor.GetSkuWithMultiplier(facade);
        // A product that the bank does not list ends here, before anything is reported or
        // recorded.
        if (facade.GetBankItemsProxy().GetProductWithSkuOrNull(sku) == null)
            return;
        this.ReportOffer(ActionType.Click, executor);
        SendNotification(AnalyticsStoreItemClick, executor);
        facade.host.Loop.Start(() => Buy(sku, executor));
    }

    /// <summary>
    /// Gives null when the purchase may start, else the reason for the log. Only a subscription
    /// gets past the type check to the questions about restoration and support.
    /// </summary>
    private string? WhyNot(PurchaseExecutor executor)
    {
        if (_isPreparing || facade.GetPurchaseHelperProxy().IsPurchaseInProgress())
            return "Purchase already in progress";
        // Nobody could answer any more under a message that waits for the answer.
        if (facade.GetCurrentClosableWindowStackProxy().Find(UIStateConflictMediator.Name) != null)
            return "It is being settled which story goes on";
        if (StoreProducts.TypeOf(executor.originalSku) != QeltBankProductType.Subscription)
            return null;
        if (facade.GetQeltControllerMediator().SubscriptionsRestorationInProgress)
            return "Subscriptions restoration in progress";
        if (facade.GetQeltControllerMediator().supportsSubscriptions)
            return null;
        // The caller merely logs the reason, so the player has to be told here.
        facade.GetCommonMessagePanelMediator().ShowSubscriptionsUnavailable();
        return "Subscriptions are not supported";
    }

    private async Task Buy(string sku, PurchaseExecutor executor)
    {
        var messages = facade.GetCommonMessagePanelMediator();
        messages.ShowWaitMessage(() => SendNotification(WaitNotificationClosed));
        // Whatever belongs to the executor must be set before ToJson. The text made there goes
        // into the book and to the store, and SetPurchaseCancelled is given the same text to name
        // the record.
        executor.internalId = Random.Shared.Next(int.MinValue, int.MaxValue);
        executor.recSysMultiplier = facade.GetRecSysMultiplierProxy().Multiplier;
        foreach (var bonus in facade.GetSellersProxy().Bonuses)
            bonus.AddTo(executor);
        var payload = executor.ToJson();
        // Counted before the save: with 3 entries now and 4 afterwards, mustLook becomes true and
        // this purchase is cancelled.
        var boughtBefore = Purchases.GetPurchaseHistory().Count;
        Purchases.AddPurchase(sku, executor.source, payload);
        var interruptions = new List<string>();
        // Listens until Buy ends. The conflict screen forces a cancellation; the splash alone does
        // not, and only decides whether a failed save is still answered with a message.
        using var observer = new NotificationObserver(
            facade, UIStateConflictMediator.ShowConflictResolutionScreen, SplashLoadingWindowMediator.ShowSplashEvent);
        observer.onNotificationReceived += notification => interruptions.Add(notification.name);
        var isSaved = await IsSaved();
        // Something that another device has bought came in meanwhile, or the player was asked which story goes on. It may be there
        // already: they look first.
        var mustLook = Purchases.GetPurchaseHistory().Count > boughtBefore
            || interruptions.Contains(UIStateConflictMediator.ShowConflictResolutionScreen);
        if (mustLook || !isSaved)
        {
            Purchases.SetPurchaseCancelled(sku, payload);
            // On a new page nobody waits for an answer any more.
            if (mustLook || interruptions.Count > 0)
                messages.CloseWaitMessage();
            else
                messages.ShowNotBoughtMessage();
            // The record may have gone out before the cancellation, so the changed state is sent
            // after it.
            SendNotification(SynchronizationRequestConfig.SynchronizeGameState, SynchronizationRequestConfig.Important());
            return;
        }
        messages.SetCloseButtonActive(true);
        // The helper must hold the sku and the executor before the store can answer, since
        // PurchaseSuccessfulCommand falls back on them. PurchaseStarted also comes before the
        // store is called, so that its answer finds the watchdog running and stops it.
        facade.GetPurchaseHelperProxy().StartPurchaseProcess(sku, executor, executor.source);
        SendNotification(PurchaseStarted);
        facade.GetQeltControllerMediator().PurchaseProduct(sku, payload);
    }

    /// <summary>
    /// An exception while sending is reported and counts as not saved, so Buy cancels instead of
    /// asking the store.
    /// </summary>
    private async Task<bool> IsSaved()
    {
        _isPreparing = true;
        try
        {
            return await facade.GetSynchronizationWrapperMediator().SendPartialStateImmediatelyAsync();
        }
        catch (Exception exception)
        {
            facade.host.ReportFailure(exception);
            return false;
        }
        finally
        {
            _isPreparing = false;
        }
    }
}
