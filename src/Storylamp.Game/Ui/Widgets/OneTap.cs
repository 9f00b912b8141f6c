/*
 * Shuts a control to the pointer by turning off its hit testing at the first click or tap, and
 * opens it again in the callback from Presence. IsHitTestVisible is the whole state: the key
 * filter reads it too.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Interactivity;
using Storylamp.Engine.Controls;

namespace Storylamp.Game.Ui;

/// <summary>Lets a control take one tap each time it is shown, so that an impatient finger buys nothing twice.</summary>
public static class OneTap
{
    public static readonly AttachedProperty<bool> IsEnabledProperty =
        AvaloniaProperty.RegisterAttached<Control, bool>("IsEnabled", typeof(OneTap));

    static OneTap() => IsEnabledProperty.Changed.AddClassHandler<Control>((control, change) =>
    {
        if (!change.GetNewValue<bool>())
            return;
        Presence.Watch(control, () => control.IsHitTestVisible = true, () => { });
        // Handled events count as well, since a button may mark its own input as handled before it
        // gets here.
        control.AddHandler(Button.ClickEvent, Close, RoutingStrategies.Bubble, handledEventsToo: true);
        control.AddHandler(InputElement.TappedEvent, Close, RoutingStrategies.Bubble, handledEventsToo: true);
        // Hit testing stops only the pointer. Tunnelling lets the filter mark Enter and Space as
        // handled before the button would turn them into a click.
        control.AddHandler(InputElement.KeyDownEvent, KeepFromClicking, RoutingStrategies.Tunnel);
    });

    public static void SetIsEnabled(Control control, bool value) => control.SetValue(IsEnabledProperty, value);

    public static bool GetIsEnabled(Control control) => control.GetValue(IsEnabledProperty);

    /// <summary>A button that was tapped has the keyboard, too.</summary>
    private static void KeepFromClicking(object? sender, KeyEventArgs e) =>
        e.Handled |= e.Key is Key.Enter or Key.Space && !((Control)sender!).IsHitTestVisible;

    private static void Close(object? sender, RoutedEventArgs e) => ((Control)sender!).IsHitTestVisible = false;
}
