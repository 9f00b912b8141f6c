using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Input;
using Avalonia.Interactivity;
using Avalonia.VisualTree;
using Storylamp.Engine.Controls;
using Storylamp.Engine.Loop;

namespace Storylamp.Game.Ui;

/// <summary>
/// Gives the keyboard to the window in front, and to nothing behind it. Tab and the arrows go from control to control. Enter
/// and Space press the one with the ring, or else mean what the window says; digits choose, Escape goes back.
/// </summary>
internal sealed class WindowKeyboard
{
    /// <summary>A window that has just come presses no button for a key that was meant for the one before it.</summary>
    private const double SettleSeconds = 0.4;

    /// <summary>What had the focus may come back that much later than its page, as the icons of the lobby do.</summary>
    private const double ReturnSeconds = 1;

    private const double SecondsBetweenLooks = 0.1;

    private readonly CommonCanvas _canvas;
    private readonly FocusTrail _trail = new();
    private readonly HashSet<Key> _held = [];
    private FrontPage _front;
    private double _frontSince;
    private double _nextLook;
    private (Control? Control, NavigationMethod Method) _lastFocus;
    private (Control? Control, NavigationMethod Method) _returning;
    private Matrix? _lastPlace;
    private TopLevel? _root;

    public WindowKeyboard(CommonCanvas canvas)
    {
        _canvas = canvas;
        _front = new FrontPage(canvas, null);
        canvas.AttachedToVisualTree += (_, _) => Listen();
        canvas.DetachedFromVisualTree += (_, _) => Ignore();
        canvas.EachFrame(Look);
    }

    private double Now => _canvas.Tweens().Loop.UnscaledTime;

    private bool HasSettled => Now - _frontSince >= SettleSeconds;

    private Control? Focused => _root?.FocusManager?.GetFocusedElement() as Control;

    private void Listen()
    {
        _root = TopLevel.GetTopLevel(_canvas)!;
        _root.AddHandler(InputElement.KeyDownEvent, OnKeyDown, RoutingStrategies.Tunnel);
        _root.AddHandler(InputElement.KeyDownEvent, OnKeyLeftByField);
        _root.AddHandler(InputElement.KeyUpEvent, OnKeyUp, RoutingStrategies.Tunnel);
        _root.AddHandler(InputElement.GotFocusEvent, OnGotFocus);
        (_root as WindowBase)?.Deactivated += ForgetHeldKeys;
    }

    private void Ignore()
    {
        _root!.RemoveHandler(InputElement.KeyDownEvent, OnKeyDown);
        _root.RemoveHandler(InputElement.KeyDownEvent, OnKeyLeftByField);
        _root.RemoveHandler(InputElement.KeyUpEvent, OnKeyUp);
        _root.RemoveHandler(InputElement.GotFocusEvent, OnGotFocus);
        (_root as WindowBase)?.Deactivated -= ForgetHeldKeys;
        _root = null;
    }

    private void Look(FrameLoop loop)
    {
        if (loop.UnscaledTime < _nextLook)
            return;
        _nextLook = loop.UnscaledTime + SecondsBetweenLooks;
        FollowFront();
        AwaitReturning();
        FollowMotion();
    }

    /// <summary>Moves the focus along when another page has come to the front.</summary>
    private void FollowFront()
    {
        var front = FrontPage.Find(_canvas);
        if (front == _front)
            return;
        var last = _lastFocus;
        var left = last.Control == null ? _returning : last;
        // Between two pages there may be none for a moment.
        if (_front.Window != null)
            _trail.Leave(_front.Page, left.Control, left.Method);
        (_front, _frontSince, _lastFocus, _returning) = (front, Now, default, default);
        var (returning, method) = front.Window == null ? default : _trail.Return(front.Page);
        var stops = front.GetStops(_canvas);
        if (returning != null && stops.Contains(returning))
        {
            GiveBack(returning, method);
            return;
        }
        _returning = (returning, method);
        // A page may take the focus while it is still on its way to the front.
        if (returning == null && Focused is { } focused && stops.Contains(focused))
        {
            if (last.Control == focused)
                _lastFocus = last;
            return;
        }
        _root!.FocusManager!.Focus(front.Window?.mainButton ?? stops.Find(front.Page.IsVisualAncestorOf));
    }

    private void AwaitReturning()
    {
        if (Now - _frontSince > ReturnSeconds)
            _returning = default;
        if (_returning is not ({ } control, var method) || !_front.GetStops(_canvas).Contains(control))
            return;
        _returning = default;
        GiveBack(control, method);
    }

    private static void GiveBack(Control control, NavigationMethod method)
    {
        control.Focus(method);
        // The list may stand elsewhere now.
        if (method == NavigationMethod.Tab)
            FocusView.ShowWhole(control);
    }

    /// <summary>The ring moves along with its control, but what is cut off at its edges does not.</summary>
    private void FollowMotion()
    {
        var place = Focused is { } focused ? focused.TransformToVisual(_canvas) : null;
        if (place != _lastPlace)
            AdornerLayer.GetAdornerLayer(_canvas)?.InvalidateArrange();
        _lastPlace = place;
    }

    private void OnGotFocus(object? sender, FocusChangedEventArgs e)
    {
        FollowFront();
        // When the focused control is hidden, the focus goes somewhere by itself; that is not the player's doing.
        if (e.NavigationMethod != NavigationMethod.Unspecified)
            (_lastFocus, _returning) = ((e.Source as Control, e.NavigationMethod), default);
    }

    private void OnKeyDown(object? sender, KeyEventArgs e)
    {
        var isElsewhere = e.Source is Visual source && source != _root && !_canvas.IsVisualAncestorOf(source);
        if (isElsewhere || (e.KeyModifiers & ~KeyModifiers.Shift) != 0)
            return;
        FollowFront();
        var isFirst = _held.Add(e.Key);
        if (FocusStep.IsStep(e.Key))
            _front.Window?.Reveal();
        var stops = _front.GetStops(_canvas);
        var focused = Focused is { } control && stops.Contains(control) ? control : null;
        if (focused is TextBox field && !LeavesField(e.Key, field))
            return;
        var isChosen = focused?.Classes.Contains(":focus-visible") == true;
        if (FocusStep.IsStep(e.Key))
        {
            e.Handled = true;
            // The first step only shows where the focus is; what has it already must lose it for that.
            if (focused != null && !isChosen)
                _root!.FocusManager!.Focus(null);
            else
                focused = FocusStep.Find(e.Key, e.KeyModifiers == KeyModifiers.Shift, focused, stops);
            if (focused == null && e.Key != Key.Tab)
                _front.Scroll(FocusStep.DirectionOf(e.Key));
            if (focused?.Focus(NavigationMethod.Tab) == true)
                FocusView.ShowWhole(focused);
        }
        else if (e.Key is Key.Enter or Key.Space)
        {
            // The control with the ring knows what the key means; one that was only tapped does not get it.
            e.Handled = !isChosen || !isFirst || !HasSettled;
            if (!isChosen && isFirst)
                Confirm();
        }
        else if (e.Key is Key.PageUp or Key.PageDown)
        {
            e.Handled = true;
            _front.Scroll(FocusStep.DirectionOf(e.Key));
        }
        else if (e.Key == Key.Escape)
        {
            e.Handled = true;
            if (isFirst)
                GoBack();
        }
        else if (isFirst && DigitOf(e.Key) is { } digit)
        {
            e.Handled = true;
            _front.Window?.Choose(digit - 1);
        }
    }

    /// <summary>Enter ends what is typed into a field, if the field itself makes nothing of it.</summary>
    private void OnKeyLeftByField(object? sender, KeyEventArgs e)
    {
        if (e is not { Handled: false, Key: Key.Enter, Source: TextBox })
            return;
        e.Handled = true;
        Confirm();
    }

    private void OnKeyUp(object? sender, KeyEventArgs e)
    {
        _held.Remove(e.Key);
        // A button takes the space bar when it is let go; it must have been pressed there, too.
        e.Handled |= e.Source is Button { IsPressed: false };
    }

    private void ForgetHeldKeys(object? sender, EventArgs e) => _held.Clear();

    private void Confirm()
    {
        if (_front.Window is not { } window || window.Confirm() || !HasSettled)
            return;
        if (window.mainButton is { } button && _front.GetStops(_canvas).Contains(button))
            button.RaiseEvent(new RoutedEventArgs(Button.ClickEvent));
    }

    private void GoBack()
    {
        if (_front.Window is { } window)
            window.GoBack();
        else
            GameView.GetFacade(_canvas)?.SendNotification(ApplicationEvents.BackAreaPressed);
    }

    private static bool LeavesField(Key key, TextBox field) =>
        key is Key.Escape or Key.Tab || (key is Key.Up or Key.Down && !field.AcceptsReturn);

    private static int? DigitOf(Key key) => key switch
    {
        >= Key.D1 and <= Key.D9 => key - Key.D0,
        >= Key.NumPad1 and <= Key.NumPad9 => key - Key.NumPad0,
        _ => null,
    };
}
