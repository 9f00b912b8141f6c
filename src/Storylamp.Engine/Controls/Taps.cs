using Avalonia;
using Avalonia.Controls;
using Avalonia.Input;

namespace Storylamp.Engine.Controls;

/// <summary>Taps that count each time, however fast they follow one another, and though the finger moves a little.</summary>
public static class Taps
{
    /// <summary>How far a finger may move, in the control's units.</summary>
    private const double Reach = 60;

    /// <summary>Calls back for each tap on the control that nothing on it has taken.</summary>
    public static void WhenTapped(this Control control, Action<PointerEventArgs> tapped)
    {
        Point? start = null;
        control.PointerPressed += (_, e) => start = e.Properties.IsLeftButtonPressed ? e.GetPosition(control) : null;
        control.PointerCaptureLost += (_, _) => start = null;
        control.PointerReleased += (_, e) =>
        {
            var isTap = start is { } point && Point.Distance(point, e.GetPosition(control)) < Reach;
            start = null;
            if (isTap)
                tapped(e);
        };
    }
}
