/*
 * Checks that the game's time follows the server, however the device's clock is moved. Run drives
 * the proxy's asynchronous calls to their end, and WallClock.Offset shifts a device's clock
 * without letting time pass in the loop. AskAgainIfNeeded gives true when it has fetched a new
 * time, and false when there was no need or no server answered.
 */
using Storylamp.Backend.Settings;

namespace Storylamp.Game.Tests.Server;

public sealed class ServerTimeTests : IDisposable
{
    private readonly TestGame _game = new();

    private TimeServerProxy Time => _game.Facade.GetTimeServerProxy();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void The_time_is_unknown_until_the_server_told_it()
    {
        var time = new TimeServerProxy(_game.Facade);
        Assert.Throws<IllegalStateException>(() => time.GetUtcDateNow());
    }

    [Fact]
    public void It_is_the_servers_time_and_goes_on_with_the_real_one()
    {
        var before = _game.Clock.GetUtcNow().UtcDateTime;
        _game.StartServerTime();
        var time = _game.Facade.GetTimeServerProxy();
        // Stops the game's scaled time. The 7.25 seconds below must still count, so the proxy
        // cannot go by scaled time.
        _game.Host.Loop.TimeScale = 0;
        var now = time.GetUtcDateNow();
        Assert.InRange(now, before, before.AddSeconds(1));
        _game.Step(7.25);
        Assert.Equal(now.AddSeconds(7.25), time.GetUtcDateNow());
    }

    [Fact]
    public void A_start_that_waited_for_the_player_does_not_set_it_ahead()
    {
        _game.Step(30);
        _game.StartServerTime();
        AssertSameTime(_game);
    }

    [Theory]
    [InlineData(8)]
    [InlineData(-8)]
    public void After_the_computer_slept_or_its_clock_was_put_right_the_server_is_asked_again(double hours)
    {
        _game.StartServerTime();
        _game.WallClock.Offset = TimeSpan.FromHours(hours);
        Assert.True(_game.Run(Time.AskAgainIfNeeded));
        AssertSameTime(_game);
        // The new answer settles the difference, so a second call has nothing to ask.
        Assert.False(_game.Run(Time.AskAgainIfNeeded));
    }

    [Fact]
    public void Whoever_turns_the_clock_of_their_device_wins_nothing_from_a_server_elsewhere()
    {
        // A second game with a clock of its own. The offset set on the first one does not move it,
        // so its server keeps the right time.
        using var elsewhere = new TestGame().ConnectServer();
        _game.ConnectTo(elsewhere.ServerAddress).Facade.RegisterProxy(new TimeServerProxy(_game.Facade));
        _game.Run(Time.Initialize);
        _game.WallClock.Offset = TimeSpan.FromDays(8);
        Assert.True(_game.Run(Time.AskAgainIfNeeded));
        AssertSameTime(elsewhere);
        Assert.False(_game.Run(Time.AskAgainIfNeeded));
    }

    [Fact]
    public void A_server_that_is_not_there_yet_after_the_sleep_is_asked_until_it_is()
    {
        _game.StartServerTime();
        _game.WallClock.Offset = TimeSpan.FromHours(8);
        _game.Server.Faults.Add(new FaultSettings { Method = "*", Offline = true });
        // The asking goes on while the server is away and ends with false within 100 seconds. The
        // need remains, so the next call succeeds once the fault is gone.
        Assert.False(_game.Run(Time.AskAgainIfNeeded, withinSeconds: 100));
        _game.Server.Faults.Clear();
        Assert.True(_game.Run(Time.AskAgainIfNeeded));
        AssertSameTime(_game);
    }

    [Fact]
    public void A_game_that_starts_without_a_server_goes_by_the_devices_clock_until_one_answers()
    {
        using var elsewhere = new TestGame().ConnectServer();
        elsewhere.Server.Faults.Add(new FaultSettings { Method = "*", Offline = true });
        _game.WallClock.Offset = TimeSpan.FromHours(8);
        _game.ConnectTo(elsewhere.ServerAddress).Facade.RegisterProxy(new TimeServerProxy(_game.Facade));
        Assert.Throws<WebRequestException>(() => _game.Run(Time.Initialize));
        // Without this permission a failed start throws, as above. With it, Initialize takes the
        // device's clock, here eight hours ahead.
        _game.Facade.GetConfigServerDataProxy().canGoWithout = true;
        _game.Run(Time.Initialize);
        AssertSameTime(_game);
        Assert.False(_game.Run(Time.AskAgainIfNeeded));
        elsewhere.Server.Faults.Clear();
        // Now the server's time replaces the device's, and the game's time goes back by those
        // eight hours.
        Assert.True(_game.Run(Time.AskAgainIfNeeded));
        AssertSameTime(elsewhere);
        Assert.False(_game.Run(Time.AskAgainIfNeeded));
    }

    /// <summary>
    /// Compares with the clock of the given game, offset included, and allows a second either way
    /// for the time the request took.
    /// </summary>
    private void AssertSameTime(TestGame server) => Assert.InRange(
        Time.GetUtcDateNow() - server.WallClock.GetUtcNow().UtcDateTime, TimeSpan.FromSeconds(-1), TimeSpan.FromSeconds(1));
}
