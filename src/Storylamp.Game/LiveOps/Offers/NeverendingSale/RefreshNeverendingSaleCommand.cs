/*
 * Has the sale proxy check every second whether the sale must end.
 */
namespace Storylamp.Game.LiveOps.Offers;

public sealed class RefreshNeverendingSaleCommand(IFacade facade) : PerSecondCommand(facade)
{
    public override void Execute(INotification notification) => facade.GetNeverendingSaleProxy().CheckTimeAndDeactivateIfNeeded();
}
