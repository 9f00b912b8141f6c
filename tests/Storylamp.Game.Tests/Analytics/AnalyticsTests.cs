/*
 * Checks what reaches the analysts when the game sends its notifications. Report on the test game
 * sends one and returns the resulting events as text, one line for each, while Host.Events.Recent
 * gives the parameters with their types. Failures while an event is logged are caught and written
 * to the log, so many tests look at the log as well as at the events. One test reads the source
 * code through EventSources instead, to compare the names of parameters with the standard ones.
 */
using Avalonia.Headless.XUnit;
using Storylamp.Game.Analytics;
using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Events;
using Storylamp.Game.Platform;
using Storylamp.Game.Story;
using Storylamp.Game.Sync;

namespace Storylamp.Game.Tests.Analytics;

public sealed class AnalyticsTests : IDisposable
{
    private readonly TestGame _game = new TestGame().WithEconomy().WithAnalytics();

    /// <summary>
    /// Each row has the notification, its body, its type and the text expected from Report. An
    /// empty text means that nothing may be reported: 5 chapters are a milestone and give two
    /// events, 6 are none. Some rows hold defaults, such as a missing answer that counts as
    /// "stories".
    /// </summary>
    public static TheoryData<string, object?, string?, string> Events => new()
    {
        { WriteCompletedChapterProgressCommand.ChaptersPlayedChanged, 5, null, "chapter_finished_5\nchapter_finished_5" },
        { WriteCompletedChapterProgressCommand.ChaptersPlayedChanged, 6, null, "" },
        { DisplayChoicesCommand.AnalyticsStoryChoiceDisplay, new InkChoiceVO[] { new() { id = "a" } }, null, "" },
        { SoftStartEvents.GenreOrStories, true, null, "Softstart_genre_or_stories, answer: stories" },
        { SoftStartEvents.GenreOrStories, false, null, "Softstart_genre_or_stories, answer: genre" },
        { SoftStartEvents.GenreOrStories, null, null, "Softstart_genre_or_stories, answer: stories" },
        { "BinderChanged", null, null, "binder_changed, old: unknown, new: unknown" },
        { "TicketsSpent", new TicketsSpentVO { amount = 7, sources = [.. "abcdefg".Select(key => $"{key}")] }, null, "tickets_spent, amount: 7, type: OutfitTicket" },
        { "WheelOfFortuneSpinEvent", (-1, new PurchaseItemVO(PurchaseItemVO.Type.Keys, 5)), null, "wheel_spin, type: free, diamond_reward: 0, keys_reward: 5" },
        { "AnalyticsSaleBuy", 0f, null, "nes_price_buy, paygroup: 0, payment_group_before_transaction: 0, type: free, cost: free" },
        { "AnalyticsSaleBuy", 4.99f, null, "nes_price_buy, paygroup: 0, payment_group_before_transaction: 0, type: pay, cost: 4.99" },
        { "AnalyticsTicketGained", 3, "ChoiceTicket", "nes_coupon_gained, type: ChoiceTicket, count: 3" },
        { "ShowLongTermOfferInfo", null, "elsewhere", "" },
        { "AnalyticsFestivalDiscountBought", new NovelConfig { bookId = "ml1", releaseDateUtc = "28.02.2026 22:00:00" }, null, "Festival_discount_buy, novel_name: ml1, day: 1" },
        { "AnalyticsImpressionEvent", new AdInfo { adNetwork = "net", adUnit = "video", instanceName = "unit", revenue = 0.5, country = "DE" }, null, """
            ad_impression, ad_platform: ironSource, ad_source: net, ad_unit_name: unit, ad_format: video, currency: USD, value: 0.5, country: DE
            revenue_gained, value: 0.5, currency: USD
            ad_impression_monetization, ad_platform: ironSource, ad_source: net, ad_unit_name: unit, ad_format: video, currency: USD, value: 0.5
            """ },
    };

    public void Dispose() => _game.Dispose();

    /// <summary>
    /// The rows hold objects that xUnit cannot serialize, so they are listed when the test runs and
    /// not at discovery.
    /// </summary>
    [Theory]
    [MemberData(nameof(Events), DisableDiscoveryEnumeration = true)]
    public void What_happens_is_reported_in_the_words_of_the_analysts(string notification, object? body, string? type, string events)
    {
        // The line breaks in the raw string are those of the source file, which may differ from
        // the ones that Report puts in.
        Assert.Equal(events, _game.Report(notification, body, type), ignoreLineEndingDifferences: true);
        // Without this, a row that expects no event would also pass when its handler had thrown.
        Assert.Empty(_game.Log);
    }

    [Fact]
    public void Only_long_numbers_and_doubles_are_numbers_and_long_texts_are_cut()
    {
        // The limit lies between these two: 99 letters stay whole, while 100 are cut to 96 and
        // three dots, which makes 99 again.
        var (whole, tooLong) = (new string('a', 99), new string('a', 100));
        _game.Facade.GetAnalyticsMediator().LogDirectEvent(
            "all", ("int", 5), ("long", 5L), ("double", 0.5), ("float", 0.5f), ("bool", true), ("enum", EventTicketType.ChoiceTicket),
            ("null", null), ("whole", whole), ("cut", tooLong), ("secret", """{"purchaseToken":"abc"}"""));
        // The type matters here: the int becomes the text "5" while the long stays a number, and
        // the float becomes a text while the double does not. The token of a purchase is masked.
        Assert.Equal(
            ["5", 5L, 0.5, "0.5", "True", "ChoiceTicket", null, whole, whole[..96] + "...", """{"purchaseToken":"***"}"""],
            _game.Host.Events.Recent.Single().parameters.Values);
        Assert.Single(_game.Log, "Warning [Develop] Too long analytics value was cropped");
    }

    /// <summary>
    /// Two limits meet here. Of seven short names five are listed. Of names with 36 letters two
    /// take 73 characters with the slash, but three would take 110, more than a value may have.
    /// </summary>
    [Theory]
    [InlineData(1, 7, 5)]
    [InlineData(36, 7, 2)]
    public void A_spend_names_as_many_of_its_gains_as_fit_whole(int length, int gains, int named)
    {
        var keys = Enumerable.Range(0, gains).Select(i => new string((char)('a' + i), length)).ToList();
        _game.Report("AnalyticsSpentDiamondsOnOutfit", new AnalyticsDiamondsSpentVO { sources = keys });
        Assert.Equal(string.Join('/', keys.Take(named)), _game.Host.Events.Recent.Single().parameters["transaction_keys"]);
        // An empty log shows that the list was kept short by leaving out names, not by cropping
        // the finished text.
        Assert.Empty(_game.Log);
    }

    [Fact]
    public void A_failure_costs_its_own_event_and_no_other()
    {
        // The handler needs a text, so the number makes it fail. The same notification with a
        // proper body must still be reported afterwards.
        Assert.Equal("", _game.Report("OnAchievementCompleted", 5));
        Assert.Contains(_game.Log, line => line.StartsWith("Error [Ovrix] Troubles logging an event: OnAchievementCompleted : "));
        Assert.Equal("achievement_complete, id: reader", _game.Report("OnAchievementCompleted", "reader"));
    }

    [AvaloniaFact]
    public void No_event_gives_its_own_parameter_the_name_of_a_standard_one()
    {
        using var game = new TestGame().StartInLobby();
        // Shows that the probe does find standard names. Were its list empty, no clash could be
        // found below and the test would pass for nothing.
        Assert.Contains("diamonds", NamesWith(TypicalParameters.None));

        // What a milestone counts is known only when it is reached; its own test sees to that.
        var parameters = EventSources.FindParameters().Where(parameter => !parameter.Line.Contains("milestone.type")).ToList();
        // Which standard parameters go along depends on the flags of the event, so each
        // combination in use is probed once.
        var standard = parameters.Select(parameter => parameter.Typical).Distinct().ToDictionary(typical => typical, NamesWith);
        // A name that is not constant is null and is found by the first query only, as no standard
        // parameter is called null.
        Rules.Hold([
            .. parameters.Where(parameter => parameter.Name == null)
                .Select(parameter => $"A parameter needs a constant as its name, so that it can be compared with the standard ones: {parameter.Line}"),
            .. parameters.Where(parameter => standard[parameter.Typical].Contains(parameter.Name))
                .Select(parameter => $"\"{parameter.Name}\" is a standard parameter; this one needs another name: {parameter.Line}"),
        ]);

        // Logs an event without parameters of its own, so the keys it ends up with are the
        // standard ones. Last picks it out from whatever the game has reported before.
        string[] NamesWith(TypicalParameters parameters)
        {
            game.Facade.GetAnalyticsMediator().LogEventWithMainParameters("probe", parameters);
            return [.. game.Host.Events.Recent.Last().parameters.Keys];
        }
    }

    [Fact]
    public void Device_and_player_have_no_name_until_the_player_has_agreed()
    {
        var id = new DeviceIdStorage(_game.Host.Preferences).GetDeviceId();
        _game.Facade.GetGameStateMetadataProxy().proxyData.userId = "ada";
        Assert.Equal(("", ""), (FindDevice(), _game.Facade.GetAnalyticsMediator().userId));
        // Agreeing without advertising is enough for both names to appear.
        SimulatedPlatform.Create(_game.Host).DataProtection.OnAgreementAccepted(withAdvertising: false);
        Assert.Equal((id, "ada"), (FindDevice(), _game.Facade.GetAnalyticsMediator().userId));

        object? FindDevice()
        {
            _game.Report(GDPRDataText.AnalyticsGDPRShowData);
            // Single also holds at the second call, so Report must not leave the event of the
            // first one in the list.
            return _game.Host.Events.Recent.Single().parameters["device_id"];
        }
    }

    /// <summary>
    /// A milestone counts when the total before lies below it and the total after reaches it: 49 to
    /// 50 tells of 50, but 50 to 60 does not tell of it again. Each one appears twice, once for the
    /// analysts and once for the advertisers.
    /// </summary>
    [Theory]
    [InlineData(40, 80, "50 50 75 75")]
    [InlineData(49, 50, "50 50")]
    [InlineData(50, 60, "")]
    public void Milestones_are_told_to_analysts_and_advertisers_when_they_are_passed(int before, int after, string reached)
    {
        // An empty text gives no entries, so the expected report is empty too.
        var expected = reached.Split(' ', StringSplitOptions.RemoveEmptyEntries)
            .Select(total => $"total_diamonds_spent_milestone{total}, Diamonds: {total}");
        Assert.Equal(string.Join('\n', expected), _game.Report(
            PlayerPlaythroughProgressProxy.DiamondsSpentChanged,
            new DiamondsSpentChangedVO { diamondsSpentBefore = before, diamondsSpentAfter = after }));
        Assert.Empty(_game.Log);
    }

    [Fact]
    public void A_milestone_that_fails_does_not_stop_what_reached_it()
    {
        // Stands in the way of the milestone by throwing when it is announced. The exception must
        // end in the log, for if it came out of SendNotification, this test would fail there.
        using var advertisers = new NotificationObserver(_game.Facade, MilestonesAnalyticsMediator.SendMilestoneAnalyticsEvent);
        advertisers.onNotificationReceived += _ => throw new InvalidOperationException();
        _game.Facade.SendNotification(WriteCompletedChapterProgressCommand.ChaptersPlayedChanged, 1);
        Assert.Contains(_game.Log, line => line.StartsWith("Error [Ovrix] Exception in milestone analytics:"));
    }
}
