/*
 * Clears the in-progress mark when the store reports a failure; the recorded sku and executor stay
 * in the helper.
 */
using Storylamp.Game.Platform;

namespace Storylamp.Game.Economy;

public sealed class PurchaseFailedCommand(IFacade facade) : SimpleCommand(facade)
{
    public override string executeOnNotification => QeltController.PurchaseFailed;

    public override void Execute(INotification notification) => facade.GetPurchaseHelperProxy().FinishPurchaseProcess();
}
