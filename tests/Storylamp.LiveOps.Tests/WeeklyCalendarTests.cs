/*
 * Drives the weekly calendar in a headless game, from the first gift to the exclusive seventh, and
 * checks what the player then owns and which windows open. Begin launches with the shared settings
 * and can load the promised book; it has to come before Own and TakeSeventh, which write into the
 * state it leaves. Tap presses buttons of _game only, so tests that start a second game over the
 * same saved data press that one's buttons themselves. Later days come from moving the clock,
 * within a game or before the next launch.
 */
using Avalonia.Automation.Peers;
using Avalonia.Headless.XUnit;
using Storylamp.Engine.Records;
using Storylamp.Game.Analytics;
using Storylamp.Game.Content;
using Storylamp.Game.LiveOps.Events;
using Storylamp.Game.Lobby;
using Storylamp.Game.Story;
using Storylamp.Game.Ui;
using static Storylamp.Game.LiveOps.Events.WeeklyCalendarProxy;

namespace Storylamp.Game.Tests.LiveOps;

public sealed class WeeklyCalendarTests : IDisposable
{
    /// <summary>
    /// Six plain gifts and, after them, the book gem1 as the seventh. The tests count on these
    /// numbers: the first gift raises the keys to 3, and the second turns 100 diamonds into 105.
    /// </summary>
    private const string Settings = """
        { "remoteConfig": { "weekly_calendar": {
            "gifts": [{ "type": 0, "amount": 1 }, { "type": 1, "amount": 5 }, { "type": 2, "amount": 1 },
                      { "type": 3, "amount": 1 }, { "type": 4, "amount": 1 }, { "type": 1, "amount": 9 }],
            "exclusive": "gem1", "rewardForUnsupportedLocales": 30 } } }
        """;

    /// <summary>
    /// xUnit builds a new instance of the class for each test case, so none sees the saves or the
    /// clock of another.
    /// </summary>
    private readonly TestGame _game = new();

    private WeeklyCalendarProxy Week => _game.Facade.GetWeeklyCalendarProxy();

    private int Diamonds => _game.Facade.GetPlayerMonetaryDataProxy().totalDiamonds;

    public void Dispose() => _game.Dispose();

    [AvaloniaFact]
    public void A_new_player_takes_a_gift_each_day_and_the_next_comes_at_midnight()
    {
        Begin();
        _game.Screen.Tap("weekly_calendar/receive");
        _game.RunFor(5);
        Assert.Single(SpokenParts.InFront(_game.Host.Canvas), part => ControlAutomationPeer.CreatePeerForElement(part).GetName() == "It's yours");
        Assert.Equal((3, 1, false), (_game.Facade.GetPlayerMonetaryDataProxy().keys, Week.receivedGiftsCounter, Week.hasAvailableGift));
        // A second call on the same day changes nothing, as the unchanged counter shows.
        Week.ReceiveCurrentGift();
        Assert.Equal(1, Week.receivedGiftsCounter);

        // The game starts at ten in the morning, so fourteen hours lead just past midnight. That
        // is less than a day after the first gift: the date decides, not 24 hours.
        _game.Clock.Advance(TimeSpan.FromHours(14));
        _game.RunFor(2);
        _game.Screen.Tap("weekly_calendar/receive");
        Assert.Equal((105, 2), (Diamonds, Week.receivedGiftsCounter));
    }

    [AvaloniaFact]
    public void Whoever_closes_the_game_in_the_first_chapter_gets_the_week_with_their_first_lobby_and_no_other_one()
    {
        _game.LaunchIntoFirstChapter(Settings);
        // The second game reads what the first has saved. The first one never came to a lobby, so
        // the week begins here.
        using var next = new TestGame(_game.Data).LaunchAgain(settings: Settings).RunToLobby();
        var week = next.Facade.GetWeeklyCalendarProxy();
        next.Screen.Tap("weekly_calendar/receive");
        Assert.Equal((true, 1), (week.isActive, week.receivedGiftsCounter));
        Assert.False(week.TryToActivateOnce());
    }

    [AvaloniaFact]
    public void The_week_does_not_open_by_itself_when_the_gift_of_the_day_is_taken()
    {
        Begin();
        Tap("weekly_calendar/receive", "weekly_calendar/ok");
        _game.Step(TimeSpan.FromDays(1).TotalSeconds);
        _game.RunFor(2);
        Week.ReceiveCurrentGift();
        _game.RunFor(5);

        using var next = new TestGame(_game.Data);
        // Set before the launch, so that the game starts on the day whose gift was already taken
        // above. Hence the counter stays at 2 and no window opens.
        next.Host.Clock.Offset = TimeSpan.FromDays(1);
        next.LaunchAgain(settings: Settings).RunToLobby();
        next.RunFor(5);
        Assert.Equal((2, false), (next.Facade.GetWeeklyCalendarProxy().receivedGiftsCounter, next.Facade.GetCurrentClosableWindowStackProxy().HasSomeWindow));
    }

    /// <summary>
    /// Counted from 100 diamonds: a book that is not loaded pays the 30 of the settings, an owned
    /// one pays its price of 40, and one that can be given pays nothing because the player gets the
    /// book itself.
    /// </summary>
    [AvaloniaTheory]
    [InlineData(false, false, 130)]
    [InlineData(true, true, 140)]
    [InlineData(true, false, 100)]
    public void The_seventh_gift_is_a_book_or_diamonds_for_whom_it_is_none(bool exists, bool isOwned, int diamonds)
    {
        Begin(exists);
        if (isOwned)
            Own();
        TakeSeventh();
        Assert.Equal((diamonds, false), (Diamonds, Week.isActive));
        Assert.Equal(exists, Week.GetExclusiveState() == ExclusiveState.Received);
    }

    [AvaloniaFact]
    public void A_book_that_needs_a_newer_game_stays_a_gift()
    {
        Begin(exists: true);
        // Needs the book that Begin has loaded, or there would be no manifest to change. The
        // version is far above the game's own, so the seventh gift is neither handed over nor
        // turned into diamonds, and the week stays active.
        Week.exclusiveBookDataVoOrNull!.chapterManifest!.requiredAppVersion = Game.Core.Version.FromString("99.0.0")!.Value;
        TakeSeventh();
        Assert.Equal((true, 100), (Week.isActive, Diamonds));
    }

    [AvaloniaFact]
    public void With_the_settings_of_the_game_the_week_greets_a_new_player_and_later_the_month()
    {
        var withoutSoftStart = WholeGame.ShippedSettings.Replace("\"soft_start\"", "\"unused\"", StringComparison.Ordinal);
        _game.LaunchAgain(settings: withoutSoftStart).RunToLobby();
        Tap("weekly_calendar/receive", "weekly_calendar/ok");
        // The first pass checks that the closed week left nothing open, the second that one return
        // from a chapter opens nothing either. Only after the second return is the month there to
        // be confirmed.
        for (var chapter = 0; chapter < 2; chapter++)
        {
            Assert.False(_game.Facade.GetCurrentClosableWindowStackProxy().HasSomeWindow);
            _game.Facade.GetLobbySourceProxy().currentSource = LobbySourceProxy.Source.Book;
            _game.Facade.SendNotification(LobbyShownAfterLaunchOrChapterCommand.Name);
            _game.RunFor(2);
        }
        Tap("calendar_month/confirm", "calendar/close", "calendar_icon/open");
    }

    [AvaloniaFact]
    public void Its_icon_lies_over_a_lobby_that_has_come_under_a_message()
    {
        _game.LaunchAgain(settings: Settings).RunToLobby();
        Tap("weekly_calendar/receive", "weekly_calendar/ok");
        _game.SignIn("ada", "lamplight");
        _game.RunFor(5);
        _game.OpenSaveProgress();
        Tap("settings/saveProgressPage/logOut", "question/positive");
        _game.RunFor(5);
        Tap("message/close", "weekly_calendar_icon/open", "weekly_calendar/ok");
    }

    [AvaloniaFact]
    public void Who_gets_the_diamonds_of_a_subscriber_each_day_still_gets_the_week()
    {
        // Replace leaves the text as it is when it finds no match, so this pattern must keep the
        // exact spacing of Settings.
        var settings = Settings.Replace("{ \"remoteConfig\": {", "{ \"remoteConfig\": { \"calm_lobby\": true,", StringComparison.Ordinal);
        _game.LaunchAgain(settings: settings).RunToLobby();
        Tap("weekly_calendar/receive", "weekly_calendar/ok");
        _game.Facade.GetPremiumSubscriptionProxy().BuySubscription(OfferWindow.SubscriptionOfferPopup);
        _game.RunFor(1);
        Tap("simulated_store/buy");

        using var next = new TestGame(_game.Data);
        next.Host.Clock.Offset = TimeSpan.FromDays(1);
        next.LaunchAgain(settings: settings).RunToLobby();
        // The daily diamonds come first and the week only after they are collected; the pauses let
        // each window arrive.
        next.RunFor(5);
        next.Screen.Tap("daily_diamonds/collect");
        next.RunFor(5);
        next.Screen.Tap("weekly_calendar/receive");
    }

    [AvaloniaTheory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_book_that_the_week_promises_is_not_sold_after_a_chapter(bool isPromised)
    {
        Begin();
        // Changes the promise in the running week. Only the book named here is held back, so with
        // gem1 promised the same ml9 is offered after the chapter.
        Week.proxyData.config.exclusive = isPromised ? "ml9" : "gem1";
        var exclusive = TestBooks.Book("ml9");
        (exclusive.isExclusiveCollectionBook, exclusive.diamondsPrice) = (true, 40);
        TestBooks.Load(_game, TestBooks.List(TestBooks.Book("ml1"), exclusive));
        var chapter = new ChapterManifest { bookId = "ml", bookInSeries = 1, chapterNumber = 6 };
        Assert.Equal(!isPromised, _game.Facade.GetLoadedLobbyBooksProxy().TryGetExclusivePopupAfterChapter(chapter, out _));
    }

    [Fact]
    public void A_week_with_faults_does_not_begin_and_each_is_told()
    {
        var slips = new List<string>();
        Assert.False(new RecordCheck(slips.Add).Check(new Config { gifts = [new() { amount = 1 }, new()] }));
        // The check goes on after a slip and reports them one by one, so a single record yields
        // four.
        Assert.Equal(4, slips.Count);
    }

    /// <summary>
    /// The five seconds after each press let windows close and open, so the next button is there to
    /// be pressed.
    /// </summary>
    private void Tap(params string[] buttons)
    {
        foreach (var button in buttons)
        {
            _game.Screen.Tap(button);
            _game.RunFor(5);
        }
    }

    private void Begin(bool exists = false)
    {
        _game.LaunchAgain(settings: Settings).RunToLobby();
        if (!exists)
            return;
        var gem = TestBooks.Book("gem1");
        (gem.isExclusiveCollectionBook, gem.diamondsPrice) = (true, 40);
        TestBooks.Load(_game, TestBooks.List(gem));
        // The book was loaded after the lobby had come, so the week has to look for its exclusive
        // once more.
        Week.Initialize();
    }

    private void Own()
    {
        // The book is chosen first, since AddBoughtChapters names none. One bought chapter is
        // enough for the week to count the book as owned.
        var premium = _game.Facade.GetPremiumContentSaveDataProxy();
        premium.InitializeForBook("gem1");
        premium.AddBoughtChapters(1);
    }

    /// <summary>
    /// Skips six days by writing the counter. It works only while the gift of the day is still
    /// untaken, as Begin leaves it; otherwise ReceiveCurrentGift would do nothing.
    /// </summary>
    private void TakeSeventh()
    {
        Week.proxyData.receivedGiftsCounter = 6;
        Week.ReceiveCurrentGift();
    }
}
