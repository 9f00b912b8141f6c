/*
 * Hands each run to the festival's proxy, which keeps the state itself.
 */
namespace Storylamp.Game.LiveOps.Events;

public sealed class RefreshFestivalStateCommand(IFacade facade) : PerSecondCommand(facade)
{
    public override void Execute(INotification notification) => facade.GetNovelFestivalProxy().RefreshFestivalState();
}
