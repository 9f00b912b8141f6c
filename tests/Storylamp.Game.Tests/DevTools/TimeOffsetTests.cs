/*
 * Checks the developer's shift of the clock: how the ribbon shows it, and whether it outlasts a
 * restart. Register gives a game its TimeOffsetProxy, on which the tests call Set or Restore.
 */
using Avalonia.Headless.XUnit;
using Storylamp.Game.DevTools;

namespace Storylamp.Game.Tests.DevTools;

public sealed class TimeOffsetTests : IDisposable
{
    private readonly TestGame _game = new TestGame().StartServerTime();

    public void Dispose() => _game.Dispose();

    /// <summary>
    /// The parts are added up before they are shown, and the sign belongs to the sum: 1 day and -3
    /// hours are +21 hours, -1 day and 2 hours are -22 hours.
    /// </summary>
    [AvaloniaTheory]
    [InlineData(1, 2, 30, "+01d. 02:30")]
    [InlineData(1, -3, 0, "+00d. 21:00")]
    [InlineData(-1, 2, 0, "-00d. 22:00")]
    public void The_ribbon_tells_how_far_the_clock_is_off(int days, int hours, int minutes, string text)
    {
        var time = Register(_game);
        // Hidden at first, so that only the tick below can have made it visible.
        var ribbon = new TimeOffsetRibbon { IsVisible = false };
        _game.Facade.RegisterMediator(ribbon.GetMediator(_game.Facade));
        time.Set(days, hours, minutes);
        _game.Facade.SendNotification(TickerCommand.OneSecondHasPassed);
        Assert.Equal((true, text), (ribbon.IsVisible, ribbon.text.Text));
        time.Set(0, 0, 0);
        _game.Facade.SendNotification(TickerCommand.OneSecondHasPassed);
        Assert.False(ribbon.IsVisible);
    }

    [Theory]
    [InlineData(true, 3)]
    [InlineData(false, 0)]
    public void The_next_start_keeps_the_day_if_the_developer_wants_it(bool isKept, int days)
    {
        var time = Register(_game);
        // Chosen before Set, so the wish is already known when the offset changes.
        time.isKept = isKept;
        time.Set(3, 0, 0);
        // Sharing the Data makes this the next start of the same player.
        using var next = new TestGame(_game.Data).StartServerTime();
        Register(next).Restore();
        Assert.Equal(TimeSpan.FromDays(days), next.Facade.GetTimeServerProxy().debugTimeOffset);
    }

    private static TimeOffsetProxy Register(TestGame game)
    {
        var time = new TimeOffsetProxy(game.Facade);
        game.Facade.RegisterProxy(time);
        return time;
    }
}
