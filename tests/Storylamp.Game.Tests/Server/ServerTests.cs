/*
 * Checks slow and missing answers with a game connected to its own test server, whose faults are
 * set by method name or by "*" for all.
 */
using Storylamp.Backend.Settings;

namespace Storylamp.Game.Tests.Server;

/// <summary>The game and its backend together, over real HTTP.</summary>
public sealed class ServerTests : IDisposable
{
    private readonly TestGame _game = new TestGame().ConnectServer();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_slow_answer_takes_the_games_time_and_not_the_testers()
    {
        // The first load is done before the fault is set, so only the update below meets the
        // delay.
        _game.Run(_game.Facade.GetConfigServerDataProxy().GetServerData);
        _game.Server.Faults.Add(new FaultSettings { Method = "conf", DelaySeconds = 30 });
        var start = _game.Host.Loop.UnscaledTime;
        _game.Run(_game.Facade.GetConfigServerDataProxy().UpdateConfigData);
        // The 30 seconds pass on the game loop's clock, which the test can run ahead without
        // really waiting.
        Assert.InRange(_game.Host.Loop.UnscaledTime - start, 30, 30.5);
    }

    [Fact]
    public void Without_a_connection_the_game_says_so_and_finds_its_way_when_it_is_back()
    {
        _game.Server.Faults.Add(new FaultSettings { Method = "*", Offline = true });
        var configuration = _game.Facade.GetConfigServerDataProxy();
        Assert.Throws<WebRequestException>(() => _game.Run(configuration.GetServerData));
        Assert.Contains(_game.Log, line => line.Contains("No internet"));
        _game.Server.Faults.Clear();
        // A timestamp other than zero shows that a real answer was read.
        Assert.NotEqual(0, _game.Run(configuration.GetServerData).timestamp);
    }
}
