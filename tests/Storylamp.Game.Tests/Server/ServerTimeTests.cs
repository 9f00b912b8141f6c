namespace Storylamp.Game.Tests.Server;

public sealed class ServerTimeTests : IDisposable
{
    private readonly TestGame _game = new();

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
        Assert.InRange(
            _game.Facade.GetTimeServerProxy().GetUtcDateNow() - _game.Clock.GetUtcNow().UtcDateTime,
            TimeSpan.FromSeconds(-1), TimeSpan.FromSeconds(1));
    }
}
