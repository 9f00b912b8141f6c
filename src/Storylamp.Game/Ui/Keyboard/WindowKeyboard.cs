using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Input;
using Avalonia.Interactivity;
using Avalonia.VisualTree;

namespace Storylamp.Game.Ui;

/// <summary>
/// Gives the keyboard to the window in front, and to nothing behind it. Tab and the arrows go from control to control. Enter
/// and Space press the one with the ring, or else mean what the window says; digits choose, Escape goes back. What costs
/// something is pressed with the ring alone, and a window that has just come by itself takes no key and no tap. Who reads on
/// with one key after the other settles nothing that stays.
/// </summary>
internal sealed class WindowKeyboard
{
    private readonly CommonCanvas _canvas;
    private readonly FrontFocus _front;
    private readonly HashSet<Key> _held = [];
    private TopLevel? _root;

    public WindowKeyboard(CommonCanvas canvas)
    {
        _canvas = canvas;
        _front = new FrontFocus(canvas);
        canvas.AttachedToVisualTree += (_, _) => Listen();
        canvas.DetachedFromVisualTree += (_, _) => Ignore();
        canvas.AddHandler(InputElement.PointerPressedEvent, OnPointerPressed, RoutingStrategies.Tunnel);
        canvas.AddHandler(InputElement.PointerReleasedEvent, OnPointerReleased, RoutingStrategies.Tunnel);
    }

    public bool TakesTaps => _front.TakesTaps;

    public void OnOpened(Control window) => _front.OnOpened(window);

    /// <summary>In a chapter Enter reads on, again and again, and so it never shows the way to a price.</summary>
    private bool IsReading => GameView.GetFacade(_canvas)?.FindCurrentGameStateProxy()?.IsChapter() == true;

    private void Listen()
    {
        _root = TopLevel.GetTopLevel(_canvas)!;
        _root.AddHandler(InputElement.KeyDownEvent, OnKeyDown, RoutingStrategies.Tunnel);
        _root.AddHandler(InputElement.KeyDownEvent, OnKeyLeftByField);
        _root.AddHandler(InputElement.KeyUpEvent, OnKeyUp, RoutingStrategies.Tunnel);
        _root.AddHandler(InputElement.TextInputEvent, OnTextInput, RoutingStrategies.Tunnel);
        _root.AddHandler(InputElement.GotFocusEvent, _front.OnGotFocus);
        (_root as WindowBase)?.Deactivated += ForgetHeldKeys;
    }

    private void Ignore()
    {
        _root!.RemoveHandler(InputElement.KeyDownEvent, OnKeyDown);
        _root.RemoveHandler(InputElement.KeyDownEvent, OnKeyLeftByField);
        _root.RemoveHandler(InputElement.KeyUpEvent, OnKeyUp);
        _root.RemoveHandler(InputElement.TextInputEvent, OnTextInput);
        _root.RemoveHandler(InputElement.GotFocusEvent, _front.OnGotFocus);
        (_root as WindowBase)?.Deactivated -= ForgetHeldKeys;
        _root = null;
    }

    private void OnKeyDown(object? sender, KeyEventArgs e)
    {
        if (IsElsewhere(e))
            return;
        if ((e.KeyModifiers & ~KeyModifiers.Shift) != 0)
        {
            // The button with the focus would take it, and pay.
            e.Handled |= e.Key is Key.Enter or Key.Space && e.Source is not TextBox;
            return;
        }
        var page = _front.Page;
        var isFirst = _held.Add(e.Key);
        if (IsReading)
            _front.OnRead();
        if (FocusStep.IsStep(e.Key))
            page.Window?.Reveal();
        var stops = page.GetStops(_canvas);
        var focused = _front.Focused is { } control && stops.Contains(control) ? control : null;
        // The field for a name leaves the middle of the stage to the story.
        var window = page.Window is { isForGood: true } front ? front : focused?.FindAncestorOfType<UIWindow>();
        var lasting = window?.isForGood == true ? window : null;
        if (_front.IsReadOn(e.Key, lasting, out var isFirstThere) && lasting != null)
        {
            e.Handled = true;
            return;
        }
        // Who reads slowly has paused, too, and may not know yet that something is to be chosen.
        if (isFirstThere && e.Key is Key.Enter or Key.Space && focused is not TextBox && lasting != null && (_front.Ringed ?? lasting.mainButton) is { } chosen)
        {
            e.Handled = true;
            _front.Introduce(chosen);
            return;
        }
        if (focused is TextBox field && !LeavesField(e.Key, field))
            return;
        if (e.Key is not (Key.Enter or Key.Space) && !FocusStep.IsStep(e.Key))
            _front.WithdrawOffer();
        var isChosen = focused != null && _front.Ringed == focused;
        if (FocusStep.IsStep(e.Key))
        {
            e.Handled = true;
            // The first step only shows where the focus is.
            if (focused == null || isChosen)
                focused = FocusStep.Find(e.Key, e.KeyModifiers == KeyModifiers.Shift, focused, stops);
            if (focused == null && e.Key != Key.Tab)
                page.Scroll(FocusStep.DirectionOf(e.Key));
            if (focused == null)
                return;
            _front.MoveTo(focused);
            // Icons over the page may have left with its head, and come after what lies in it.
            if (e.Key == Key.Tab && !page.Page.IsVisualAncestorOf(focused))
                page.ShowHead();
        }
        else if (e.Key is Key.Enter or Key.Space)
        {
            isChosen = isChosen && !FrontPage.IsText(focused!) && focused != page.Window?.selectedButton;
            // The control with the ring knows what the key means; one that was only tapped does not get it.
            e.Handled = !isChosen || !isFirst || !_front.HasSettled || !_front.Accepts();
            if (!e.Handled)
                _front.OnPressed();
            // What is chosen already stays so, and would keep silent.
            if (!e.Handled && focused is RadioButton { IsChecked: true })
                focused.AnnounceNameAgain();
            if (!isChosen && isFirst)
                Confirm();
        }
        else if (e.Key is Key.PageUp or Key.PageDown)
        {
            e.Handled = true;
            page.Scroll(FocusStep.DirectionOf(e.Key));
        }
        else if (e.Key == Key.Escape)
        {
            e.Handled = true;
            if (isFirst && _front.IsKnown)
                GoBack(window ?? page.Window);
        }
        else if (isFirst && DigitOf(e.Key) is { } digit && page.Window?.FindChoice(digit - 1) is { } choice)
        {
            e.Handled = true;
            if (_front.IsKnown)
                Choose(choice, page.Window);
        }
    }

    /// <summary>What is typed goes into the only field there is, also while a button has the ring.</summary>
    private void OnTextInput(object? sender, TextInputEventArgs e)
    {
        if (IsElsewhere(e) || e.Source is TextBox || _front.Page.GetStops(_canvas).OfType<TextBox>().ToList() is not [var field])
            return;
        e.Handled = true;
        field.Focus(NavigationMethod.Pointer);
        field.RaiseEvent(new TextInputEventArgs { RoutedEvent = InputElement.TextInputEvent, Text = e.Text });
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

    private void OnPointerPressed(object? sender, PointerPressedEventArgs e) =>
        e.Handled |= !_front.TakesTap(e.GetPosition(_canvas), FindButton(e));

    private void OnPointerReleased(object? sender, PointerReleasedEventArgs e)
    {
        // One that was not taken opens nothing.
        if (FindButton(e) is { IsPressed: true })
            _front.OnPressed();
    }

    private bool IsElsewhere(RoutedEventArgs e) => e.Source is Visual source && source != _root && !_canvas.IsVisualAncestorOf(source);

    private static Button? FindButton(RoutedEventArgs e) => (e.Source as Visual)?.FindAncestorOfType<Button>(includeSelf: true);

    /// <summary>Enter then means what the digit has chosen, and no longer what had the ring.</summary>
    private void Choose(Button choice, UIWindow window)
    {
        if (_front.Focused != choice)
            _front.Release();
        Press(choice, isOffered: true);
        if (choice is ToggleButton { IsChecked: true } && window.mainButton is { } button)
            _front.OfferSoon(button);
    }

    private void Confirm()
    {
        if (_front.Page.Window is not { } window || !_front.IsKnown || window.Confirm() || !_front.HasSettled)
            return;
        var isOffered = (_front.IsAskedFor || window.isHome) && !IsReading;
        if (window.mainButton is { } button and not RadioButton { IsChecked: true } && button != window.selectedButton && !_front.IsGivenBack)
        {
            Press(button, isOffered);
            return;
        }
        List<Button> picks = window.mainButton == null ? [.. Enumerable.Range(0, 9).Select(window.FindChoice).OfType<Button>()] : [];
        if (!IsReading || _front.IsAskedFor || picks.Count > 0)
            Answer(picks, isOffered);
        else
            ShowNext(null, isOffered);
    }

    /// <summary>
    /// Where no button is the one to press, a key means the one that the player was told has the focus, but shows the ring on it
    /// first.
    /// </summary>
    /// <param name="picks">What the digits choose. It means one of these then: the first that is free, and of a kind of which none is chosen.</param>
    private void Answer(List<Button> picks, bool isOffered)
    {
        var stops = _front.Page.GetStops(_canvas);
        var told = _front.Focused is Button focused && stops.Contains(focused) && focused != _front.Page.Window?.selectedButton
            ? focused
            : _front.Page.FindFirstOfEquals();
        var chosen = picks.OfType<RadioButton>().Where(pick => pick.IsChecked == true).Select(pick => pick.GroupName).ToList();
        var open = picks.Where(pick => stops.Contains(pick) && !chosen.Contains((pick as RadioButton)?.GroupName));
        ShowNext(open.OrderBy(pick => Price.Of(pick) != null).ThenBy(pick => pick != told).FirstOrDefault() ?? told, isOffered);
    }

    /// <summary>
    /// Shows the ring on what the next key presses. That is the way out where the player would pay for what they have not asked
    /// for, or pay real money: only Tab and the arrows lead there.
    /// </summary>
    private void ShowNext(Button? button, bool isOffered)
    {
        if (button != null && (Price.Of(button) == null || (isOffered && !Price.IsRealMoney(button))))
            _front.Offer(button);
        else if (_front.Page.FindWayOut(_canvas) is { } wayOut)
            _front.Offer(wayOut);
        else if (button != null)
            _front.Refuse(button);
    }

    /// <summary>Presses a button on which the ring need not stand. One that costs something only gets ready for it.</summary>
    private void Press(Button? button, bool isOffered = false)
    {
        if (button == null || !_front.Page.GetStops(_canvas).Contains(button))
            return;
        if (Price.Of(button) != null)
            ShowNext(button, isOffered);
        else if (button is ToggleButton option)
            option.IsChecked = true;
        else
            button.RaiseEvent(new RoutedEventArgs(Button.ClickEvent));
    }

    private void GoBack(UIWindow? window)
    {
        if (window != null)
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
