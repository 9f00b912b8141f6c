/*
 * Drives the message panel through a headless game and checks what the player sees, which
 * callbacks run and what the window stack holds. The constructor updates the screen and then loads
 * one panel inside the game, so the tests reach it through its mediator. Callbacks add words to a
 * shared list, and comparing the whole list also catches a callback that ran twice or out of
 * order. Time passes only through the test game.
 */
using Avalonia.Headless.XUnit;
using Storylamp.Gallery.Scenes;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Tests.Ui;

public sealed class CommonMessagePanelTests : IDisposable
{
    private readonly TestGame _game = new();
    private readonly CommonMessagePanelMediator _message;
    private readonly List<string> _calls = [];

    public CommonMessagePanelTests()
    {
        _game.Screen.Update();
        _message = _game.Run(() => MessageWindows.LoadPanel(_game.Facade));
    }

    private bool IsOnStack => _game.Facade.GetCurrentClosableWindowStackProxy().ContainsWindow(_message);

    public void Dispose() => _game.Dispose();

    [AvaloniaFact]
    public void A_plain_message_stays_until_the_game_takes_it_away()
    {
        _message.ShowMessage("One moment", isCloseButtonActive: false);
        _game.RunFor(0.5);
        Assert.Equal(["One moment"], _game.Screen.Texts);
        Assert.False(IsOnStack);
        Assert.False(_message.CanCloseNow());
        // The second call finds the message already closed and must still run its callback, so a
        // caller may wait for the end without knowing whether anything was open.
        _message.CloseIfActive(() => _calls.Add("closed"), withAnimation: false);
        _message.CloseIfActive(() => _calls.Add("was closed"), withAnimation: true);
        Assert.Equal(["closed", "was closed"], _calls);
    }

    [AvaloniaFact]
    public void The_close_button_comes_when_the_message_has_appeared()
    {
        _message.ShowClosableLocalizedMessage("#no_ads", onShown: () => _calls.Add("shown"));
        // Checked before any time has passed: the message is up but cannot be closed until it has
        // appeared, which the later half second allows.
        Assert.False(_message.CanCloseNow());
        _game.RunFor(0.5);
        Assert.Equal(["shown"], _calls);
        _game.Screen.Tap("message/close");
        _game.RunFor(0.5);
        Assert.False(_message.panel.IsVisible);
    }

    [AvaloniaFact]
    public void Back_closes_a_message_with_a_title()
    {
        _message.ShowMessageWithTitle("Text", "Title", isCloseButtonActive: true, onClosed: () => _calls.Add("closed"));
        Assert.True(IsOnStack);
        _message.OnBackPressed();
        Assert.False(IsOnStack);
        Assert.Equal(["closed"], _calls);
    }

    [AvaloniaFact]
    public void What_a_message_calls_at_its_end_may_open_the_next_one()
    {
        // The callback opens a message while the first is still closing. If the rest of that
        // closing touched the new message, "Second" would be missing from the screen.
        _message.ShowMessage("First", true, onClosed: () => _message.ShowMessage("Second", true, onClosed: () => _calls.Add("second")));
        _message.CloseButtonPressed();
        _game.RunFor(0.5);
        Assert.Contains("Second", _game.Screen.Texts);
        _message.CloseButtonPressed();
        Assert.Equal(["second"], _calls);
    }

    [AvaloniaFact]
    public void What_the_player_has_not_closed_comes_back_whatever_took_its_place()
    {
        // Of these four messages just the first has to come back. The two equal ones with a title
        // go with a single tap, and "One moment", which had no close button, is dropped without
        // its callback.
        _message.ShowMessage("To be read", isCloseButtonActive: true, onClosed: () => _calls.Add("read"), addToStack: true);
        _message.ShowMessage("One moment", isCloseButtonActive: false, onClosed: () => _calls.Add("waited"));
        _message.ShowMessageWithTitle("Text", "Title", isCloseButtonActive: true);
        _message.ShowMessageWithTitle("Text", "Title", isCloseButtonActive: true);
        _game.RunFor(1);
        _game.Screen.Tap("message/close");
        _game.RunFor(1);
        Assert.Equal(["To be read", "OK"], _game.Screen.Texts);
        // Abandoning counts as no answer: the unread message stays and "read" is not yet recorded.
        _message.Abandon();
        _game.RunFor(1);
        Assert.Equal(["To be read", "OK"], _game.Screen.Texts);
        Assert.Empty(_calls);
        _game.Screen.Tap("message/close");
        _game.RunFor(1);
        Assert.Equal(["read"], _calls);
        Assert.False(_message.panel.IsVisible);
    }
}
