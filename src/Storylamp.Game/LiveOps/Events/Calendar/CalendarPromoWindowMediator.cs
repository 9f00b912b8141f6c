/*
 * Shows the month's announcement on request and leads on to the calendar. Each closing also
 * removes the mediator, so the next announcement needs the window loaded again, as
 * CalendarMediator.ShowPromo does.
 */
using Storylamp.Game.Localization;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>Announces a new month. It comes again until the player has opened the calendar.</summary>
public sealed class CalendarPromoWindowMediator : ClosableWindowMediator<CalendarPromoWindow>
{
    public const string Name = "CalendarPromoWindowMediator";

    /// <summary>Sent with the date at which the player went on to the calendar.</summary>
    public const string CalendarPromoSeenWindow = "CalendarPromoSeenWindow";

    public CalendarPromoWindowMediator(CalendarPromoWindow window, IFacade facade)
        : base(Name, window, facade)
    {
        window.ConfirmButton.Click += (_, _) => Confirm();
        On(CalendarMediator.CalendarPromoShowWindow, () => Show());
        On(CalendarProxy.CalendarMonthStarted, () => Close());
    }

    public override void Show(Action? onShown = null)
    {
        var culture = facade.GetCurrentCultureInfo();
        // Some cultures write month names in lower case, so French "mars" becomes "Mars".
        window.title.SetText(culture.TextInfo.ToTitleCase(culture.DateTimeFormat.GetMonthName(facade.GetCalendarProxy().today.Month)));
        base.Show(onShown);
    }

    /// <summary>
    /// The caller's callback runs before the mediator is removed.
    /// </summary>
    public override void Close(Action? onComplete = null) => base.Close(() =>
    {
        onComplete?.Invoke();
        facade.RemoveMediatorIfExists(Name);
    });

    private void Confirm()
    {
        Close();
        SendNotification(CalendarMediator.CalendarShowWindow);
        // CalendarMediator uses this date to store the look in which the month was seen.
        SendNotification(CalendarPromoSeenWindow, facade.GetCalendarProxy().today);
    }
}
