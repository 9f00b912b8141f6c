/*
 * Opens the final window when the bank was bought as its own product. A bank that came with
 * another product is shown by ShowIfBought in PiggyBankProxy.
 */
using Storylamp.Game.Economy;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>Lets the player collect a bank that was bought by itself.</summary>
public sealed class PiggyBankMediator : Mediator
{
    public const string Name = "PiggyBankMediator";

    public PiggyBankMediator(PiggyBankProxy bank, IFacade facade)
        : base(Name, facade)
    {
        On<PurchaseExecutor>(PurchaseSuccessfulCommand.PurchaseExecuted, bought =>
        {
            if (bought.product == PurchasedProductType.PiggyBank && bank.IsPiggyBankPurchased())
                SendNotification(PiggyBankProxy.ShowFinalWindow);
        });
    }
}
