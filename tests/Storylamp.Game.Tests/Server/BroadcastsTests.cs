/*
 * Checks how BroadcastsProxy loads the operator's broadcasts and messages, filters them by kind
 * and time, and remembers what was consumed. The game talks to a test server fed with Settings,
 * where faults can be added to make single methods fail. Each test loads first and then reads the
 * lists through Calendars or Messages. Creating a second proxy on the same facade shows what was
 * stored outside the first one.
 */
using Storylamp.Backend.Settings;
using Storylamp.Game.Operator;
using Storylamp.Game.Sync;

namespace Storylamp.Game.Tests.Server;

public sealed class BroadcastsTests : IDisposable
{
    /// <summary>
    /// Entries are there to be left out as well as found: "Calendar" differs in case from the kind
    /// asked for, "over" ended yesterday, and "not yet" begins tomorrow. Dates such as today+1d are
    /// relative to the day of the server's clock.
    /// </summary>
    private const string Settings = """
        {
          "broadcasts": [
            { "type": "calendar", "id": "spring", "from": "2026-03-01", "to": "today+1d", "payload": { "days": [1, 2] } },
            { "type": "calendar", "id": "summer" },
            { "type": "Calendar", "id": "another kind" },
            { "type": "calendar", "id": "over", "to": "today-1d" },
          ],
          "messages": [
            { "type": "personalized_message", "id": "hello" },
            { "type": "lucky_offer", "id": "luck" },
            { "type": "lucky_offer", "id": "not yet", "from": "today+1d" },
          ],
        }
        """;

    private readonly TestGame _game = new TestGame().ConnectServer(Settings);
    private readonly BroadcastsProxy _broadcasts;

    /// <summary>
    /// The metadata proxy has to be registered before UserId or SignIn is used, as both look it up
    /// through the facade.
    /// </summary>
    public BroadcastsTests()
    {
        _game.Facade.RegisterProxy(new GameStateMetadataProxy(_game.Facade));
        _game.Facade.RegisterMediator(new SynchronizationWrapperMediator(_game.Facade));
        _broadcasts = new BroadcastsProxy(_game.Facade);
    }

    private IEnumerable<string> Calendars => _broadcasts.GetBroadcasts("calendar").Select(broadcast => broadcast.id);

    private IEnumerable<string> Messages => _broadcasts.GetPersonalizedMessages().Select(message => message.id);

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Those_of_a_kind_come_in_the_operators_order_without_what_was_consumed_here()
    {
        _game.Run(_broadcasts.Initialize);
        Assert.Equal(["spring", "summer"], Calendars);
        _broadcasts.ConsumeBroadcast("spring");
        Assert.Equal(["summer"], Calendars);
        // A new proxy knows of it too, so consumption is stored and not just held in memory.
        Assert.True(new BroadcastsProxy(_game.Facade).IsBroadcastConsumed("spring"));
    }

    [Fact]
    public void One_tells_its_dates_and_details()
    {
        _game.Run(_broadcasts.Initialize);
        var spring = _broadcasts.GetBroadcasts("calendar").First();
        Assert.True(spring.TryToGetData(out var data));
        Assert.Equal(new BroadcastDataVO(new DateTime(2026, 3, 1), new DateTime(2026, 3, 3)), data);
        Assert.True(spring.TryParsePayload<CalendarPayload>(out var payload));
        Assert.Equal([1, 2], payload.days);
    }

    [Theory]
    [InlineData("")]
    [InlineData("9999999999999999")]
    public void Bad_dates_and_details_are_logged_and_not_used(string finishDate)
    {
        var broken = new BackendDtoClientSideBroadcast { id = "x", startDate = "1", finishDate = finishDate, payload = "no" };
        Assert.False(broken.TryToGetData(out _));
        Assert.False(broken.TryParsePayload<CalendarPayload>(out _));
        // One entry for the dates and one for the payload: each failed attempt returns false and
        // logs once, without throwing.
        Assert.Equal(2, _game.Log.Count);
    }

    [Fact]
    public void Without_an_answer_there_are_none_until_a_later_start_finds_them()
    {
        // With no Times given, the fault lasts until it is cleared.
        _game.Server.Faults.Add(new FaultSettings { Method = "getBroadcasts", Status = 400 });
        _game.Run(_broadcasts.Initialize);
        Assert.Empty(Calendars);
        _game.Server.Faults.Clear();
        _game.Run(_broadcasts.Initialize);
        Assert.Equal(2, Calendars.Count());
    }

    [Fact]
    public void Without_an_answer_the_last_known_ones_hold_until_their_time_is_over()
    {
        _game.StartServerTime();
        _game.Run(_broadcasts.Initialize);
        _game.Server.Faults.Add(new FaultSettings { Method = "getBroadcasts", Status = 400 });
        // Starts with nothing loaded, and its own request fails, so what it returns can only be
        // what the first proxy stored. None of it counts as new.
        var again = new BroadcastsProxy(_game.Facade);
        _game.Run(again.Initialize);
        Assert.Equal(["spring", "summer"], again.GetBroadcasts("calendar").Select(broadcast => broadcast.id));
        Assert.Empty(again.GetNewBroadcasts("calendar"));
        // Two days on, "spring", which ends one day after today, is over; "summer" has no end and
        // stays.
        _game.Clock.Advance(TimeSpan.FromDays(2));
        Assert.Equal(["summer"], again.GetBroadcasts("calendar").Select(broadcast => broadcast.id));
    }

    [Fact]
    public void A_message_whose_end_the_server_missed_stays_hidden_and_the_server_hears_of_it_at_the_next_load()
    {
        SignIn();
        _game.Run(_broadcasts.LoadPersonalizedMessages);
        Assert.Equal(["hello", "luck"], Messages);

        // Fails just once, so the consumption is kept on the device under this user's id and can
        // be sent again at the next load.
        _game.Server.Faults.Add(new FaultSettings { Method = "consumeMessageOrBroadcastId", Status = 400, Times = 1 });
        _game.Run(() => _broadcasts.ConsumePersonalizedMessages(["hello"]));
        Assert.True(_broadcasts.HasCachedPersonalizedMessage(UserId, "hello"));
        Assert.False(_broadcasts.HasCachedPersonalizedMessage("somebody else", "hello"));

        _game.Run(_broadcasts.LoadPersonalizedMessages);
        Assert.Equal(["luck"], Messages);
        Assert.False(_broadcasts.HasCachedPersonalizedMessage(UserId, "hello"));
        // The device no longer holds "hello" by now, so its absence here comes from the server,
        // which must have been told during the load before.
        _game.Run(_broadcasts.LoadPersonalizedMessages);
        Assert.Equal(["luck"], Messages);
    }

    [Fact]
    public void A_player_without_an_account_has_no_messages()
    {
        _game.Run(_broadcasts.LoadPersonalizedMessages);
        Assert.Empty(Messages);
    }

    private string? UserId => _game.Facade.GetGameStateMetadataProxy().GetUserId();

    /// <summary>
    /// Has the server create an account and writes its id and token into the local record, so that
    /// the server recognises the requests that follow.
    /// </summary>
    private void SignIn()
    {
        var record = _game.Facade.GetGameStateMetadataProxy().proxyData;
        (record.userId, record.syncToken) = _game.Server.Accounts.Install();
    }

    public sealed class CalendarPayload
    {
        public List<int> days = [];
    }
}
