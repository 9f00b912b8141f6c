using Avalonia;
using Storylamp.Engine.Pictures;
using Storylamp.Game.Content;

namespace Storylamp.Game.StoryView;

/// <summary>
/// How people get from one drawing to the next one of the same talk, who have hardly moved: their heads go the way between
/// both, and take their bodies along, and half-way the one drawing takes the place of the other. A cut would have them jump.
/// Whose hands do something else would be seen to have four of them.
/// </summary>
public sealed class InBetween
{
    /// <summary>How far a head may be from where it was, as a share of its height, and how many times as large. Whatever differs more is plainly another shot.</summary>
    private const double Farthest = 0.45;
    private const double Largest = 1.26;

    /// <summary>The same for a hand, as a share of its length.</summary>
    private const double FarthestHand = 0.5;

    /// <summary>What goes with a head, counted from the eyes, and how far around it something comes along; in heads.</summary>
    private const double Forehead = 0.3;
    private const double Chest = 0.9;
    private const double Reach = 1.4;

    private readonly (PaintedFace Last, PaintedFace Next)[] _faces;

    private InBetween((PaintedFace Last, PaintedFace Next)[] faces) => _faces = faces;

    /// <returns>Null where one is to cut.</returns>
    public static InBetween? Find(BackgroundView last, BackgroundView next)
    {
        var faces = last.faces.Join(next.faces, face => face.person, face => face.person, (one, other) => (Last: one, Next: other)).ToArray();
        return faces.Length > 0 && faces.Length == last.faces.Length && faces.Length == next.faces.Length && next.blow == 0 && Array.TrueForAll(faces, IsNear) && HaveStayed(last.hands, next.hands) && HaveStayed(next.hands, last.hands)
            ? new InBetween(faces)
            : null;

        static bool IsNear((PaintedFace Last, PaintedFace Next) face)
        {
            var (smaller, larger) = (Math.Min(face.Last.height, face.Next.height), Math.Max(face.Last.height, face.Next.height));
            return larger < smaller * Largest && new Vector(face.Next.x - face.Last.x, face.Next.y - face.Last.y).Length < Farthest * larger;
        }

        static bool HaveStayed(PaintedHand[] hands, PaintedHand[] others) => Array.TrueForAll(hands, hand => Array.Exists(others, other =>
            other.person == hand.person && new Vector(other.middle.x - hand.middle.x, other.middle.y - hand.middle.y).Length < FarthestHand * hand.size));
    }

    /// <summary>How people of the last drawing go on, on a share of their way.</summary>
    public IEnumerable<Push> OfLast(double share) => _faces.Select(face => Move(face.Last, face.Next, share, _faces.Select(one => one.Last)));

    /// <summary>How those of the next one are not yet where they will be.</summary>
    public IEnumerable<Push> OfNext(double share) => _faces.Select(face => Move(face.Next, face.Last, 1 - share, _faces.Select(one => one.Next)));

    private static Push Move(PaintedFace from, PaintedFace to, double share, IEnumerable<PaintedFace> all)
    {
        var scale = double.Lerp(1, to.height / from.height, share);
        var way = Matrix.CreateTranslation(-from.x, -from.y) * Matrix.CreateScale(scale, scale)
            * Matrix.CreateTranslation(double.Lerp(from.x, to.x, share), double.Lerp(from.y, to.y, share));
        // Nobody is pushed by two.
        var room = all.Where(other => other != from).Select(other => new Vector(other.x - from.x, other.y - from.y).Length).DefaultIfEmpty(double.PositiveInfinity).Min();
        return new Push(
            new Point(from.x, from.y - (Forehead * from.height)), new Point(from.x, from.y + (Chest * from.height)), Math.Min(Reach * from.height, room), way);
    }
}
