/*
 * Runs the developer's window inside a game that has been launched as a developer launches it.
 * StartedGame prepares the preferences, launches, and hands the game over once the lobby has been
 * asked for, with nothing left in Heard. Both tests then read Loop.TimeScale as the sign of what
 * the window and its parameters do to the game: 0 while the window is open, 5 while the story
 * continues by itself, 1 otherwise.
 */
using Avalonia.Headless.XUnit;
using Avalonia.VisualTree;
using Storylamp.Game.DevTools;

namespace Storylamp.Game.Tests.DevTools;

public sealed class DeveloperWindowTests
{
    [AvaloniaFact]
    public void Every_panel_opens_in_a_running_game_which_waits_meanwhile()
    {
        using var game = StartedGame();
        game.Screen.Tap("openDebug");
        Assert.Equal(0, game.Host.Loop.TimeScale);
        // Emptied after the window has opened, so that the search for errors below judges the
        // panels alone.
        game.Log.Clear();
        // The list is fixed before the loop, because toggling a panel changes the visual tree that
        // the query walks.
        var panels = game.Host.Canvas.GetVisualDescendants().OfType<CollapsableDebugPanel>().ToList();
        foreach (var panel in panels)
        {
            panel.Toggle();
            game.RunFor(0.5);
            Assert.True(panel.GetVisualDescendants().OfType<DebugPanel>().Single().Bounds.Height > 0);
        }
        Assert.DoesNotContain(game.Log, line => line.StartsWith("Error", StringComparison.Ordinal));
        Assert.Equal(0, game.Host.Loop.TimeScale);
        game.Screen.Tap("debug/close");
        Assert.Equal(1, game.Host.Loop.TimeScale);
    }

    [AvaloniaFact]
    public void The_story_goes_on_by_itself_and_faster_while_the_developer_wants_it()
    {
        using var game = StartedGame();
        var parameters = game.Facade.GetDebugParametersProxy();
        parameters.SetAutoContinue(true);
        game.Listen("TryToContinueStory");
        game.Facade.GetCurrentGameStateProxy().SetState(CurrentGameStateProxy.Chapter);
        game.Facade.SendNotification(TickerCommand.OneSecondHasPassed);
        Assert.Equal(5, game.Host.Loop.TimeScale);
        Assert.Equal(["TryToContinueStory"], game.Heard);
        parameters.SetAutoContinue(false);
        game.Facade.SendNotification(TickerCommand.OneSecondHasPassed);
        Assert.Equal(1, game.Host.Loop.TimeScale);
    }

    private static TestGame StartedGame()
    {
        var game = new TestGame();
        // Listening has to begin before the launch, or the notification could pass unheard and
        // RunUntil would wait in vain.
        game.Listen("InitializeAndLoadLobby");
        // The servers of another environment than the players' own.
        game.Host.Preferences.Set("asset_bundles_environment", "RC");
        game.Host.Preferences.Set("config_server_is_code", 1);
        game.Launch(developer: new DeveloperStart());
        game.RunUntil(() => game.Heard.Count > 0);
        game.RunFor(1);
        game.Heard.Clear();
        return game;
    }
}
