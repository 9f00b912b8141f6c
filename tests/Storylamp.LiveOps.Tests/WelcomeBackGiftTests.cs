/*
 * Checks the gift for players who come back after an absence: which tier they get, that they get
 * it once, and when they are reminded of it. Most tests play one session with a plan of tiers,
 * then start another game over the same saved data with its clock moved on, and look at diamonds
 * and at the greeting "There you are!". Start launches with a given plan and waits for the lobby,
 * so a clock offset that stands for the absence must be set before it. The plan is saved as dated
 * tiers, which is why the session before the absence decides what it is worth.
 */
using Avalonia.Headless.XUnit;
using Storylamp.Engine.Records;
using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Events;
using Storylamp.Game.Lobby;
using Storylamp.Game.Platform;
using Storylamp.Game.Server;
using Item = Storylamp.Game.Economy.PurchaseItemVO.Type;

namespace Storylamp.Game.Tests.LiveOps;

public sealed class WelcomeBackGiftTests
{
    /// <summary>
    /// The longest tier that fits the absence counts: 4 days reach the one of 3 and bring 10
    /// diamonds, 30 days reach the one of 7 and bring 70, and 0.9 days reach none.
    /// </summary>
    private const string Tiers =
        """[{ "days": 1, "keys": 1 }, { "days": 3, "diamonds": 10, "keys": 1, "choiceTickets": 1, "outfitTickets": 1 }, { "days": 7, "diamonds": 70 }]""";

    [AvaloniaTheory]
    [InlineData(0.9, 0)]
    [InlineData(4, 10)]
    [InlineData(30, 70)]
    public void Who_comes_back_gets_the_gift_of_their_absence_once(double days, int diamonds)
    {
        using var first = Start(new TestGame(), Tiers);
        // Both starts lie at the same distance from the first session and share its saves. The
        // second therefore finds the gift already given: the same diamonds and no greeting.
        for (var start = 1; start <= 2; start++)
        {
            using var next = new TestGame(first.Data);
            next.Host.Clock.Offset = TimeSpan.FromDays(days);
            // The operators' plan of today counts for the next absence only.
            Start(next, """[{ "days": 0.1, "diamonds": 1000 }]""");
            Assert.Equal(100 + diamonds, next.Facade.GetPlayerMonetaryDataProxy().totalDiamonds);
            Assert.Equal(start == 1 && diamonds > 0, next.Screen.Texts.Contains("There you are!"));
        }
    }

    [AvaloniaFact]
    public void A_clock_that_goes_to_and_fro_does_not_bring_the_gift_of_an_absence_again()
    {
        using var first = Start(new TestGame(), Tiers);
        // An absence counts from the latest time seen so far. Day 8 brings 70; day 8.01 is only a
        // hundredth later and brings nothing; day 12 is almost four days after that and brings 10;
        // day 20 is eight days after day 12 and brings 70. The steps back between them change
        // nothing.
        foreach (var (days, diamonds) in new[] { (8, 170), (0, 170), (8.01, 170), (0.01, 170), (12, 180), (0.02, 180), (20, 250) })
        {
            using var next = new TestGame(first.Data);
            next.Host.Clock.Offset = TimeSpan.FromDays(days);
            Start(next, Tiers);
            // The days stand on both sides only so that a failure names the step.
            Assert.Equal((days, diamonds), (days, next.Diamonds()));
        }
    }

    [AvaloniaFact]
    public void The_counters_tell_of_the_gift_when_it_is_collected()
    {
        using var first = Start(new TestGame(), Tiers);
        using var next = new TestGame(first.Data);
        next.Host.Clock.Offset = TimeSpan.FromDays(8);
        Start(next, Tiers);
        Assert.Contains("+70", next.Screen.Texts);
        // The last text on the screen is the diamond counter. It still shows 100 until the gift is
        // collected, although the proxy counts the new diamonds as soon as the window is there.
        Assert.Equal("100", next.Screen.Texts.Last());
        next.Screen.Tap("welcome_back/collect");
        next.RunFor(1.5);
        Assert.Equal("170", next.Screen.Texts.Last());
        next.RunFor(2);
        Assert.False(next.Facade.GetCurrentClosableWindowStackProxy().HasSomeWindow);
    }

    [AvaloniaTheory]
    [InlineData(0.1, 0)]
    [InlineData(4, 10)]
    public void Who_played_while_the_server_was_a_year_behind_was_not_away_for_that_year(double days, int diamonds)
    {
        using var first = new TestGame();
        // Has to listen before the launch, because the event comes during it. Each time the server
        // time is set, it is moved back a year, so the saves of this session carry dates a year
        // too early. The next session has the right time and must count only the given days.
        new NotificationObserver(first.Facade, TimeServerProxy.TimeServerInitializedEvent).onNotificationReceived += _ =>
            first.Facade.GetTimeServerProxy().SetStartupTime(first.Clock.GetUtcNow().UtcDateTime.AddYears(-1));
        Start(first, Tiers);
        using var next = new TestGame(first.Data);
        next.Host.Clock.Offset = TimeSpan.FromDays(days);
        Start(next, Tiers);
        Assert.Equal(100 + diamonds, next.Facade.GetPlayerMonetaryDataProxy().totalDiamonds);
    }

    [AvaloniaFact]
    public void Who_follows_a_reminder_to_the_open_game_gets_its_gift_once()
    {
        using var game = Start(new TestGame(), Tiers);
        game.Host.Clock.Offset = TimeSpan.FromDays(4);
        game.RunFor(1);
        // Two clicks for one absence: the second must not pay again, so 100 diamonds become 110
        // and not 120.
        foreach (var id in (int[])[4, 5])
            game.Facade.SendNotification(NotificationAnswers.NotificationClick, new QeltNotification(id, "", "", "", QeltNotificationTrigger.TriggerWithTimeInterval(0, game.Clock)));
        game.RunFor(2);
        Assert.Contains("There you are!", game.Screen.Texts);
        // The announcement names the whole gift in the order in which it is shown, diamonds last,
        // with the singular for one key.
        Assert.StartsWith("There you are!\n", game.Screen.Announced);
        Assert.EndsWith(", 1 key, 10 diamonds", game.Screen.Announced);
        Assert.Equal(110, game.Facade.GetPlayerMonetaryDataProxy().totalDiamonds);
    }

    [AvaloniaFact]
    public void Who_plays_every_day_in_a_game_that_stays_open_is_never_reminded()
    {
        using var game = Start(new TestGame(), Tiers);
        game.Listen(NotificationAnswers.NotificationReceive);
        // Five steps of 0.9 days add up to 4.5, but a press in between starts the absence anew, so
        // even the tier of one day is never reached.
        for (var day = 0; day < 5; day++)
        {
            game.Host.Clock.Offset += TimeSpan.FromDays(0.9);
            game.RunFor(1);
            game.Screen.Tap("navigation/settings");
            game.RunFor(1);
        }
        Assert.Empty(game.Heard);
        Assert.Equal(100, game.Facade.GetPlayerMonetaryDataProxy().totalDiamonds);
        game.Host.Clock.Offset += TimeSpan.FromDays(4);
        game.RunFor(1);
        // Four days without a press pass the tiers of 1 and 3 days but not that of 7, hence two
        // reminders.
        Assert.Equal(2, game.Heard.Count);
        game.Screen.Tap("navigation/books");
        game.RunFor(2);
        Assert.Contains("There you are!", game.Screen.Texts);
    }

    [AvaloniaFact]
    public void The_game_as_it_ships_has_a_gift_for_who_closed_it_in_the_first_chapter_and_was_away_for_a_week()
    {
        var settings = WholeGame.ShippedSettings.Replace("\"soft_start\"", "\"unused\"", StringComparison.Ordinal);
        using var first = new TestGame().LaunchIntoFirstChapter(settings);
        using var next = new TestGame(first.Data);
        // Eight days are past a week. The first session saw only the chapter, so the absence must
        // also be counted for a player who never came to the lobby.
        next.Host.Clock.Offset = TimeSpan.FromDays(8);
        next.LaunchAgain(settings: settings).RunToLobby();
        next.RunFor(1);
        Assert.Contains("There you are!", next.Screen.Texts);
    }

    [AvaloniaTheory]
    [InlineData(1.5, 0)]
    [InlineData(3, 10)]
    public void Who_reads_on_at_each_start_and_never_sees_the_lobby_is_not_away_meanwhile(double firstPause, int diamonds)
    {
        using var first = new TestGame().StartEvening();
        first.DoStepsTo(SoftStart.AfterBook);
        var time = TimeSpan.Zero;
        // With 1.5 days first the starts span 9 days in all, yet no single pause is long enough
        // for a gift in the shipped plan. With 3 days first, that pause earns 10 diamonds, which
        // wait through the later starts until the lobby is seen.
        foreach (var days in (double[])[firstPause, 1.5, 1.5, 1.5, 1.5, 1.5])
        {
            using var next = new TestGame(first.Data);
            next.Host.Clock.Offset = time += TimeSpan.FromDays(days);
            next.StartEvening();
            Assert.Equal(["LoadFirstChosenLandingBookCommand"], next.Heard);
        }
        using var last = new TestGame(first.Data);
        // The same time as the last start above, so this session adds no absence of its own.
        last.Host.Clock.Offset = time;
        last.LaunchAgain(settings: WholeGame.ShippedSettings.Replace("\"soft_start\"", "\"unused\"", StringComparison.Ordinal)).RunToLobby();
        last.RunFor(1);
        Assert.Equal(diamonds > 0, last.Screen.Texts.Contains("There you are!"));
        Assert.Equal(100 + diamonds, last.Diamonds());
    }

    [AvaloniaTheory]
    [InlineData(LobbySourceProxy.Source.SoftStart, true)]
    [InlineData(LobbySourceProxy.Source.Startup, true)]
    [InlineData(null, true)]
    [InlineData(LobbySourceProxy.Source.Book, false)]
    public void Who_comes_from_a_chapter_was_not_away(LobbySourceProxy.Source? source, bool getsGift)
    {
        using var game = Start(new TestGame(), Tiers);
        // Puts the first tier far into the past, so that a gift is due at once and only the source
        // of the lobby decides whether it is shown. No source at all counts like a launch.
        game.Facade.GetWelcomeBackGiftProxy().proxyData.scheduledTiersDateTicks![0] = 1;
        game.Facade.GetLobbySourceProxy().currentSource = source;
        game.Facade.SendNotification(LobbyShownAfterLaunchOrChapterCommand.Name);
        game.RunFor(1);
        Assert.Equal(getsGift, game.Screen.Texts.Contains("There you are!"));
    }

    [Fact]
    public void A_gift_shows_tickets_first_and_diamonds_last() => Assert.Equal(
        [Item.OutfitTickets, Item.HaircutTickets, Item.ChoiceTickets, Item.Keys, Item.Diamonds],
        new WelcomeBackGiftProxy.Tier { diamonds = 1, keys = 1, choiceTickets = 1, haircutTickets = 1, outfitTickets = 1 }
            .GetRewards().Select(reward => reward.type));

    [AvaloniaFact]
    public void Nobody_is_reminded_by_night()
    {
        using var game = Start(new TestGame(), Tiers);
        var dates = game.Facade.GetWelcomeBackGiftProxy().proxyData.scheduledTiersDateTicks!;
        // It is ten in the morning.
        Assert.Equal(new DateTime(2026, 3, 3, 12, 0, 0), new DateTime(dates[0]));
    }

    /// <summary>
    /// In turn: no tiers, a tier that is null, an absence of zero days, tiers that do not ascend,
    /// and a tier without any reward.
    /// </summary>
    [Theory]
    [InlineData("[]")]
    [InlineData("[null]")]
    [InlineData("""[{ "days": 0, "keys": 1 }]""")]
    [InlineData("""[{ "days": 2, "keys": 1 }, { "days": 1, "keys": 1 }]""")]
    [InlineData("""[{ "days": 1 }]""")]
    public void A_plan_with_a_slip_is_refused(string tiers) =>
        Assert.False(new RecordCheck(_ => { }).Check($$"""{ "tiers": {{tiers}} }""".FromJson<WelcomeBackGiftProxy.Config>()));

    /// <summary>
    /// Returns the game it was given so that callers can start and own it in one expression. The
    /// extra second gives the greeting time to open.
    /// </summary>
    private static TestGame Start(TestGame game, string tiers)
    {
        game.LaunchAgain(settings: $$"""{ "remoteConfig": { "welcome_back_gift": { "tiers": {{tiers}} } } }""").RunToLobby();
        game.RunFor(1);
        return game;
    }
}
