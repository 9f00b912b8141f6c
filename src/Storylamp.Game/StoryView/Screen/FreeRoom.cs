using Avalonia;

namespace Storylamp.Game.StoryView;

/// <summary>Finds out where something may lie over a story for a while.</summary>
public static class FreeRoom
{
    /// <summary>Above are the menus.</summary>
    private const double Top = 168;

    private const double GapAboveWords = 16;

    /// <summary>So many units lie between two heights that are tried.</summary>
    private const double Step = 8;

    /// <summary>The height at which it covers no face, or as little as can be, next to where it is now.</summary>
    /// <param name="place">Where it is now.</param>
    /// <param name="faces">Where faces are seen.</param>
    /// <param name="topOfWords">Where the words begin.</param>
    public static double Find(Rect place, IReadOnlyCollection<Rect> faces, double topOfWords)
    {
        var lowest = Math.Max(topOfWords - GapAboveWords - place.Height, Top);
        return Enumerable.Range(0, (int)((lowest - Top) / Step) + 1).Select(step => Top + (step * Step))
            .Prepend(Math.Clamp(place.Y, Top, lowest)).MinBy(CostOf);

        double CostOf(double y) => Math.Abs(y - place.Y) + faces.Select(face => face.Intersect(place.WithY(y))).Sum(covered => covered.Width * covered.Height);
    }
}
