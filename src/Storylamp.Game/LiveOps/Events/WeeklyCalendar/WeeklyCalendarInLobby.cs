using Storylamp.Game.Lobby;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>What the weekly calendar does when the lobby is shown: it begins with the first lobby that a player sees, and opens once a day, if a gift is left.</summary>
public sealed class WeeklyCalendarInLobby(IFacade facade)
{
    public async Task Run(LobbySourceProxy.Source? source)
    {
        var calendar = facade.GetWeeklyCalendarProxy();
        var isFirstStart = calendar.TryToActivateOnce();
        if (!calendar.isActive)
            return;
        calendar.Initialize();
        await LoadWindows();
        if ((!isFirstStart && source != LobbySourceProxy.Source.Startup) || !calendar.hasAvailableGift || !calendar.ShouldToShowWindowOnStartup())
            return;
        // Each day a subscriber's own diamonds would take the turn from it.
        var isOwed = facade.GetPremiumSubscriptionProxy().HasActiveSubscription();
        facade.GetAfterShowingStepsProxy().ShowInTurn(() =>
        {
            calendar.RefreshLastWindowAutoShowTicks();
            facade.GetUIWeeklyCalendarWindowMediator().Show();
        }, isOwed);
    }

    public async Task LoadWindows()
    {
        await facade.LoadWindow("UIWeeklyCalendarWindow", UIWeeklyCalendarWindowMediator.Name);
        await facade.LoadWindow("UIWeeklyCalendarIcon", UIWeeklyCalendarIconMediator.Name, isActive: true);
    }
}
