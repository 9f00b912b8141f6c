using Avalonia;

namespace Storylamp.Engine.Pictures;

/// <summary>
/// How pictures bend that lie on one surface, as hair in the wind: some heights of it each go a way of their own, and what
/// lies between two of them follows both.
/// </summary>
public sealed class Bend
{
    private readonly (double Top, Matrix Way)[] _strips;

    /// <param name="heights">From the top down, with the way that what lies there goes.</param>
    public Bend(params IReadOnlyList<(double Height, Vector Way)> heights)
    {
        var between = heights.Zip(heights.Skip(1), (upper, lower) => (upper.Height, Between(upper, lower)));
        _strips =
        [
            (double.NegativeInfinity, Matrix.CreateTranslation(heights[0].Way)),
            .. between,
            (heights[^1].Height, Matrix.CreateTranslation(heights[^1].Way)),
        ];
    }

    /// <summary>Between which sides of the surface it bends something.</summary>
    public (double Left, double Right) Sides { get; init; } = (double.NegativeInfinity, double.PositiveInfinity);

    /// <summary>What of the picture lies between the sides, in strips that join one another.</summary>
    /// <param name="picture">Its place on the surface, where it is neither turned nor bent.</param>
    /// <param name="onwards">Leads from the surface to where it is seen.</param>
    public IEnumerable<PlacedPicture> Of(PlacedPicture picture, Matrix onwards)
    {
        var columns = (
            Begin: Math.Max((Sides.Left - picture.Place.M31) / picture.Place.M11, picture.Columns.Begin),
            End: Math.Min((Sides.Right - picture.Place.M31) / picture.Place.M11, picture.Columns.End));
        for (var i = 0; i < _strips.Length && columns.Begin < columns.End; i++)
        {
            var begin = Math.Max(RowAt(_strips[i].Top), picture.Rows.Begin);
            var end = i + 1 < _strips.Length ? Math.Min(RowAt(_strips[i + 1].Top), picture.Rows.End) : picture.Rows.End;
            if (begin < end)
                yield return picture with { Place = picture.Place * _strips[i].Way * onwards, Rows = (begin, end), Columns = columns };
        }

        double RowAt(double height) => (height - picture.Place.M32) / picture.Place.M22;
    }

    private static Matrix Between((double Height, Vector Way) upper, (double Height, Vector Way) lower)
    {
        var change = (lower.Way - upper.Way) / (lower.Height - upper.Height);
        var start = upper.Way - (change * upper.Height);
        return new Matrix(1, 0, change.X, 1 + change.Y, start.X, start.Y);
    }
}
