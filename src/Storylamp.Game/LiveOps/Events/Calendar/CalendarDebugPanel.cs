using Storylamp.Game.DevTools;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>Announces the month again, and lets the next gift of the week come at once.</summary>
public sealed class CalendarDebugPanel : DebugPanel
{
    public CalendarDebugPanel(IFacade facade)
        : base("Calendars", facade)
    {
        AddText(() => $"Look: {facade.GetCalendarProxy().template ?? "no calendar"}\nWeek: {facade.GetWeeklyCalendarProxy().receivedGiftsCounter} of 6 gifts");
        AddButtons(
            ("Announce the month", InGame(() => facade.host.Loop.Start(facade.GetCalendarMediator().ShowPromo))),
            ("Next gift", () =>
            {
                facade.GetWeeklyCalendarProxy().proxyData.nextGiftDateTicks = 0;
                facade.GetWeeklyCalendarProxy().Save();
            }));
    }
}
