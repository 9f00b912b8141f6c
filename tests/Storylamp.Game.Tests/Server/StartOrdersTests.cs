/*
 * Checks how forced updates, cache orders and server messages hold up or release the start of a
 * game. Connect gives the server its settings and loads the broadcasts; ShowMessage builds on it
 * and waits until the message panel is visible. Steps that may block are started on the game's
 * loop and their tasks kept, so that a test can let time pass and then see whether they have
 * ended.
 */
using Avalonia.Headless.XUnit;
using Storylamp.Gallery.Scenes;
using Storylamp.Game.Operator;
using Storylamp.Game.Platform;
using Storylamp.Game.Startup;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Tests.Server;

/// <summary>What operators can do to the start of a game.</summary>
public sealed class StartOrdersTests : IDisposable
{
    private readonly TestGame _game = new();

    public void Dispose() => _game.Dispose();

    [AvaloniaTheory]
    [InlineData("99.0.0", false)]
    [InlineData("1.0.0", true)]
    public void An_update_stops_the_start_of_every_older_version_each_time(string newVersion, bool mayGoOn)
    {
        Connect($$"""
            { "broadcasts": [ { "type": "force_update", "id": "u", "payload": { "newVersion": "{{newVersion}}" } } ] }
            """);
        var technical = new TechnicalBroadcastHandlerProxy(_game.Facade);
        // The second round meets the same order with the same id. It must block again, so obeying
        // it once does not use it up.
        for (var start = 0; start < 2; start++)
        {
            var orders = Task.CompletedTask;
            // The lambda keeps the task in a local variable, because Run would wait for an end
            // that a blocked start never reaches.
            _game.Host.Loop.Start(() => orders = technical.HandlePostloadingBroadcasts());
            _game.RunFor(65);
            // An order that blocks is still pending after 65 seconds, while one for a version the
            // game already satisfies lets the task finish.
            Assert.Equal(mayGoOn, orders.IsCompleted);
        }
        Assert.Equal(!mayGoOn, _game.Facade.HasMediator(UIForceUpdateWindowMediator.Name));
    }

    [AvaloniaFact]
    public void The_update_window_offers_nothing_but_the_update()
    {
        _game.Listen(UpdateGameCommand.UpdateGame);
        _game.Screen.Update();
        _game.Run(() => ServerScenes.ForcedUpdate(_game.Facade));
        _game.RunFor(0.4);
        Assert.Contains("2.0.0", _game.Screen.Texts);
        _game.Screen.Tap("force_update/update");
        // The second tap must be heard as well: the first neither closes the window nor disables
        // its button.
        _game.Screen.Tap("force_update/update");
        Assert.Equal(2, _game.Heard.Count);
    }

    [AvaloniaFact]
    public void The_content_is_cleared_once_for_each_order()
    {
        Connect("""
            { "broadcasts": [ { "type": "clear_bundles_cache", "id": "a" }, { "type": "clear_bundles_cache", "id": "b" } ] }
            """);
        _game.Listen("ClearBundlesCache");
        var technical = new TechnicalBroadcastHandlerProxy(_game.Facade);
        Assert.True(_game.Run(technical.HandlePreloadingBroadcasts));
        Assert.True(_game.Run(technical.HandlePreloadingBroadcasts));
        // Two starts over the same two orders clear twice in all, not four times, because an order
        // already obeyed is not repeated.
        Assert.Equal(2, _game.Heard.Count);
    }

    /// <summary>
    /// Plain text is shown as it is, a key with "#" is looked up, and a key without a text gives
    /// way to a general message instead of showing itself.
    /// </summary>
    [AvaloniaTheory]
    [InlineData("The lamps are out.", "The lamps are out.")]
    [InlineData("#loading", "Loading")]
    [InlineData("#nobody_wrote_this", "We can't reach our bookshelf. Please check your connection and try again.")]
    public void A_message_is_read_and_closed_before_the_start_goes_on(string message, string shown)
    {
        var start = ShowMessage("info", message);
        Assert.Contains(shown, _game.Screen.Texts);
        _game.RunFor(10);
        // Ten seconds do not close the message; only the tap lets the start go on.
        Assert.False(start.IsCompleted);
        _game.Screen.Tap("message/close");
        _game.RunUntil(() => start.IsCompleted);
        Assert.False(_game.Facade.GetServerMessageHandlerProxy().hasErrorReceived);
    }

    [AvaloniaFact]
    public void An_error_stays_and_stops_the_start()
    {
        var start = ShowMessage("error", "We are moving house.");
        // For an error the handler's task ends although the panel stays. The stop is told by
        // hasErrorReceived, so whoever starts the game must look at it.
        Assert.True(start.IsCompleted);
        Assert.True(_game.Facade.GetServerMessageHandlerProxy().hasErrorReceived);
        Assert.False(_game.Facade.GetCommonMessagePanelMediator().CanCloseNow());
    }

    /// <summary>Whoever waits before the message must not have to guess that the game can be started again.</summary>
    [AvaloniaFact]
    public void The_start_goes_on_by_itself_when_the_operator_takes_the_error_back()
    {
        ShowMessage("error", "We are moving house.");
        var proxy = _game.Facade.GetServerMessageHandlerProxy();
        var waiting = Task.CompletedTask;
        _game.Host.Loop.Start(() => waiting = proxy.WaitUntilAllowed());
        _game.RunFor(65);
        Assert.False(waiting.IsCompleted);
        Assert.Contains("We are moving house.", _game.Screen.Texts);
        // Connects again with settings that hold no message, which is how the operator takes the
        // error back. The waiting proxy notices within 35 seconds and hides the panel itself.
        _game.ConnectServer();
        _game.RunFor(35);
        Assert.True(waiting.IsCompletedSuccessfully);
        Assert.False(_game.Facade.GetCommonMessagePanelMediator().panel.IsVisible);
    }

    /// <summary>
    /// Returns the handler's own task, which may still be running; the caller decides whether it
    /// should have ended. The panel must be loaded before the handler starts, because the handler
    /// shows its message there.
    /// </summary>
    private Task ShowMessage(string type, string message)
    {
        Connect($$"""{ "configuration": { "message": { "type": "{{type}}", "message": "{{message}}" } } }""");
        _game.Run(() => MessageWindows.LoadPanel(_game.Facade));
        var proxy = new ServerMessageHandlerProxy(_game.Facade);
        _game.Facade.RegisterProxy(proxy);
        var start = Task.CompletedTask;
        _game.Host.Loop.Start(() => start = proxy.HandleServerMessageAsync());
        _game.RunUntil(() => _game.Facade.GetCommonMessagePanelMediator().panel.IsVisible);
        _game.RunFor(0.5);
        return start;
    }

    /// <summary>
    /// The order matters: Initialize fetches from the server, so the connection and the registered
    /// proxy have to be there first.
    /// </summary>
    private void Connect(string settings)
    {
        _game.ConnectServer(settings);
        _game.Screen.Update();
        _game.Facade.RegisterProxy(new BroadcastsProxy(_game.Facade));
        _game.Run(_game.Facade.GetBroadcastsProxy().Initialize);
    }
}
