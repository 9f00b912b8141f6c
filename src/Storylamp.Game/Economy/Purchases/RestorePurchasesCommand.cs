/*
 * Runs a store restoration as a coroutine on the host's loop: it waits for the completion notice,
 * ends any purchase still in progress, then requests a game state synchronisation.
 */
using Storylamp.Game.Platform;
using Storylamp.Game.Sync;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Economy;

/// <summary>Has the store hand out what was paid and not received; the body says whether the player is told.</summary>
public sealed class RestorePurchasesCommand(IFacade facade) : SimpleCommand(facade)
{
    public const string Name = "RestorePurchasesCommand";

    public override string executeOnNotification => Name;

    public override void Execute(INotification notification)
    {
        // A body that is no bool is only logged; the restoration starts all the same, without the
        // message.
        if (notification.body is not bool isTold)
            Ovrix.LogError("RestorePurchasesCommand notification should have bool value as a parameter", Name);
        else if (isTold)
            facade.GetCommonMessagePanelMediator().ShowRestoringMessage();
        facade.host.Loop.Start(Restore);
    }

    private async Task Restore()
    {
        // The wait is set up before the restoration starts, so a completion announced during that
        // call is not missed.
        var completed = facade.WaitForNotification(QeltController.PurchaseRestorationCompleted);
        facade.GetQeltControllerMediator().RestorePurchase();
        await completed;
        if (facade.GetPurchaseHelperProxy().IsPurchaseInProgress())
            facade.GetPurchaseHelperProxy().FinishPurchaseProcess();
        SendNotification(SynchronizationRequestConfig.SynchronizeGameState, SynchronizationRequestConfig.Important());
    }
}
