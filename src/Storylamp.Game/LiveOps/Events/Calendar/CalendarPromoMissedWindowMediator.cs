/*
 * Runs the window about missed days: a notification opens it, a tick each second renews its texts
 * while it is visible, and confirming closes it and asks for the focus on a missed day. A new
 * month closes it.
 */
using Storylamp.Game.Localization;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>Tells when a missed day can be opened again, and leads to the first one.</summary>
public sealed class CalendarPromoMissedWindowMediator : ClosableWindowMediator<CalendarPromoMissedWindow>
{
    public const string Name = "CalendarPromoMissedWindowMediator";

    public CalendarPromoMissedWindowMediator(CalendarPromoMissedWindow window, IFacade facade)
        : base(Name, window, facade)
    {
        window.ConfirmButton.Click += (_, _) =>
        {
            Close();
            SendNotification(CalendarMediator.CalendarFocusMissedDay);
        };
        On(CalendarMediator.CalendarPromoMissedShowWindow, () => Show());
        On(CalendarProxy.CalendarMonthStarted, () =>
        {
            // The days it speaks of are over, and with a new season its view goes.
            if (facade.GetCurrentClosableWindowStackProxy().ContainsWindow(this))
                Close();
        });
        On(TickerCommand.OneSecondHasPassed, () =>
        {
            if (window.IsVisible)
                Refresh();
        });
    }

    public override void Show(Action? onShown = null)
    {
        // Ticks skip a hidden window, so its texts may be old and are renewed before it appears.
        Refresh();
        base.Show(onShown);
    }

    private void Refresh()
    {
        // Both texts hang on the same wait, which ends at the next midnight UTC: after a video at
        // 18:00 it shows 6 hours, and at zero both switch to their available wording.
        var calendar = facade.GetCalendarProxy();
        window.confirmText.SetText((calendar.adsAvailable ? "#china_calendar_missed_collect" : "#china_calendar_missed_ok").ToLocalized(facade));
        window.availableText.SetText(calendar.adsAvailable
            ? "#calendar_available_now".ToLocalized(facade)
            : "#calendar_available_in".ToLocalized(facade).Replace("{time}", calendar.adsLeftTime.ConvertToShortTimerText(), StringComparison.Ordinal));
    }
}
