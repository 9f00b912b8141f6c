using Avalonia;
using Storylamp.Engine.Pictures;
using Storylamp.Engine.Skeletons;
using Storylamp.Game.Content;
using Storylamp.Game.Story;

namespace Storylamp.Game.StoryView;

/// <summary>
/// What hands do in a full picture: some have a deed there, and the others live a little. Each takes along what it touches,
/// and hands that hold each other move as one.
/// </summary>
public sealed class PaintedHands
{
    /// <summary>What a hand does that has no deed, and what it does once as its owner speaks or is startled.</summary>
    private const string Rests = "rests";
    private const string Speaks = "speaks";
    private const string Starts = "starts";

    /// <summary>How much more a hand moves that speaks from afar.</summary>
    private const float Lively = 1.6f;

    /// <summary>How strongly somebody begins to speak.</summary>
    private const float Begins = 0.8f;

    /// <summary>How much farther a hand goes whose whole forearm comes along, and how far at most, as a share of its length: the clothes behind it would bend.</summary>
    private const double WithForearm = 2;
    private const double Farthest = 0.16;

    /// <summary>How long hands are in their movements.</summary>
    private const double Length = 100;

    /// <summary>In units of the picture. A larger hand, seen from near, moves no farther than one of this length.</summary>
    private const double LargestMoved = 320;

    /// <summary>How near the middles of hands are that touch each other, and how far something moves with a hand, as shares of its length.</summary>
    private const double Touching = 0.6;
    private const double Reach = 0.55;
    private const double ReachOfFinger = 0.15;

    /// <summary>How near a hand is to the eyes of a face that it lies on, as a share of both their sizes.</summary>
    private const double NearFace = 0.45;

    /// <summary>How much later each next hand rests, so that no two do the same at once.</summary>
    private const float SecondsApart = 3.7f;

    private readonly List<Hand> _hands = [];
    private SpokenLine? _line;
    private string _speaker = "";
    private double _spokenFor = SpokenLine.Unheard;

    /// <summary>Whether somebody moves so much that one would see steps.</summary>
    public bool AreLively { get; private set; }

    /// <summary>How they move now.</summary>
    public IReadOnlyList<Push> Pushes { get; private set; } = [];

    /// <param name="view">The picture that comes.</param>
    /// <param name="motion">How hands move.</param>
    /// <param name="mayRest">Whether those live that have no deed.</param>
    public void Begin(BackgroundView view, SkeletonData? motion, bool mayRest)
    {
        (_line, Pushes, AreLively) = (null, [], false);
        _hands.Clear();
        if (motion == null)
            return;
        foreach (var hand in view.hands.OrderBy(hand => hand.does == ""))
        {
            var touched = _hands.Find(other => other.Touches(hand));
            if (touched?.Does == hand.does)
                touched.Join(hand);
            else if (hand.does != "" || (touched == null && mayRest && !view.faces.Any(face => IsAt(face, hand))))
                _hands.Add(new Hand(hand, new Skeleton(motion), hand.does == "" ? SecondsApart * _hands.Count : 0));
        }
    }

    /// <param name="line">What is said from now on.</param>
    /// <param name="spoken">How. Its gestures are taken out of it.</param>
    public void Say(DialogueLineCmdData line, SpokenLine spoken)
    {
        (_line, _speaker) = (spoken, DialogueLineCmdData.PersonOf(line.characterName));
        if (line.instantEmotion)
            Gesture(Starts, 1);
    }

    /// <param name="seconds">The time since the last frame.</param>
    /// <param name="spokenFor">How long the line has been heard.</param>
    public void Update(double seconds, double spokenFor)
    {
        if (_line?.TakeGesture(spokenFor) is { } gesture)
            Gesture(Speaks, gesture.Strength * Lively);
        else if (spokenFor >= 0 && _spokenFor < 0)
            Gesture(Speaks, Begins * Lively);
        _spokenFor = spokenFor;
        var before = Pushes;
        foreach (var hand in _hands)
            hand.Skeleton.Update((float)seconds);
        Pushes = [.. _hands.SelectMany(hand => hand.Pushes)];
        AreLively = Push.AreFast(before, Pushes, seconds);
    }

    /// <summary>Whether a hand lies on a face, which must not change its shape by itself.</summary>
    internal static bool IsAt(PaintedFace face, PaintedHand hand) =>
        new Vector(face.x - hand.middle.x, face.y - hand.middle.y).Length < NearFace * (face.height + hand.size);

    private void Gesture(string name, float strength)
    {
        foreach (var hand in _hands.Where(hand => hand.Does == "" && hand.IsOf(_speaker)))
            hand.Skeleton.Gesture(name, strength);
    }

    /// <summary>One hand, or two that hold each other.</summary>
    private sealed class Hand
    {
        private readonly PaintedHand _first;
        private readonly Matrix _toPicture;
        private PaintedHand? _other;

        public Hand(PaintedHand hand, Skeleton skeleton, float later)
        {
            (_first, Skeleton) = (hand, skeleton);
            skeleton.Play(hand.does == "" ? Rests : hand.does);
            skeleton.Update(later);
            var (scale, along) = (Scale, ToPoint(hand.middle) - ToPoint(hand.wrist));
            // Who points at us has no direction.
            Vector x = along.X == 0 && along.Y == 0 ? new Vector(1, 0) : new Vector(along.X, along.Y).Normalize();
            var side = x.X < 0 ? -1 : 1;
            _toPicture = new Matrix(x.X * scale, x.Y * scale, -x.Y * side * scale, x.X * side * scale, hand.middle.x, hand.middle.y);
        }

        public Skeleton Skeleton { get; }

        private double Scale => Math.Min(_first.size, LargestMoved) / Length;

        public string Does => _first.does;

        public IEnumerable<Push> Pushes
        {
            get
            {
                var (size, middle, wrist) = (_first.size, ToPoint(_first.middle), ToPoint(_first.wrist));
                var (fore, little) = (ToPoint(_first.forefinger), ToPoint(_first.littleFinger));
                // What one works with stays straight.
                Point? tool = _first.tool is { x: 0, y: 0 } ? null : ToPoint(_first.tool);
                // What is hard would bend with a hand that rests on it: there only fingers move.
                if (Does == "" && _other == null && _first.elbow.y > 0)
                {
                    yield return new Push(Between(ToPoint(_first.elbow), wrist, 0.6), Between(fore, little, 0.5), size * Reach, ForearmWay);
                }
                else if (Does != "" || !(_first.lies || _other?.lies == true))
                {
                    yield return new Push(
                        _other == null ? Between(wrist, middle, 0.5) : middle, tool ?? (_other == null ? Between(fore, little, 0.5) : ToPoint(_other.middle)),
                        size * Reach, _toPicture.Invert() * Skeleton.MatrixOf("hand") * _toPicture);
                }
                foreach (var (finger, end) in new[] { ("forefinger", fore), ("middleFinger", Between(fore, little, 0.5)), ("littleFinger", little) })
                {
                    var way = Skeleton.MatrixOf(finger);
                    if (!way.IsIdentity)
                        yield return new Push(end, Between(end, middle, 0.4), size * ReachOfFinger, Matrix.CreateTranslation(way.M31 * Scale, way.M32 * Scale));
                }
            }
        }

        /// <summary>How the forearm turns about the elbow to take the hand where it goes.</summary>
        private Matrix ForearmWay
        {
            get
            {
                var (elbow, middle) = (ToPoint(_first.elbow), ToPoint(_first.middle));
                Vector arm = middle - elbow, way = middle.Transform(_toPicture.Invert() * Skeleton.MatrixOf("hand") * _toPicture) - middle;
                var most = Farthest * _first.size / arm.Length;
                var angle = most * Math.Tanh(WithForearm * Vector.Cross(arm, way) / arm.SquaredLength / most);
                return Matrix.CreateTranslation(-elbow.X, -elbow.Y) * Matrix.CreateRotation(angle) * Matrix.CreateTranslation(elbow.X, elbow.Y);
            }
        }

        public bool IsOf(string person) => _first.person == person || _other?.person == person;

        public bool Touches(PaintedHand hand) => ((Vector)(ToPoint(hand.middle) - ToPoint(_first.middle))).Length < Touching * (hand.size + _first.size) / 2;

        public void Join(PaintedHand hand) => _other ??= hand;

        private static Point ToPoint(CanvasPoint place) => new(place.x, place.y);

        private static Point Between(Point one, Point other, double share) => one + ((other - one) * share);
    }
}
