/*
 * Has the seasonal offer check each second whether its time is up.
 */
namespace Storylamp.Game.LiveOps.Offers;

public sealed class RefreshSeasonalOfferCommand(IFacade facade) : PerSecondCommand(facade)
{
    public override void Execute(INotification notification) => facade.GetSeasonalOfferProxy().TryToDeactivateByTimer();
}
