/*
 * Has the proxy check at each tick whether the event's time is up.
 */
namespace Storylamp.Game.LiveOps.Events;

public sealed class RefreshHalloweenCommand(IFacade facade) : PerSecondCommand(facade)
{
    public override void Execute(INotification notification) => facade.GetHalloweenProxy().TryToDeactivateByTimer();
}
