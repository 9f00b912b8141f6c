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

    public static Vector DirectionOf(Key key) => key switch
    {
        Key.Left => new Vector(-1, 0),
        Key.Right => new Vector(1, 0),
        Key.Up or Key.PageUp => new Vector(0, -1),
        _ => new Vector(0, 1),
    };

    /// <summary>The next stop after the focused control; the first one when there is none.</summary>
    public static Control? Find(Key key, bool isBack, Control? from, List<Control> stops)
    {
        if (from == null)
            return isBack ? stops.LastOrDefault() : stops.FirstOrDefault();
        if (key != Key.Tab)
        {
            // What a list has out of sight comes before a bar that lies over its end.
            var list = key is Key.Up or Key.Down ? from.GetVisualAncestors().OfType<ScrollViewer>().LastOrDefault() : null;
            return FindTowards(DirectionOf(key), from, stops.Where(stop => list?.IsVisualAncestorOf(stop) == true))
                ?? FindTowards(DirectionOf(key), from, stops);
        }
        var index = stops.IndexOf(from) + (isBack ? -1 : 1);
        return stops[(index + stops.Count) % stops.Count];
    }

    /// <summary>What lies nearest to where a control was that has gone.</summary>
    public static Control? FindNearest(Control gone, IEnumerable<Control> stops)
    {
        var place = gone.IsAttachedToVisualTree() ? PlaceOf(gone).Center : default;
        return stops.MinBy(stop => Point.Distance(PlaceOf(stop).Center, place));
    }

    private static Control? FindTowards(Vector direction, Control from, IEnumerable<Control> stops)
    {
        var place = PlaceOf(from);
        var ahead = stops
            .Where(stop => stop != from)
            .Select(stop => (Stop: stop, Place: PlaceOf(stop)))
            .Select(stop => (stop.Stop, stop.Place, Way: WayBetween(place, stop.Place, direction)))
            .Select(stop => (stop.Stop, stop.Place, Ahead: Vector.Dot(stop.Way, direction), Aside: Math.Abs(Vector.Cross(stop.Way, direction))))
            .Where(stop => stop.Ahead > 1 && (direction.X == 0 || IsOnWay(stop.Ahead, stop.Aside)))
            // What lies on a large picture comes before what lies around it.
            .OrderByDescending(stop => place.Contains(stop.Place))
            // Left and right keep to the row, however long its gaps are. Up and down reach every row, also a short one.
            .ThenByDescending(stop => direction.X == 0 ? IsOnWay(stop.Ahead, stop.Aside) : stop.Aside == 0)
            .ThenBy(stop => stop.Ahead + AsideFactor * stop.Aside)
            .ToList();
        // Coming from outside, one gets to a button on a picture before the picture, which is a button, too.
        return ahead.Find(stop => stop.Place.Contains(place) || !ahead.Exists(other => stop.Stop.IsVisualAncestorOf(other.Stop))).Stop;
    }

    private static bool IsOnWay(double ahead, double aside) => ahead * AsideFactor > aside;

    /// <summary>The gap between two controls; nothing in the direction in which they stand side by side. From middle to middle if one lies on the other.</summary>
    private static Vector WayBetween(Rect a, Rect b, Vector direction)
    {
        if (!a.Intersects(b))
            return new Vector(Gap(a.Left, a.Right, b.Left, b.Right), Gap(a.Top, a.Bottom, b.Top, b.Bottom));
        var way = b.Center - a.Center;
        // What a control lies on comes after everything else that lies there.
        return b.Contains(a) && Vector.Dot(way, direction) is > 0 and var ahead
            ? direction * (ahead + Math.Abs(Vector.Dot(new Vector(b.Width - a.Width, b.Height - a.Height), direction)) / 2)
            : way;
    }

    /// <summary>Where the player sees it; a control's own left is not theirs where one reads from the right.</summary>
    private static Rect PlaceOf(Control control) =>
        new Rect(control.Bounds.Size).TransformToAABB(control.TransformToVisual(control.FindAncestorOfType<CommonCanvas>()!) ?? default);

    /// <summary>Controls that reach into one another's line by less than half stand one after the other.</summary>
    private static double Gap(double start, double end, double otherStart, double otherEnd)
    {
        var overlap = Math.Min(end, otherEnd) - Math.Max(start, otherStart);
        if (overlap * 2 >= Math.Min(end - start, otherEnd - otherStart))
            return 0;
        return (Math.Max(-overlap, 0) + 2) * Math.Sign(otherStart + otherEnd - start - end);
    }
}
