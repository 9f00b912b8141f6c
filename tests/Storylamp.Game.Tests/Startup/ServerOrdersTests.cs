/*
 * Launches games whose server settings carry a message or a forced update, and reads from the
 * screen and the notifications whether the start is held up. ConnectServer changes the orders
 * while the game runs; Listen has to come before the moment whose notifications are counted.
 */
using Avalonia.Headless.XUnit;
using Storylamp.Game.Lobby;

namespace Storylamp.Game.Tests.Startup;

/// <summary>A whole game starts while its operators have something to say.</summary>
public sealed class ServerOrdersTests : IDisposable
{
    private readonly TestGame _game = new();

    public void Dispose() => _game.Dispose();

    [AvaloniaTheory]
    [InlineData("""{ "configuration": { "message": { "type": "error", "message": "We are moving house." } } }""", "We are moving house.")]
    [InlineData("""{ "broadcasts": [ { "type": "force_update", "id": "u", "payload": { "newVersion": "99.0.0" } } ] }""", "99.0.0")]
    public void They_can_keep_it_from_starting_and_the_player_reads_why(string settings, string text)
    {
        // This is the first of the launch notifications, so silence here means that the start has
        // not got past the order.
        _game.Listen("SendLaunchEvents");
        _game.LaunchAgain(settings: settings);
        _game.RunUntil(() => _game.Screen.Texts.Contains(text));
        // The order has to hold, not just flash up: after ten more seconds the text is still there
        // and nothing has started.
        _game.RunFor(10);
        Assert.Empty(_game.Heard);
        Assert.Contains(text, _game.Screen.Texts);
    }

    /// <summary>A house is closed to be changed: whoever waits at the door finds what was changed, and each order can be taken back.</summary>
    [AvaloniaFact]
    public void Who_waits_until_the_game_may_start_hears_what_was_ordered_meanwhile()
    {
        _game.Listen("OnLobbyLoadingCompleted");
        _game.LaunchAgain(settings: """{ "configuration": { "message": { "type": "error", "message": "We are moving house." } } }""");
        _game.RunUntil(() => _game.Screen.Texts.Contains("We are moving house."));
        // Replaces the settings under the waiting game. The closing message is gone from them and
        // a forced update has come, which the game must find without a relaunch.
        _game.ConnectServer("""{ "broadcasts": [ { "type": "force_update", "id": "u", "payload": { "newVersion": "99.0.0" } } ] }""");
        _game.RunUntil(() => _game.Screen.Texts.Contains("99.0.0"));
        _game.RunFor(40);
        Assert.Empty(_game.Heard);
        // Empty settings take back the last order, and the game must go on to the lobby without a
        // tap.
        _game.ConnectServer("{}");
        _game.RunUntil(() => _game.Heard.Count > 0);
        Assert.DoesNotContain("99.0.0", _game.Screen.Texts);
    }

    [AvaloniaFact]
    public void A_message_is_shown_once_in_a_run()
    {
        _game.LaunchAgain(settings: """{ "configuration": { "message": { "type": "info", "message": "Good evening." } } }""");
        _game.RunUntil(() => _game.Screen.Texts.Contains("Good evening."));
        _game.RunFor(1);
        _game.Screen.Tap("message/close");
        // The lobby is not reported before the message is closed, so the first entry heard is this
        // start and the second the reload.
        _game.Listen("OnLobbyLoadingCompleted");
        _game.RunUntil(() => _game.Heard.Count > 0);
        // A reload belongs to the same run, so the server's message, though still in the settings,
        // must not appear again.
        _game.Facade.SendNotification(ReloadLobbyCommand.ReloadLobby);
        _game.RunUntil(() => _game.Heard.Count > 1);
        Assert.DoesNotContain("Good evening.", _game.Screen.Texts);
    }
}
