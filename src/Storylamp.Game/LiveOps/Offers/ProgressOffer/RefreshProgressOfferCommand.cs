/*
 * Runs the expiry check that ends an unbought offer once its time is over.
 */
namespace Storylamp.Game.LiveOps.Offers;

public sealed class RefreshProgressOfferCommand(IFacade facade) : PerSecondCommand(facade)
{
    public override void Execute(INotification notification) => facade.GetProgressOfferProxy().OnOneSecondHasPassed();
}
