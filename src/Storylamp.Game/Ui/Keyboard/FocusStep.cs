using Avalonia;
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.VisualTree;

namespace Storylamp.Game.Ui;

/// <summary>Where Tab and the arrows lead.</summary>
internal static class FocusStep
{
    /// <summary>How much more a control counts as away when it lies beside the arrow's way.</summary>
    private const double AsideFactor = 3;

    public static bool IsStep(Key key) => key is Key.Tab or Key.Left or Key.Right or Key.Up or Key.Down;

    /// <summary>The next stop after the focused control; the first one when there is none.</summary>
    public static Control? Find(Key key, bool isBack, Control? from, List<Control> stops)
    {
        if (from == null)
            return isBack ? stops.LastOrDefault() : stops.FirstOrDefault();
        if (key != Key.Tab)
        {
            // What a list has out of sight comes before a bar that lies over the list.
            var list = from.GetVisualAncestors().OfType<ScrollViewer>().LastOrDefault();
            return FindTowards(DirectionOf(key), from, stops.Where(stop => list?.IsVisualAncestorOf(stop) == true))
                ?? FindTowards(DirectionOf(key), from, stops);
        }
        var index = stops.IndexOf(from) + (isBack ? -1 : 1);
        return stops[(index + stops.Count) % stops.Count];
    }

    private static Control? FindTowards(Vector direction, Control from, IEnumerable<Control> stops) => stops
        .Where(stop => stop != from)
        .Select(stop => (Stop: stop, Way: WayBetween(from, stop)))
        .Select(stop => (stop.Stop, Ahead: Vector.Dot(stop.Way, direction), Aside: Math.Abs(Vector.Cross(stop.Way, direction))))
        .Where(stop => stop.Ahead > 1 && stop.Ahead * AsideFactor > stop.Aside)
        .OrderBy(stop => stop.Ahead + AsideFactor * stop.Aside)
        .FirstOrDefault().Stop;

    /// <summary>The gap between two controls; nothing in the direction in which they stand side by side.</summary>
    private static Vector WayBetween(Control from, Control to)
    {
        var (a, b) = (new Rect(from.Bounds.Size), new Rect(to.TranslatePoint(default, from) ?? default, to.Bounds.Size));
        return new Vector(Gap(a.Left, a.Right, b.Left, b.Right), Gap(a.Top, a.Bottom, b.Top, b.Bottom));
    }

    private static double Gap(double start, double end, double otherStart, double otherEnd) =>
        otherStart >= end ? otherStart - end + 2 : otherEnd <= start ? otherEnd - start - 2 : 0;

    private static Vector DirectionOf(Key key) => key switch
    {
        Key.Left => new Vector(-1, 0),
        Key.Right => new Vector(1, 0),
        Key.Up => new Vector(0, -1),
        _ => new Vector(0, 1),
    };
}
