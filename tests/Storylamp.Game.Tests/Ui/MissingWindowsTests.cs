/*
 * Starts a game into the lobby and joins the missing windows by line, so a failure names them all.
 */
using Avalonia.Headless.XUnit;

namespace Storylamp.Game.Tests.Ui;

public sealed class MissingWindowsTests
{
    [AvaloniaFact]
    public void Every_window_that_the_game_loads_is_there()
    {
        using var game = new TestGame().StartInLobby();
        Assert.Equal("", string.Join("\n", game.Host.Windows.Missing));
    }
}
