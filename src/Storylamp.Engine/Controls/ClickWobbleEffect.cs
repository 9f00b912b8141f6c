/*
 * Setting the attached property on a control hooks its pointer press and capture loss, and each
 * handler tweens the scale of the control's look, down on press and back to 1 afterwards. No state
 * is kept per control beyond the property itself.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Interactivity;
using Avalonia.VisualTree;
using Storylamp.Engine.Tweens;

namespace Storylamp.Engine.Controls;

/// <summary>
/// Lets a control give way under the pointer and spring back. What moves is its look: what its template has in a panel, which stays
/// as the hit area.
/// </summary>
public static class ClickWobbleEffect
{
    public const double ButtonPressScale = 0.95;
    public const double ButtonScaleDuration = 0.1;

    public static readonly AttachedProperty<bool> IsEnabledProperty =
        AvaloniaProperty.RegisterAttached<Control, bool>("IsEnabled", typeof(ClickWobbleEffect));

    static ClickWobbleEffect() => IsEnabledProperty.Changed.AddClassHandler<Control>((control, change) =>
    {
        // Removing first keeps a control from ever holding the handlers twice.
        control.RemoveHandler(InputElement.PointerPressedEvent, OnPressed);
        control.RemoveHandler(InputElement.PointerCaptureLostEvent, OnReleased);
        if (!change.GetNewValue<bool>())
            return;
        control.AddHandler(InputElement.PointerPressedEvent, OnPressed, RoutingStrategies.Bubble, handledEventsToo: true);
        // Capture ends on an ordinary release, but also when Dragger captures the pointer for a
        // scrolling ancestor, so the look springs back in both cases.
        control.AddHandler(InputElement.PointerCaptureLostEvent, OnReleased, RoutingStrategies.Direct, handledEventsToo: true);
    });

    public static void SetIsEnabled(Control control, bool value) => control.SetValue(IsEnabledProperty, value);

    public static bool GetIsEnabled(Control control) => control.GetValue(IsEnabledProperty);

    private static void OnPressed(object? sender, PointerPressedEventArgs e) =>
        Scale((Control)sender!, ButtonPressScale, Ease.OutQuad);

    private static void OnReleased(object? sender, PointerCaptureLostEventArgs e) => Scale((Control)sender!, 1, Ease.OutBack);

    private static void Scale(Control control, double scale, Easing easing)
    {
        // Before the template is applied there is no visual child, and nothing moves.
        if (Motion.GetTweens(control) is not { } tweens || control.GetVisualChildren().FirstOrDefault() is not { } area)
            return;
        // Without a panel, or with an empty one, the template's root itself is scaled.
        var look = (area as Panel)?.Children.FirstOrDefault() ?? area;
        // A tap shorter than 0.1 seconds releases mid-press; two tweens would then pull the scale
        // towards 0.95 and 1 at once.
        tweens.Kill(look);
        tweens.ScaleTo(look, scale, ButtonScaleDuration).Ease(easing).Unscaled();
    }
}
