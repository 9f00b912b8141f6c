/*
 * Clears the in-progress mark when the store reports a cancellation, so that
 * InitializePaymentCommand lets another purchase start.
 */
using Storylamp.Game.Platform;

namespace Storylamp.Game.Economy;

public sealed class PurchaseCancelledCommand(IFacade facade) : SimpleCommand(facade)
{
    public override string executeOnNotification => QeltController.PurchaseCancelled;

    public override void Execute(INotification notification) => facade.GetPurchaseHelperProxy().FinishPurchaseProcess();
}
