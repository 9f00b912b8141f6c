/*
 * Passes each second's tick to the lucky offer, which may end it.
 */
namespace Storylamp.Game.LiveOps.Offers;

public sealed class RefreshLuckyOfferCommand(IFacade facade) : PerSecondCommand(facade)
{
    public override void Execute(INotification notification) => facade.GetLuckyOfferProxy().OnOneSecondHasPassed();
}
