/*
 * Puts the lobby into states that show the monthly calendar, the weekly gifts or the daily reward.
 * Scenes of the monthly calendar go through Prepare, which shifts the clock, loads the lobby, sets
 * the gifts and activates the calendar; a notification then opens a window. Scenes of the week go
 * through ShowWeek, where StartWeek must fill the weekly proxy before its windows are loaded.
 * Everything passes through the facade's proxies and mediators, so a scene leaves its state there
 * and returns nothing.
 */
using Avalonia.Controls;
using Avalonia.VisualTree;
using Storylamp.Game.Analytics;
using Storylamp.Game.Core;
using Storylamp.Game.DevTools;
using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Events;
using Storylamp.Game.Lobby;
using Storylamp.Game.Ui;

namespace Storylamp.Gallery.Scenes;

public static class CalendarScenes
{
    public static Task WeekBegins(IFacade facade) => ShowWeek(facade, received: 0);

    public static async Task WeekGoesOn(IFacade facade)
    {
        await ShowWeek(facade, received: 2);
        // The reward window is loaded before the gift is received, so that it is already there
        // when the gift is handed out.
        await PreparedEconomy.LoadRewardWindow(facade, RewardType.OutfitTickets);
        facade.GetWeeklyCalendarProxy().ReceiveCurrentGift();
    }

    public static Task WeekEnds(IFacade facade) => ShowWeek(facade, received: 6);

    public static Task ScratchCard(IFacade facade) => ShowCalendar(facade, "Winter");

    public static async Task Revealed(IFacade facade)
    {
        await ShowCalendar(facade, "Spring");
        // This is a point on the loop's own clock, not a pause counted from the opening of the
        // calendar. If loading has already taken the clock past 2.8, the window is confirmed at
        // once.
        await facade.host.Loop.Until(() => facade.host.Loop.UnscaledTime >= 2.8);
        facade.GetCalendarWindowMediator().window.Confirm();
    }

    public static async Task MissedDay(IFacade facade)
    {
        await ShowCalendar(facade, "Summer");
        facade.SendNotification(CalendarMediator.CalendarFocusMissedDay);
    }

    public static async Task DayToCome(IFacade facade)
    {
        await ShowCalendar(facade, "Autumn");
        // Days are numbered by their place in the month, so on the 12th this selects the 13th.
        facade.GetCalendarWindowMediator().window.selectedDay = facade.GetCalendarProxy().today.Day + 1;
    }

    public static async Task DayWithoutGift(IFacade facade)
    {
        await Prepare(facade, "Winter");
        // Replaces the month of 31 gifts that Prepare has set with one that lists only day 24,
        // leaving other days without a gift. It has to come after Prepare, which would overwrite
        // it, and before the window is opened.
        facade.GetCalendarProxy().SetConfig(new()
        {
            defaultMonth = new() { rewards = [new() { day = 24, items = [new(PurchaseItemVO.Type.Diamonds, 30)] }] },
        });
        facade.SendNotification(CalendarMediator.CalendarShowWindow);
    }

    public static async Task Month(IFacade facade)
    {
        await Prepare(facade, "Autumn");
        await facade.GetCalendarMediator().ShowPromo();
    }

    public static async Task MissedDays(IFacade facade)
    {
        await Prepare(facade, "Winter");
        facade.SendNotification(CalendarMediator.CalendarPromoMissedShowWindow);
    }

    public static async Task DailyReward(IFacade facade)
    {
        await LobbyScenes.Shelf(facade);
        // The claim day is set before the lobby part is loaded and the window asked for, so both
        // start from it.
        facade.GetDailyRewardProxy().proxyData.claimDay = 3;
        await new DailyRewardInLobby(facade).Load();
        facade.SendNotification(OpenDailyRewardWindowCommand.Name);
    }

    public static async Task DailyRewardInShop(IFacade facade)
    {
        await PreparedEconomy.RegisterShop(facade);
        facade.GetDailyRewardProxy().proxyData.claimDay = 3;
        await facade.LoadWindow("UIDailyReward", DailyRewardWindowMediator.Name);
        facade.GetUIShopWindowMediator().TryShow(IShopWindow.Regular);
        await facade.host.Loop.Seconds(0.5);
        // The half second before this gives the shop time to build its content. Single throws
        // unless exactly one daily reward panel is in the visual tree.
        facade.host.Canvas.GetVisualDescendants().OfType<DailyRewardShopPanel>().Single().BringIntoView();
    }

    /// <summary>All that waits for the player at once, as icons.</summary>
    public static async Task Icons(IFacade facade)
    {
        await LobbyScenes.Shelf(facade);
        await OfferScenes.LoadPromotionsPanel(facade);
        // Only the data and windows of the week are prepared here; unlike ShowWeek, nothing calls
        // Show, so the lobby stays in view.
        StartWeek(facade, received: 1);
        await new WeeklyCalendarInLobby(facade).LoadWindows();
        facade.GetCalendarProxy().SetConfig(new CalendarConfig());
        facade.SendNotification(LobbyWindowMediator.UpdateLobbyFx);
        // Promos are turned off, since one would cover the icons.
        await facade.GetCalendarMediator().TryActivate(canShowPromo: false);
        await new DailyRewardInLobby(facade).Load();
    }

    private static async Task ShowCalendar(IFacade facade, string template)
    {
        await Prepare(facade, template);
        facade.SendNotification(CalendarMediator.CalendarShowWindow);
    }

    private static async Task Prepare(IFacade facade, string template)
    {
        // The clock is moved eight days on before anything is loaded, so that the lobby and the
        // calendar are both built under the shifted time.
        facade.host.Clock.Offset = TimeSpan.FromDays(8);
        await LobbyScenes.ShelfBelow(facade);
        var calendar = facade.GetCalendarProxy();
        // Makes a gift for each day a month can have. Every day gives 3 diamonds and each fifth
        // day adds a key: day 10 gives diamonds and a key, day 11 only diamonds.
        var gifts = Enumerable.Range(1, 31).Select(day => new CalendarConfig.DayReward
        {
            day = day, items = [new(PurchaseItemVO.Type.Diamonds, 3), .. day % 5 == 0 ? [new PurchaseItemVO(PurchaseItemVO.Type.Keys, 1)] : Array.Empty<PurchaseItemVO>()],
        });
        // The single template starts on the first day of the year and carries the name the scene
        // asked for. The special reward has day -1, which matches none of the numbered days.
        calendar.SetConfig(new CalendarConfig
        {
            defaultMonth = new() { rewards = [.. gifts], specialRewards = [new() { day = -1, items = [new(PurchaseItemVO.Type.ChoiceTickets, 1)] }] },
            templates = [new() { startMonth = 1, startDay = 1, name = template }],
        });
        await facade.GetCalendarMediator().TryActivate(canShowPromo: false);
        // Marks the days up to the one before yesterday as rewarded. On the 12th these are days 1
        // to 10, so the 11th stays unclaimed as a missed day and today stays open. On the 1st and
        // 2nd the loop doesn't run.
        for (var day = 1; day < calendar.today.Day - 1; day++)
            calendar.proxyData.SetRewarded(day, calendar.GetReward(day));
    }

    private static async Task ShowWeek(IFacade facade, int received)
    {
        await LobbyScenes.ShelfBelow(facade);
        StartWeek(facade, received);
        await new WeeklyCalendarInLobby(facade).LoadWindows();
        facade.GetUIWeeklyCalendarWindowMediator().Show();
    }

    /// <summary>
    /// Activates the weekly calendar with a given number of gifts already received; it opens no
    /// window.
    /// </summary>
    private static void StartWeek(IFacade facade, int received)
    {
        var week = facade.GetWeeklyCalendarProxy();
        // The override has to be in place before TryToActivate. The example settings must contain
        // this key, or the scene fails here.
        facade.GetRemoteConfigControllerMediator().SetOverride(WeeklyCalendarProxy.ConfigKey, SettingsExamples.RemoteConfig[WeeklyCalendarProxy.ConfigKey]!.ToJsonString());
        week.TryToActivate();
        week.proxyData.config.exclusive = "ml9";
        week.proxyData.receivedGiftsCounter = received;
        // Initialize runs after the exclusive book and the counter have been changed, so that it
        // works from the new values.
        week.Initialize();
    }
}
