/*
 * Plays the gift calendar through its windows: announcing the month, scratching a gift free,
 * collecting it, bringing back a missed day with a video, and crossing midnight or the end of a
 * month. The game starts on 2 March with the month's announcement open, so many tests first tap
 * calendar_month/confirm to reach the calendar itself. A day's gift has to become available before
 * it can be claimed, and the tests follow that state through CalendarProxy next to the diamond
 * balance. Scratch, BringBackMissedDay and Tap act on the screen as a player would and let time
 * pass, while jumps across days go through the game's clock.
 */
using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.Input;
using Avalonia.VisualTree;
using Storylamp.Engine.Controls;
using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Events;

namespace Storylamp.Game.Tests.LiveOps;

public sealed class CalendarTests : IDisposable
{
    /// <summary>
    /// Today is day 2 with 4 diamonds, and day 1 with 7 is the one missed day. The amounts differ
    /// so that the balance tells which gift was paid: 104 means day 2, 111 means both. Most days
    /// have no entry and therefore no gift.
    /// </summary>
    private const string Settings = """
        { "broadcasts": [{ "type": "calendar", "id": "c", "payload": {
            "templates": [{ "name": "../Secret", "startMonth": 1, "startDay": 1 }, { "name": "Spring", "startMonth": 4, "startDay": 1 }],
            "defaultMonth": { "rewards": [
              { "day": 1, "items": [{ "type": 0, "amount": 7 }] }, { "day": 2, "items": [{ "type": 0, "amount": 4 }] },
              { "day": 3, "items": [{ "type": 1, "amount": 1 }] }, { "day": 4, "items": [{ "type": 0, "amount": 4 }] },
              { "day": 20, "items": [{ "type": 0, "amount": 4 }] }, { "day": 23, "items": [{ "type": 0, "amount": 4 }] }] } } }] }
        """;

    private readonly TestGame _game = new TestGame().LaunchAgain(settings: Settings).RunToLobby();

    private CalendarProxy Calendar => _game.Facade.GetCalendarProxy();

    private int Diamonds => _game.Facade.GetPlayerMonetaryDataProxy().totalDiamonds;

    public void Dispose() => _game.Dispose();

    [AvaloniaFact]
    public void The_month_is_announced_and_todays_gift_is_scratched_free()
    {
        Tap("calendar_month/confirm");
        _game.RunFor(1);
        Assert.DoesNotContain("calendar/collect", _game.Host.Buttons.AllButtons.Keys);
        Scratch();
        Assert.Equal("4 diamonds\nCollect", _game.Screen.Announced);
        _game.Screen.Tap("calendar/collect");
        var sky = _game.Facade.GetCalendarWindowMediator().window.FindControl<Canvas>("Sky")!;
        Assert.All(sky.Children, flying => Assert.True(flying.Width > 0));
        // Needed next to the check above, which would also pass if nothing were flying at all.
        Assert.NotEmpty(sky.Children);
        _game.RunFor(3);
        Assert.Equal((104, CalendarRewardState.Claimed, false), (Diamonds, Calendar.GetRewardState(2), Calendar.needToShowPromo));
        // A second claim of the same day returns null and leaves the balance at 104.
        Assert.Null(Calendar.ClaimReward(2));
        Assert.Equal(104, Diamonds);
    }

    /// <summary>The first Tab shows the ring on today, which is selected already.</summary>
    [AvaloniaTheory]
    [InlineData(PhysicalKey.Enter)]
    [InlineData(PhysicalKey.Space)]
    public void With_the_ring_on_the_selected_day_a_key_scratches_its_gift_free_and_the_next_one_takes_it(PhysicalKey key)
    {
        Tap("calendar_month/confirm");
        _game.RunFor(2);
        _game.Screen.Press(PhysicalKey.Tab);
        // The first press only uncovers the gift, and the second, after the announcement, collects
        // it. Each needs time to finish before the next key.
        _game.Screen.Press(key);
        _game.RunFor(2);
        Assert.Equal("4 diamonds\nCollect", _game.Screen.Announced);
        _game.Screen.Press(key);
        _game.RunFor(3);
        Assert.Equal((104, CalendarRewardState.Claimed), (Diamonds, Calendar.GetRewardState(2)));
    }

    [AvaloniaTheory]
    [InlineData(PhysicalKey.Enter)]
    [InlineData(PhysicalKey.Space)]
    public void Who_goes_on_with_one_key_takes_the_gift_and_comes_out_of_the_calendar(PhysicalKey key)
    {
        Tap("calendar_month/confirm");
        _game.RunFor(2);
        // No Tab is pressed, so each press lands on whatever the game has focused by then. Six
        // presses are enough for scratching, collecting and leaving, and the surplus ones must not
        // open the calendar again or pay twice.
        for (var i = 0; i < 6; i++)
        {
            _game.Screen.Press(key);
            _game.RunFor(3);
        }
        Assert.Equal((104, false), (Diamonds, _game.Facade.GetCalendarWindowMediator().isOpen));
    }

    [AvaloniaFact]
    public void With_the_ring_on_a_missed_day_Enter_tells_of_the_video_and_the_next_one_shows_it()
    {
        Tap("calendar_month/confirm");
        _game.RunFor(2);
        // Keyboard focus alone does not select the day; the first Enter does, which announces the
        // offer, and the second starts the video. Afterwards the day is available but not yet
        // claimed.
        _game.Host.Buttons.GetButtonById("calendar/day_1")!.control.Focus(NavigationMethod.Tab);
        _game.Screen.Press(PhysicalKey.Enter);
        _game.RunFor(1);
        Assert.Equal("Watch a video: 7 diamonds", _game.Screen.Announced);
        _game.Screen.Press(PhysicalKey.Enter);
        _game.RunFor(31);
        Tap("simulated_ad/finish");
        Assert.Equal(CalendarRewardState.Available, Calendar.GetRewardState(1));
    }

    [AvaloniaFact]
    public void A_missed_day_comes_back_for_a_video_one_each_day_until_midnight()
    {
        Tap("calendar_month/confirm");
        BringBackMissedDay();
        Assert.Equal((CalendarRewardState.Available, false), (Calendar.GetRewardState(1), Calendar.adsAvailable));
        Assert.Equal(7, Assert.Single(Calendar.ClaimReward(1)!).amount);

        // Stops one second before midnight, when the day's video must still count as used, and
        // then steps exactly onto midnight, when a new one is allowed.
        _game.Clock.Advance(Calendar.timeToNextDay - TimeSpan.FromSeconds(1));
        Assert.False(Calendar.adsAvailable);
        _game.Clock.Advance(TimeSpan.FromSeconds(1));
        Assert.True(Calendar.adsAvailable);
    }

    [AvaloniaFact]
    public void Who_hears_the_screen_is_told_what_a_video_brings_back_when_a_missed_day_is_selected()
    {
        Tap("calendar_month/confirm");
        _game.RunFor(3);
        Tap("calendar/day_1");
        Assert.Equal("Watch a video: 7 diamonds", _game.Screen.Announced);
        // The announcement and the accessible name of the watch button have to agree, so a
        // listener recognises the button on reaching it.
        Assert.Equal(_game.Screen.Announced, AutomationProperties.GetName(_game.Host.Buttons.GetButtonById("calendar/watch")!.control));
    }

    [AvaloniaFact]
    public void Whoever_wants_no_video_for_a_missed_day_gets_back_to_the_calendar()
    {
        Tap("calendar_month/confirm");
        Tap("calendar/missed_days");
        Tap("calendar_missed/close");
        // Closing the question about missed days uncovers the calendar with today still selected,
        // and closing that one as well leaves no window behind.
        Assert.Equal(2, _game.Facade.GetCalendarWindowMediator().window.selectedDay);
        Tap("calendar/close");
        Assert.False(_game.Facade.GetCurrentClosableWindowStackProxy().HasSomeWindow);
    }

    [AvaloniaFact]
    public void A_video_that_ends_in_the_next_month_brings_its_gift_and_opens_no_day_of_that_month()
    {
        // Moves from 2 to 30 March and starts the video for day 20. The clock then jumps to 1
        // April while the video is running, so its end falls in a month where day 20 is still to
        // come. March's gift of 4 is paid directly, and April's day 20 has to stay pending.
        _game.Clock.Advance(TimeSpan.FromDays(28));
        Calendar.SetAvailable(20);
        _game.RunFor(1);
        _game.Clock.Advance(TimeSpan.FromDays(2));
        _game.RunFor(31);
        Tap("simulated_ad/finish");
        Assert.Equal((4, CalendarRewardState.Pending, 104), (Calendar.today.Month, Calendar.GetRewardState(20), Diamonds));
    }

    [AvaloniaFact]
    public void What_was_opened_and_not_taken_is_given_once_after_its_month()
    {
        Tap("calendar_month/confirm");
        _game.RunFor(1);
        Scratch();
        BringBackMissedDay();
        _game.Clock.Advance(TimeSpan.FromDays(30));
        // Day 2 was scratched free and day 1 brought back, but neither was collected, so 4 + 7 =
        // 11 diamonds are due. The first launch on 1 April pays and announces them; the second
        // uses the same data and must find 111 without a new announcement.
        foreach (var isFirst in new[] { true, false })
        {
            using var next = new TestGame(_game.Data);
            next.Step(TimeSpan.FromDays(30).TotalSeconds);
            next.LaunchBeside(_game).RunToLobby().RunFor(3);
            Assert.Equal((111, isFirst), (next.Facade.GetPlayerMonetaryDataProxy().totalDiamonds, next.Screen.Announced == "11 diamonds"));
        }
    }

    [AvaloniaFact]
    public void At_midnight_the_open_calendar_turns_to_the_next_day()
    {
        Tap("calendar_month/confirm");
        // Lands exactly on midnight; the open window has to select day 3 and cover its gift with a
        // fresh foil.
        _game.Clock.Advance(Calendar.timeToNextDay);
        _game.RunFor(2);
        Assert.Equal(3, _game.Facade.GetCalendarWindowMediator().window.selectedDay);
        Assert.Contains("Scratch here", _game.Screen.Texts);
    }

    /// <summary>
    /// Scratching starts on 2 March and the day changes before collecting, to 3 March or, after 30
    /// days, to 1 April. With 2 rows the foil is only partly gone at midnight and is finished
    /// afterwards. In each case the old gift of 4 is paid, and the new day's own gift stays
    /// available.
    /// </summary>
    [AvaloniaTheory]
    [InlineData(1, 3, 5)]
    [InlineData(30, 1, 5)]
    [InlineData(30, 1, 2)]
    public void A_gift_that_is_being_scratched_free_can_be_taken_after_midnight(int days, int nextDay, int rowsBefore)
    {
        Tap("calendar_month/confirm");
        _game.RunFor(1);
        Scratch(rowsBefore);
        _game.Clock.Advance(TimeSpan.FromDays(days - 1) + Calendar.timeToNextDay);
        _game.RunFor(2);
        if (rowsBefore < 5)
            Scratch();
        Tap("calendar/collect");
        _game.RunFor(3);
        Assert.Equal((104, nextDay), (Diamonds, Calendar.today.Day));
        Assert.Equal(CalendarRewardState.Available, Calendar.GetRewardState(nextDay));
    }

    /// <summary>
    /// The wait is the plain difference from today: 4 - 2 = 2 days and 23 - 2 = 21 days.
    /// </summary>
    [AvaloniaTheory]
    [InlineData(4, "2 days")]
    [InlineData(23, "21 days")]
    public void A_day_to_come_says_in_how_many_days(int day, string text)
    {
        Tap("calendar_month/confirm");
        Tap($"calendar/day_{day}");
        Assert.Contains(text, _game.Screen.Texts);
        Assert.Equal($"Time left: {text}", _game.Screen.Announced);
    }

    [AvaloniaTheory]
    [InlineData(2, "March 4")]
    [InlineData(3, "March 4")]
    [InlineData(4, "April 1")]
    public void A_day_without_a_gift_cannot_be_used_up_and_says_when_there_is_one(int today, string next)
    {
        _game.Clock.Advance(TimeSpan.FromDays(today - 2));
        // Only days 1 and 4 have gifts now. On the 2nd and 3rd the next one is 4 March; on the 4th
        // today's own gift no longer counts as next, so 1 April is named. Day 3 cannot be
        // confirmed or claimed, and even once it has passed, no video is offered for it.
        Calendar.SetConfig(new()
        {
            defaultMonth = new() { rewards = [.. new[] { 1, 4 }.Select(day => new CalendarConfig.DayReward { day = day, items = [new(PurchaseItemVO.Type.Keys, 1)] })] },
        });
        Tap("calendar_month/confirm");
        Tap("calendar/day_3");
        Assert.Contains($"The next gift comes on {next}.", _game.Screen.Texts);
        Assert.False(_game.Facade.GetCalendarWindowMediator().window.Confirm());
        Assert.Null(Calendar.ClaimReward(3));
        Assert.DoesNotContain("calendar/watch", _game.Host.Buttons.AllButtons.Keys);
    }

    [AvaloniaFact]
    public void A_new_month_closes_the_calendar_and_begins_with_all_its_gifts()
    {
        Tap("calendar_month/confirm");
        Calendar.ClaimReward(2);
        Tap("calendar/missed_days");
        // From 2 March, 31 days lead to 2 April, the same day number. The claim made in March must
        // not mark April's day 2 as taken, and both the calendar and the window on top of it have
        // to close.
        _game.Clock.Advance(TimeSpan.FromDays(31));
        _game.RunFor(3);
        Assert.False(_game.Facade.GetCurrentClosableWindowStackProxy().HasSomeWindow);
        Assert.Equal((CalendarRewardState.Available, true), (Calendar.GetRewardState(2), Calendar.needToShowPromo));
    }

    [AvaloniaFact]
    public void Months_in_which_the_clock_was_ahead_give_their_gifts_once()
    {
        // The offsets from 2 March give 2 April and 2 May, and then the same three dates again.
        // Claims have to be remembered for each month even when the clock goes back, otherwise the
        // second round would pay once more.
        int[] days = [0, 31, 61, 0, 31, 61];
        // Select is lazy, so the claims run one after another while Assert.Equal reads the
        // sequence. Reading it a second time would claim again and give other results.
        var taken = days.Select(day =>
        {
            _game.WallClock.Offset = TimeSpan.FromDays(day);
            // The game must take over the changed clock before the calendar compares months, or
            // the reset would still work with the former date.
            _game.Run(_game.Facade.GetStoredTimesProxy().FollowClock);
            Calendar.ResetMonthIfNeeded();
            return Calendar.ClaimReward(Calendar.today.Day) != null;
        });
        Assert.Equal([true, true, true, false, false, false], taken);
    }

    [AvaloniaTheory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_season_that_begins_while_the_calendar_is_closed_is_seen_at_once(bool isAnnounced)
    {
        if (isAnnounced)
            _game.Facade.GetCalendarPromoWindowMediator().Close();
        // The icon is remembered to show that the new season replaces it with another one, whether
        // or not the month's announcement was closed before. The calendar must not open by itself;
        // tapping the new icon leads to April.
        var before = _game.Facade.GetCalendarPromoIconMediator();
        _game.Clock.Advance(TimeSpan.FromDays(31));
        _game.Step();
        _game.RunFor(3);
        Assert.NotSame(before, _game.Facade.GetCalendarPromoIconMediator());
        Assert.False(_game.Facade.GetCurrentClosableWindowStackProxy().HasSomeWindow);
        Tap("calendar_icon/open");
        Assert.Contains("April", _game.Screen.Texts);
    }

    /// <summary>
    /// Wipes the foil in horizontal strokes 780 wide, centred on its middle. The five rows lie at
    /// -160, -80, 0, 80 and 160 from the middle; with rows = 2 only the upper part is wiped and the
    /// gift stays covered. Exactly one foil must be on the screen, since Single throws otherwise.
    /// </summary>
    private void Scratch(int rows = 5)
    {
        var foil = _game.Host.Canvas.GetVisualDescendants().OfType<ScratchSurface>().Single();
        for (var row = 0; row < rows; row++)
        {
            _game.Screen.Drag(foil, new Vector(780, 0), steps: 8, fromMiddle: new Vector(-390, (row * 80) - 160));
            _game.RunFor(0.05);
        }
        _game.RunFor(1);
    }

    /// <summary>
    /// Needs the open calendar and a missed day. It leaves that day available but not collected, so
    /// the caller decides whether the gift is claimed or left lying.
    /// </summary>
    private void BringBackMissedDay()
    {
        Tap("calendar/missed_days");
        Tap("calendar_missed/confirm");
        Tap("calendar/watch");
        _game.RunFor(31);
        Tap("simulated_ad/finish");
    }

    /// <summary>
    /// The second after the tap lets a window open or close before the next button is looked up.
    /// </summary>
    private void Tap(string button)
    {
        _game.Screen.Tap(button);
        _game.RunFor(1);
    }
}
