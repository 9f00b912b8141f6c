using Avalonia;
using Avalonia.Controls;
using Avalonia.VisualTree;

namespace Storylamp.Game.Ui;

/// <summary>Brings what has the ring to where it is seen.</summary>
internal static class FocusView
{
    /// <summary>Around the control: a bar may lie over the list's edge, and what comes next should be guessed.</summary>
    private const double Room = 240;

    /// <summary>Scrolls all that the control stands in.</summary>
    public static void ShowWhole(Control control)
    {
        foreach (var viewer in control.GetVisualAncestors().OfType<ScrollViewer>())
        {
            if (control.TransformToVisual(viewer) is not { } transform)
                continue;
            var place = new Rect(control.Bounds.Size).TransformToAABB(transform);
            viewer.Offset += new Vector(
                WayTo(place.Left, place.Right, viewer.Viewport.Width), WayTo(place.Top, place.Bottom, viewer.Viewport.Height));
        }
    }

    private static double WayTo(double start, double end, double length)
    {
        var room = Math.Clamp((length - (end - start)) / 2, 0, Room);
        return start < room ? start - room : Math.Clamp(end + room - length, 0, start - room);
    }
}
