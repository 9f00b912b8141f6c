/*
 * Checks the stack of closable windows and what depends on it: the back notification, which closes
 * the top window, and the shared back button. The constructor fetches the stack, registers a
 * mediator in the role of the back button and listens for stack changes, which are gathered in
 * _game.Heard. Open creates and shows a window, which puts it on the stack, and Back sends the
 * notification.
 */
using Avalonia.Headless.XUnit;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Tests.Ui;

public sealed class WindowStackTests : IDisposable
{
    private readonly TestGame _game = new();
    private readonly CurrentClosableWindowStackProxy _stack;
    private readonly BackButton _backButton;

    public WindowStackTests()
    {
        _game.Screen.Update();
        _stack = _game.Facade.GetCurrentClosableWindowStackProxy();
        _backButton = new BackButton(_game.Facade);
        _game.Facade.RegisterMediator(_backButton);
        _game.Listen(CurrentClosableWindowStackProxy.ClosableWindowStackChanged);
    }

    public void Dispose() => _game.Dispose();

    [AvaloniaFact]
    public void A_window_may_stand_on_the_stack_twice_but_not_twice_in_a_row()
    {
        var (a, b) = (Open("a"), Open("b"));
        // Window b is already on top, so this call neither adds it nor announces a change.
        _stack.AddWindowToStack(b);
        _stack.AddWindowToStack(a);
        Assert.Equal([a, b, a], _stack.WindowStack);
        // Takes out the lowest a and keeps the one on top.
        _stack.RemoveWindowFromStack(a);
        Assert.Equal([b, a], _stack.WindowStack);
        // Two openings, the second a and the removal make four announcements.
        Assert.Equal(4, _game.Heard.Count);
    }

    [AvaloniaFact]
    public void Back_closes_the_top_window_only()
    {
        var (a, b) = (Open("a"), Open("b"));
        Back();
        // The window leaves the stack at once, but its view is checked only after half a second of
        // frames.
        Assert.Equal([a], _stack.WindowStack);
        _game.RunFor(0.5);
        Assert.Equal((true, false), (a.window.IsVisible, b.window.IsVisible));
    }

    [AvaloniaFact]
    public void Back_respects_a_window_that_refuses_or_is_locked()
    {
        var window = Open("a");
        window.MayClose = false;
        Back();
        // Allows closing again before the lock is set, so that the next press is held back by the
        // lock alone.
        window.MayClose = true;
        _game.Facade.GetWindowSynchronizerMediator().AddAndLock(window);
        Back();
        Assert.True(_stack.IsTopStackWindow(window));
        _game.Facade.GetWindowSynchronizerMediator().UnLockUIWindowMediator(window);
        Back();
        Assert.False(_stack.HasSomeWindow);
        // With nothing on the stack a press must do nothing; the test fails here if it throws.
        Back();
    }

    [AvaloniaFact]
    public void The_shared_back_button_shows_while_the_top_window_has_none()
    {
        Open("plain");
        Assert.True(_backButton.IsActive);
        var own = Open("own", hasOwnButton: true);
        Assert.False(_backButton.IsActive);
        // Closing the window with its own button uncovers "plain", so the shared button has to
        // come back without a new window being opened.
        own.Close();
        Assert.True(_backButton.IsActive);
        Back();
        // An empty stack hides the button as well.
        Assert.False(_backButton.IsActive);
    }

    private void Back() => _game.Facade.SendNotification(ApplicationEvents.BackAreaPressed);

    private ProbeWindowMediator Open(string name, bool hasOwnButton = false)
    {
        var window = new ProbeWindow();
        _game.Host.Canvas.uiRoot.Children.Add(window);
        var mediator = new ProbeWindowMediator(name, window, _game.Facade) { HasOwnButton = hasOwnButton };
        mediator.Show();
        return mediator;
    }

    /// <summary>
    /// Registered under IBackButton.MediatorName, so whoever looks up the back button by that name
    /// reaches this one, which just remembers the last state it was given.
    /// </summary>
    private sealed class BackButton(IFacade facade) : Mediator(IBackButton.MediatorName, facade), IBackButton
    {
        public bool IsActive { get; private set; }

        public void SetCloseButtonActive(bool isActive) => IsActive = isActive;
    }
}
