using Avalonia;
using Storylamp.Engine.Pictures;

namespace Storylamp.Game.StoryView;

/// <summary>
/// Somebody who is painted together with their piano. It stands still, whatever their shoulders do, and their hands play:
/// the picture bends between the two.
/// </summary>
internal sealed class Pianist
{
    /// <summary>On the canvas: down to here everything goes with the trunk, and from there on it belongs to the piano.</summary>
    private const double Elbows = 640;
    private const double Keys = 880;

    /// <summary>Hands reach over the keys, and end there.</summary>
    private const double Fingers = 950;
    private const double Lid = 1010;

    /// <summary>In pixels: parts of the picture that bend in their own ways leave no gap.</summary>
    private const double Overlap = 1.5;

    /// <summary>In a second.</summary>
    private const double Notes = 2.7;
    /// <summary>How far a hand goes down for a loud one, and how high it is before.</summary>
    private const double Depth = 13;
    private const double Lift = 4;

    /// <summary>Where the hands are from left to right: each begins, is whole, and ends.</summary>
    private static readonly (double Begin, double From, double To, double End)[] Hands = [(-60, 10, 160, 220), (290, 345, 480, 535)];

    /// <summary>What each hand plays, over and over: 0 is a rest.</summary>
    private static readonly double[][] Tune = [[1, 0, 0.5, 0, 0.8, 0, 0.6, 0.4, 1, 0, 0, 0], [0, 0.7, 0.9, 0.6, 0, 0.8, 1, 0.5, 0, 0.6, 0.9, 0.4, 0.7, 0, 0, 0.8]];

    private static readonly double[] Columns = [-60, 10, 160, 220, 290, 345, 480, 535, 960];
    private static readonly double[] Rows = [Elbows, 760, Keys, Fingers, Lid];

    private readonly double[] _down = new double[Hands.Length];
    private readonly double[] _drawn = new double[Hands.Length];
    private double _time;

    public void Play(double seconds, bool hasFreeHands)
    {
        _time += seconds;
        var (note, share) = ((int)(_time * Notes), _time * Notes % 1);
        for (var hand = 0; hand < Hands.Length; hand++)
            _down[hand] = hasFreeHands ? (Depth * Tune[hand][note % Tune[hand].Length] * Math.Pow(Math.Sin(share * Math.PI), 2)) - Lift : 0;
    }

    /// <summary>Whether a hand is further than that from where it was drawn.</summary>
    public bool IsBehind(double distance) => _down.Zip(_drawn, (now, drawn) => Math.Abs(now - drawn)).Any(way => way > distance);

    public void Draw() => _down.CopyTo(_drawn, 0);

    /// <param name="picture">Where it lies on the canvas.</param>
    /// <param name="trunk">How the trunk moves.</param>
    /// <param name="onwards">Leads from the canvas to where it is seen.</param>
    public IEnumerable<PlacedPicture> Bent(PlacedPicture picture, Matrix trunk, Matrix onwards)
    {
        if (RowAt(Elbows) > picture.Rows.Begin)
            yield return picture with { Place = picture.Place * trunk * onwards, Rows = (picture.Rows.Begin, Math.Min(RowAt(Elbows), picture.Rows.End)) };
        foreach (var (top, bottom) in Rows.Zip(Rows.Skip(1)))
        {
            var rows = (Begin: Math.Max(RowAt(top) - Overlap, picture.Rows.Begin), End: Math.Min(RowAt(bottom) + Overlap, picture.Rows.End));
            foreach (var (left, right) in Columns.Zip(Columns.Skip(1)))
            {
                var columns = (Begin: Math.Max(ColumnAt(left), picture.Columns.Begin), End: Math.Min(ColumnAt(right) + Overlap, picture.Columns.End));
                if (rows.Begin < rows.End && columns.Begin < columns.End)
                    yield return picture with { Place = picture.Place * Between(new Rect(left, top, right - left, bottom - top), trunk) * onwards, Rows = rows, Columns = columns };
            }
        }
        if (RowAt(Lid) < picture.Rows.End)
            yield return picture with { Place = picture.Place * onwards, Rows = (Math.Max(RowAt(Lid) - Overlap, picture.Rows.Begin), picture.Rows.End) };

        double RowAt(double height) => (height - picture.Place.M32) / picture.Place.M22;

        double ColumnAt(double x) => (x - picture.Place.M31) / picture.Place.M11;
    }

    private static double Share(double at, double from, double to) => Math.Clamp((at - from) / (to - from), 0, 1);

    /// <summary>Leads a part of the canvas to where its corners go.</summary>
    private Matrix Between(Rect part, Matrix trunk)
    {
        var (corner, right, down) = (Way(part.TopLeft, trunk), Way(part.TopRight, trunk), Way(part.BottomLeft, trunk));
        var (across, along) = ((right - corner) / part.Width, (down - corner) / part.Height);
        return new Matrix(across.X, across.Y, along.X, along.Y,
            corner.X - (part.X * across.X) - (part.Y * along.X), corner.Y - (part.X * across.Y) - (part.Y * along.Y));
    }

    private Point Way(Point point, Matrix trunk)
    {
        var moved = point.Transform(trunk);
        var free = 1 - Share(point.Y, Elbows, Keys);
        var touch = Share(point.Y, Elbows, 760) * (1 - Share(point.Y, Fingers, Lid));
        var down = Hands.Zip(_down, (hand, depth) => depth * Share(point.X, hand.Begin, hand.From) * (1 - Share(point.X, hand.To, hand.End))).Sum();
        return point + ((moved - point) * free) + new Point(0, down * touch);
    }
}
