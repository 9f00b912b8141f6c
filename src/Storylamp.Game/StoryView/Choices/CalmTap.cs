using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Interactivity;
using Storylamp.Engine.Controls;

namespace Storylamp.Game.StoryView;

/// <summary>
/// Keeps an answer that cannot be taken back from who only reads on, one tap after the other, and has not seen yet what has come
/// there.
/// </summary>
internal static class CalmTap
{
    private const double PauseSeconds = 0.6;

    /// <summary>Lets the control, and all that lies in it, take a tap only after a pause.</summary>
    public static void WantCalmTaps(this Control control)
    {
        var last = double.NegativeInfinity;
        control.AddHandler(InputElement.PointerPressedEvent, (_, e) =>
        {
            var now = control.Tweens().Loop.UnscaledTime;
            e.Handled |= now - last < PauseSeconds;
            last = now;
        }, RoutingStrategies.Tunnel, handledEventsToo: true);
    }
}
