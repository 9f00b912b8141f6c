using Storylamp.Game.Platform;

namespace Storylamp.Game.Economy;

/// <summary>Notes what the player usually paid until now; a purchase may change it.</summary>
public sealed class SavePaymentGroupBeforeTransactionCommand(IFacade facade) : SimpleCommand(facade)
{
    public override string executeOnNotification => QeltController.SavePaymentGroupBeforeTransaction;

    public override void Execute(INotification notification)
    {
        var wallet = facade.GetPlayerMonetaryDataProxy();
        wallet.proxyData.paymentGroupBeforeTransaction = wallet.purchases.CalculateCurrentPaymentGroup();
        wallet.Save();
    }
}
