/*
 * Swallows a press that comes soon after and close to an earlier one whose button has since gone.
 * It sees presses as they tunnel down from the stage, before the controls beneath do.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Interactivity;
using Avalonia.VisualTree;

namespace Storylamp.Engine.Controls;

/// <summary>
/// Whoever double-clicks means one button. If the first click has closed its window, the second one is not for what lay
/// behind it.
/// </summary>
internal sealed class SecondClick
{
    private const double Time = 0.4;
    private const double Reach = 40;

    private readonly Control _stage;
    private Button? _clicked;
    private Point _at;
    private double _since;

    public SecondClick(Control stage)
    {
        _stage = stage;
        stage.AddHandler(InputElement.PointerPressedEvent, OnPressed, RoutingStrategies.Tunnel);
    }

    private void OnPressed(object? sender, PointerPressedEventArgs e)
    {
        // Time is the loop's unscaled time, so a slowed or halted game does not stretch the limit.
        if (e.Source is not Visual source || Motion.GetTweens(source)?.Loop.UnscaledTime is not { } now)
            return;
        var place = e.GetPosition(_stage);
        // A swallowed press is not remembered: after a press at 10.0 s, one at 10.3 is swallowed
        // and one at 10.5 passes.
        if (_clicked != null && IsGone(_clicked) && now - _since < Time && Point.Distance(place, _at) < Reach)
            e.Handled = true;
        else
            (_clicked, _at, _since) = (source.FindAncestorOfType<Button>(includeSelf: true), place, now);
    }

    /// <summary>
    /// One ancestor that takes no hits is enough, even while the button is still seen.
    /// </summary>
    private static bool IsGone(Button button) => !button.IsEffectivelyVisible || !button.IsAttachedToVisualTree()
        || button.GetSelfAndVisualAncestors().OfType<InputElement>().Any(part => !part.IsHitTestVisible);
}
