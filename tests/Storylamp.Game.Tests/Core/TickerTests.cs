/*
 * Checks when TickerCommand announces a second, with time moved on by hand through Step. The
 * constructor registers the command and starts it, which each test relies on.
 */
namespace Storylamp.Game.Tests.Core;

public sealed class TickerTests : IDisposable
{
    private readonly TestGame _game = new();

    public TickerTests()
    {
        _game.Facade.RegisterCommand(new TickerCommand(_game.Facade));
        _game.Facade.SendNotification(TickerCommand.InitializeCoroutineTicker);
    }

    public void Dispose() => _game.Dispose();

    [Fact]
    public void It_ticks_only_past_one_second_and_once_for_a_long_frame()
    {
        _game.Listen(TickerCommand.OneSecondHasPassed);
        // Exactly 1 is not yet enough, 1.01 is. The 5 after it bring one tick, not five.
        _game.Step(1);
        Assert.Empty(_game.Heard);
        _game.Step(0.01);
        Assert.Single(_game.Heard);
        _game.Step(5);
        Assert.Equal(2, _game.Heard.Count);
    }

    [Fact]
    public void It_goes_on_after_a_listener_failed()
    {
        using var broken = new NotificationObserver(_game.Facade, TickerCommand.OneSecondHasPassed);
        broken.onNotificationReceived += _ => throw new InvalidOperationException("broken");
        _game.Step(1.1);
        _game.Step(1.1);
        // Two lines show that the second tick came although the listener threw at the first.
        Assert.Equal(2, _game.Log.Count(line => line.Contains("broken")));
    }
}
