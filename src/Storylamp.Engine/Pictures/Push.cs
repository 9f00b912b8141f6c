using Avalonia;

namespace Storylamp.Engine.Pictures;

/// <summary>
/// A small movement within a picture, such as of a hand: what lies near a line goes all the way, and what lies around it ever
/// less. Nothing tears off, and what the hand touches comes along.
/// </summary>
/// <param name="Begin">One end of the line, such as the wrist.</param>
/// <param name="End">Its other end.</param>
/// <param name="Reach">How far from the line something still moves.</param>
/// <param name="Way">Where the line goes, and all that is near to it.</param>
public readonly record struct Push(Point Begin, Point End, double Reach, Matrix Way)
{
    /// <summary>So many pixels of what moves are drawn as if they didn't bend.</summary>
    internal const int PixelsOfBend = 16;

    /// <summary>What moves as one, as a share of the reach.</summary>
    private const double Firm = 0.25;

    /// <summary>So many units a second are seen as steps where pictures come slowly.</summary>
    private const double Fast = 15;

    private readonly Matrix _back = Way.Invert();

    /// <summary>Outside of this, all stays where it is.</summary>
    public Rect Area { get; } = new Rect(Begin, End).Normalize().Inflate(Reach);

    /// <summary>How far anything on the line goes at most.</summary>
    public double Length => DistanceTo(new Push(Begin, End, Reach, Matrix.Identity));

    /// <summary>How far anything on the line is at most from where another movement has it.</summary>
    public double DistanceTo(Push other) => Math.Max(
        LengthOf(Begin.Transform(Way) - Begin.Transform(other.Way)), LengthOf(End.Transform(Way) - End.Transform(other.Way)));

    /// <summary>Whether any of the same movements is so fast that it would be seen as steps where pictures come slowly.</summary>
    public static bool AreFast(IReadOnlyList<Push> before, IReadOnlyList<Push> now, double seconds) =>
        before.Count == now.Count && before.Zip(now).Any(push => push.First.DistanceTo(push.Second) > Fast * seconds);

    /// <summary>The same on another surface.</summary>
    /// <param name="onto">Leads there. It may move and scale.</param>
    public Push On(Matrix onto) => new(Begin.Transform(onto), End.Transform(onto), Reach * onto.M11, onto.Invert() * Way * onto);

    /// <summary>From where comes what is seen at a place.</summary>
    internal static Point Undo(ReadOnlySpan<Push> pushes, Point place)
    {
        var (x, y) = (place.X, place.Y);
        foreach (ref readonly var push in pushes)
        {
            if (!push.Area.Contains(place) || push.ShareAt(place) is not (> 0 and var share))
                continue;
            ref readonly var back = ref push._back;
            x += ((place.X * back.M11) + (place.Y * back.M21) + back.M31 - place.X) * share;
            y += ((place.X * back.M12) + (place.Y * back.M22) + back.M32 - place.Y) * share;
        }
        return new Point(x, y);
    }

    private static double LengthOf(Vector way) => way.Length;

    /// <summary>How much of the way a place goes.</summary>
    private double ShareAt(Point place)
    {
        var (line, from) = (End - Begin, place - Begin);
        var along = line == default ? 0 : Math.Clamp(((from.X * line.X) + (from.Y * line.Y)) / ((line.X * line.X) + (line.Y * line.Y)), 0, 1);
        var left = Math.Clamp((1 - (LengthOf(from - (line * along)) / Reach)) / (1 - Firm), 0, 1);
        return left * left * (3 - (2 * left));
    }
}
