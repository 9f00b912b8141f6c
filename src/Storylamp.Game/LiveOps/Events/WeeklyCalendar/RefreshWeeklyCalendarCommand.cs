/*
 * Drives the weekly calendar's countdown: each run has the proxy work out the time left anew.
 */
namespace Storylamp.Game.LiveOps.Events;

public sealed class RefreshWeeklyCalendarCommand(IFacade facade) : PerSecondCommand(facade)
{
    public override void Execute(INotification notification) => facade.GetWeeklyCalendarProxy().OnOneSecondHasPassed();
}
