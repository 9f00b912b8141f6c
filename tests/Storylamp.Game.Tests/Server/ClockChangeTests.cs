/*
 * Checks the move from the device's clock to the server's, first the arithmetic of ClockChange on
 * single instants and then the command that applies it to stored times.
 */
using Storylamp.Game.Economy;
using Storylamp.Game.Startup;

namespace Storylamp.Game.Tests.Server;

public sealed class ClockChangeTests
{
    private static readonly DateTime Server = new(2026, 3, 2, 12, 0, 0, DateTimeKind.Utc);

    /// <summary>
    /// Hours are relative to the server's now. With the device 2 ahead, -26 becomes -28, while 3
    /// would become 1 and is cut to 0. With the device half an hour behind, -10 stays, but -0.25,
    /// later than the device's own time, becomes 0.
    /// </summary>
    [Theory]
    [InlineData(2, -26, -28)]
    [InlineData(2, 3, 0)]
    [InlineData(-0.5, -10, -10)]
    [InlineData(-0.5, -0.25, 0)]
    public void Stored_instants_move_by_what_the_device_was_ahead_and_never_lie_in_the_future(
        double ahead, double old, double moved)
    {
        var change = new ClockChange(Server, Server.AddHours(ahead));
        Assert.Equal(Server.AddHours(moved), change.GetTimeAfterMigration(Server.AddHours(old)));
        // An unset instant stays unset.
        Assert.Equal(default, change.GetTimeAfterMigration(default));
    }

    [Fact]
    public void The_countdown_of_keys_moves_with_the_clock()
    {
        using var game = new TestGame().StartServerTime();
        var keys = new KeysRestorationProxy(game.Facade);
        keys.proxyData.startedRestoringTime = game.Clock.GetUtcNow().UtcDateTime.AddHours(5);
        game.Facade.RegisterProxy(keys);
        game.Facade.RegisterProxy(new StoredTimesProxy(game.Facade));
        new MigrateToServerTimeCommand(game.Facade).Execute(new Notification(MigrateToServerTimeCommand.MigrateToServerTime));
        // Read through a new proxy, so the command must have stored the new time; five hours ahead
        // has been cut to the server's now.
        var stored = new KeysRestorationProxy(game.Facade).proxyData.startedRestoringTime;
        Assert.Equal(game.Facade.GetTimeServerProxy().GetUtcDateNow(), stored);
    }
}
