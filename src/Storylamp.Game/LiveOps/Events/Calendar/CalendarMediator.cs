/*
 * Keeps the calendar's windows loaded in the look that CalendarProxy names. TryActivate, which
 * runs as a step after showing, swaps them through FollowSeason, lets the proxy turn to a new
 * month and queues the announcement if it is still due. A month start sent by the proxy leads to
 * FollowSeason too, once an open calendar has closed. Whether the month is still to be announced
 * is kept in the proxy's saved state, and opening the calendar clears it.
 */
using Storylamp.Game.Lobby;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>Brings the calendar's windows, in the look of the season, and announces each month once.</summary>
public sealed class CalendarMediator : Mediator
{
    public const string Name = "CalendarMediator";
    public const string CalendarShowWindow = "CalendarShowWindow";
    public const string CalendarPromoShowWindow = "CalendarPromoShowWindow";
    public const string CalendarPromoMissedShowWindow = "CalendarPromoMissedShowWindow";
    public const string CalendarFocusMissedDay = "CalendarFocusMissedDay";

    /// <summary>Sent with the date.</summary>
    public const string CalendarAnalyticsIconClicked = "CalendarAnalyticsIconClicked";

    /// <summary>
    /// CalendarPromoWindow is not listed because ShowPromo loads it only when it is needed;
    /// FollowSeason adds its name when it removes the old look.
    /// </summary>
    private static readonly (string Window, string Mediator, bool IsActive)[] Windows =
    [
        ("CalendarWindow", CalendarWindowMediator.Name, false),
        ("CalendarPromoIcon", CalendarPromoIconMediator.Name, true),
        ("CalendarPromoMissedWindow", CalendarPromoMissedWindowMediator.Name, false),
    ];

    /// <summary>
    /// The template whose windows were last loaded, null while there is no calendar; compared with
    /// the proxy's to notice a change.
    /// </summary>
    private string? _template;

    public CalendarMediator(IFacade facade)
        : base(Name, facade)
    {
        CalendarLook.AddWindowsTo(facade.host.Windows);
        facade.GetAfterShowingStepsProxy().Join(AfterShowingStep.Calendar, _ => TryActivate(canShowPromo: true));
        facade.GetAfterShowingStepsProxy().Join(AfterShowingStep.LobbyEffects, _ => SendNotification(LobbyWindowMediator.UpdateLobbyFx));
        On(CalendarProxy.CalendarMonthStarted, OnMonthStarted);
        On(CalendarShowWindow, () => Calendar.needToShowPromo = false);
        On<DateTime>(CalendarPromoWindowMediator.CalendarPromoSeenWindow, date =>
        {
            Calendar.SetTemplate(date);
            Calendar.needToShowPromo = false;
        });
    }

    private CalendarProxy Calendar => facade.GetCalendarProxy();

    public async Task TryActivate(bool canShowPromo)
    {
        await FollowSeason();
        if (!Calendar.isReady)
            return;
        // Comes after the windows are loaded, so that their mediators hear the month start, and
        // before the flag is read, since a new month may set it.
        Calendar.ResetMonthIfNeeded();
        if (canShowPromo && Calendar.needToShowPromo)
            facade.GetAfterShowingStepsProxy().ShowInTurn(Announce);
    }

    /// <summary>In a calm lobby, who closes the window has answered.</summary>
    private Task Announce()
    {
        if (facade.GetAfterShowingStepsProxy().IsCalm)
            Calendar.needToShowPromo = false;
        return ShowPromo();
    }

    public async Task ShowPromo()
    {
        // The mediator shows the window on the notification below, so it has to be loaded first;
        // it removes itself again after closing.
        await Load("CalendarPromoWindow", CalendarPromoWindowMediator.Name, isActive: false);
        SendNotification(CalendarPromoShowWindow);
    }

    /// <summary>The window's template in today's look; a look that nobody has drawn is the usual one.</summary>
    public string GetCalendarResourcePath(string name) => $"Calendar/{CalendarLook.Of(_template).Name}/{name}";

    private Task Load(string window, string mediator, bool isActive) => facade.LoadWindow(GetCalendarResourcePath(window), mediator, isActive);

    private async Task FollowSeason()
    {
        if (_template == Calendar.template)
            return;
        // Set before the first await, so another call during the loading finds the same template
        // and returns instead of loading twice.
        _template = Calendar.template;
        // The old mediators go even when the calendar is no longer ready; then nothing is loaded
        // in their place.
        foreach (var name in Windows.Select(window => window.Mediator).Append(CalendarPromoWindowMediator.Name))
            facade.RemoveMediatorIfExists(name);
        foreach (var (window, mediator, isActive) in Calendar.isReady ? Windows : [])
            await Load(window, mediator, isActive);
        SendNotification(LobbyWindowMediator.UpdateLobbyFx);
    }

    /// <summary>An open calendar shows days that are over, so it closes. The month may bring another season.</summary>
    private void OnMonthStarted()
    {
        // The swap waits for the closing to complete, because FollowSeason may remove the mediator
        // of this very window.
        if (facade.FindCalendarWindowMediator() is { isOpen: true } window)
            window.Close(() => facade.host.Loop.Start(FollowSeason));
        else
            facade.host.Loop.Start(FollowSeason);
    }
}
