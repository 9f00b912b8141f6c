using Avalonia;
using Storylamp.Engine.Pictures;
using Storylamp.Engine.Tweens;
using Storylamp.Game.Content;
using Storylamp.Game.Story;

namespace Storylamp.Game.StoryView;

/// <summary>
/// How far a painted head has turned from where it was painted to look. Heads are round: a face goes aside or down on one, and
/// the outline stays, so that nothing bends around it.
/// </summary>
/// <param name="face">Whose it is, and where.</param>
/// <param name="ease">How much of the way it goes; 0 for who holds still.</param>
internal sealed class HeadTurn(PaintedFace face, double ease)
{
    /// <summary>The movement of who looks away from all others, whatever they feel.</summary>
    public const string LooksAway = "looks_away";

    /// <summary>How far a face goes that turns to somebody, and to the floor, as shares of the head's height.</summary>
    private const double Aside = 0.11;
    private const double Down = 0.035;

    /// <summary>How much farther a face goes than the head itself when that nods.</summary>
    private const double Nodding = 1.7;

    /// <summary>How far it goes at most with both; farther, one would see that there is nothing behind it.</summary>
    private const double Farthest = 0.085;

    /// <summary>How soon a head goes after the eyes; the longer, the softer it begins and ends.</summary>
    private const double SecondsOfHead = 0.28;

    /// <summary>Eyes are there before the head is, and come back as it comes: how far they go, and how much more one looks at than one turns to.</summary>
    private const double OfEyes = 0.17;
    private const double Beyond = 1.3;

    /// <summary>How far around the middle of an eye something comes along; in heads.</summary>
    private const double Eye = 0.1;

    /// <summary>What goes with the face, counted from the eyes, and how far around that something comes along; in heads.</summary>
    private const double Forehead = 0.3;
    private const double Mouth = 0.26;
    private const double Around = 0.46;

    /// <summary>How much of a turn is left to a face of which one sees one eye.</summary>
    private const double FromTheSide = 0.4;

    /// <summary>How far eyes lie before the middle of a head that is seen from the side.</summary>
    private const double Front = 0.058;

    /// <summary>In heads a second.</summary>
    private const double Fast = 0.03;

    /// <summary>How far it is seen from the side, at most 1, and below 0 if it looks to the left.</summary>
    private readonly double _aside = face.eyes is [var one, var other] ? Math.Clamp((((one.x + other.x) / 2) - face.x) / (Front * face.height), -1, 1) : 0;

    private Vector _aim;
    private SmoothDamp _turned;
    private SmoothDamp _nodded;

    public PaintedFace Face => face;

    /// <summary>Whether one would see steps.</summary>
    public bool IsFast => new Vector(_turned.Velocity, _nodded.Velocity).Length > Fast;

    /// <summary>How far it has turned, on the picture.</summary>
    public Vector Way => new Vector(_turned.Value, _nodded.Value) * face.height;

    /// <summary>Turns to somebody. Who is sad or shy looks aside from them, to the floor.</summary>
    /// <param name="other">Their face; null to look as painted.</param>
    /// <param name="feeling">What is felt.</param>
    /// <param name="share">How far; below 0, away from them.</param>
    public void LookAt(PaintedFace? other, string feeling, double share)
    {
        if (feeling == DialogueLineCmdData.LooksDown)
        {
            _aim = new Vector(0, Down) * ease;
            return;
        }
        if (feeling == LooksAway)
        {
            _aim = new Vector(_aside > 0 ? -Aside : Aside, 0) * ease;
            return;
        }
        var way = other == null ? default : new Vector(other.x - face.x, other.y - face.y).Normalize();
        _aim = (feeling is "sad" or "shy" ? new Vector(way.X * -Aside / 2, Down) : new Vector(way.X * Aside * RoomTo(way.X), way.Y * Down)) * share * ease;
    }

    public void Update(double seconds)
    {
        _turned.MoveTo(_aim.X, SecondsOfHead, seconds);
        _nodded.MoveTo(_aim.Y, SecondsOfHead, seconds);
    }

    /// <summary>How the face moves on the picture, and the eyes in it.</summary>
    /// <param name="nod">How the head itself does.</param>
    public IEnumerable<Push> With(Vector nod)
    {
        var way = Way + (nod * Nodding * ease);
        way *= Math.Min(Farthest * face.height / Math.Max(way.Length, 1), 1);
        yield return new Push(
            new Point(face.x, face.y - (Forehead * face.height)), new Point(face.x, face.y + (Mouth * face.height)), Around * face.height, Matrix.CreateTranslation(way));
        // Lids go along with what looks up or down.
        var glance = Matrix.CreateTranslation(((_aim.X * Beyond) - _turned.Value) * OfEyes * face.height, 0);
        foreach (var eye in face.eyes)
        {
            var place = new Point(eye.x, eye.y) + way;
            yield return new Push(place, place, Eye * face.height, glance);
        }
    }

    /// <summary>How much of a turn it makes to a side: who looks that way already goes less far.</summary>
    private double RoomTo(double side) => face.eyes.Length == 0 ? FromTheSide : 1 - Math.Max(_aside * Math.Sign(side), 0);
}
