/*
 * Has the passes storage end passes by their timer whenever this per-second command runs.
 */
namespace Storylamp.Game.Economy;

public sealed class RefreshPassesStorageCommand(IFacade facade) : PerSecondCommand(facade)
{
    public override void Execute(INotification notification) => facade.GetBookPassesStorageProxy().CheckAllPassesAndDeactivateByTimerIfNeed();
}
