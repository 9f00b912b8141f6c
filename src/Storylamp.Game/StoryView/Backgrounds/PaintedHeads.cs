using Avalonia;
using Storylamp.Engine.Pictures;
using Storylamp.Engine.Skeletons;
using Storylamp.Game.Content;
using Storylamp.Game.Story;

namespace Storylamp.Game.StoryView;

/// <summary>
/// How people in a full picture move as they speak, listen and feel: as those who stand before a place do. Each head that
/// touches nothing else moves in the part of the picture that it has for itself; others turn about their necks, and take along
/// what is near, as do bodies.
/// </summary>
public sealed class PaintedHeads
{
    /// <summary>Where everybody's eyes and chins are, and how high their heads, on the canvas for which the movements are made.</summary>
    private const double Middle = 450;
    private const double Eyes = 380;
    private const double Chin = 490;
    private const double Height = 270;

    /// <summary>How far a neck stretches or bends at most, as a share of what is seen of it.</summary>
    private const double MostStretched = 0.3;

    /// <summary>How much of a movement is left in a talk from near, where a head is large, and of one that comes with a feeling.</summary>
    private const float Quietly = 1.2f;
    private const float Strongly = 1;

    /// <summary>How much more than those who stand before a place people move who speak, and how much less those who only listen: a face that is looked at for long does not wander.</summary>
    private const float Lively = 1.5f;
    private const float Idly = 0.45f;

    /// <summary>The same for what a line tells of, which one is to see.</summary>
    private const float Plainly = 1.6f;

    /// <summary>How people hold themselves who speak, and who listen, and how much of that is left: a face stays where one looks at it.</summary>
    private const string Tells = "tells";
    private const string Listens = "listens";
    private const float Leaning = 0.6f;

    /// <summary>How much later than the one before them somebody takes in what is said, and how long after the last word they answer it.</summary>
    private const double SecondsBetweenReactions = 0.18;
    private const double SecondsToAnswer = 0.25;

    /// <summary>What tells how arms rise, and how much farther shoulders do: one sees no more of a shrug there.</summary>
    private const string Arms = "arms";
    private const double Shrugging = 1.4;

    /// <summary>How far aside from the eyes a shoulder is and how far down, and how far around it something comes along; in heads.</summary>
    private const double Aside = 0.62;
    private const double Down = 0.66;
    private const double AroundShoulder = 0.5;

    private const string Laughs = "laughs";
    private const float SecondsApart = 1.3f;

    /// <summary>Whose faces are nearer to each other move as one, who hold each other; in heads, as all that follows.</summary>
    private const double Together = 1.7;

    /// <summary>Where a body begins and ends that moves, counted from the eyes, and how far around it something comes along: what stands on a table before them does not.</summary>
    private const double Forehead = 0.35;
    private const double Chest = 0.9;
    private const double Reach = 1.3;

    /// <summary>How far eyes go with a breath, which everybody takes together; on the canvas.</summary>
    private const double Breath = 9;

    /// <summary>Where a head ends that has no room for itself, and how far around it something turns with it: not another head, and less would change its shape; in heads.</summary>
    private const double Crown = 0.5;
    private const double Around = 1.1;
    private const double LeastAround = 0.75;

    /// <summary>How near something long and hard is to a face whose body holds still for it, and how far from one that moves as ever; in heads.</summary>
    private const double Stiff = 0.6;
    private const double Loose = 2.2;

    /// <summary>Whose eyes go no farther is at rest; on the canvas.</summary>
    private const double Rest = 2.5;

    private readonly List<Head> _heads = [];

    /// <summary>What those do who listen, and when, counted from the first word.</summary>
    private readonly Queue<(double Time, Head Head, string? Feeling, string Gesture)> _reactions = [];
    private List<Head>[] _bodies = [];
    private SpokenLine? _line;
    private Head? _speaker;
    private double _spokenFor;
    private bool _areFast;

    /// <summary>Whether somebody moves so much that one would see steps.</summary>
    public bool AreLively => _areFast || (_heads.Exists(head => head.Face.down > 0) && _line != null && _spokenFor < _line.Duration + 1);

    /// <summary>How bodies move now.</summary>
    public IReadOnlyList<Push> Pushes { get; private set; } = [];

    /// <param name="view">The picture that comes.</param>
    /// <param name="motion">How people move; null when nobody does by themselves.</param>
    public void Begin(BackgroundView view, SkeletonData? motion)
    {
        (_line, _speaker, Pushes, _bodies, _areFast) = (null, null, [], [], false);
        _heads.Clear();
        _reactions.Clear();
        if (motion == null)
            return;
        foreach (var face in view.faces.OrderBy(face => face.x))
        {
            var others = view.faces.Where(other => other != face).Select(other => other.x).DefaultIfEmpty(BackgroundView.PictureWidth / 2).Average();
            var head = new Head(face, new Skeleton(motion), face.x < others ? -1 : 1);
            head.Move();
            // No two of them do the same at once.
            head.Skeleton.Update(SecondsApart * _heads.Count);
            head.Idleness.Take(SecondsApart * _heads.Count);
            _heads.Add(head);
        }
        foreach (var head in _heads.Where(head => head.Face.down == 0))
        {
            var others = _heads.Where(other => other != head).Select(other => head.DistanceTo(other) - (Crown * other.Face.height));
            var room = others.Append(head.Free).Append(Around * head.Face.height).Min();
            head.Room = room < LeastAround * head.Face.height ? 0 : room;
        }
        _bodies = [.. _heads.Aggregate(new List<List<Head>>(), (bodies, head) =>
        {
            if (bodies.Count == 0 || !bodies[^1][^1].IsNear(head))
                bodies.Add([]);
            bodies[^1].Add(head);
            return bodies;
        })];
    }

    /// <param name="line">What is said from now on.</param>
    /// <param name="spoken">How.</param>
    public void Say(DialogueLineCmdData line, SpokenLine spoken)
    {
        while (_reactions.TryDequeue(out var late))
            late.Head.React(late.Feeling, "", isStruck: false);
        (_line, _spokenFor) = (spoken, SpokenLine.Unheard);
        var speaker = DialogueLineCmdData.PersonOf(line.characterName);
        _speaker = _heads.Find(head => head.Face.person == speaker);
        _speaker?.React(line.facialExpression, "speaks", line.instantEmotion && line.facialExpression == "surprised", Tells);
        foreach (var (index, head) in _heads.FindAll(head => head != _speaker).Index())
        {
            var feeling = line.faces?.GetValueOrDefault(head.Face.person);
            if (line.instantEmotion && feeling == "surprised")
                head.React(feeling, "", isStruck: true);
            else
                _reactions.Enqueue((spoken.Point + (index * SecondsBetweenReactions), head, feeling, _speaker != null ? "hears" : ""));
        }
        foreach (var head in _heads)
            head.Told = ToldMovement.Find(line, head.Face.person);
        // Who is spoken to takes it in.
        if (_speaker != null && _heads.Find(head => head != _speaker) is { Face.does: "", Told: null } listener)
            _reactions.Enqueue((spoken.Duration + SecondsToAnswer, listener, null, "nods"));
    }

    /// <param name="seconds">The time since the last frame.</param>
    /// <param name="spokenFor">How long the line has been heard.</param>
    public void Update(double seconds, double spokenFor)
    {
        _spokenFor = spokenFor;
        if (_line?.TakeGesture(_spokenFor) is { } gesture)
            _speaker?.Skeleton.Gesture(gesture.Name, gesture.Strength * Lively);
        while (_reactions.TryPeek(out var next) && next.Time <= _spokenFor)
        {
            _reactions.Dequeue();
            next.Head.React(next.Feeling, next.Gesture, isStruck: false);
        }
        foreach (var head in _heads)
        {
            if (head.Idleness.Take(seconds) is { } movement && head.Face.does == "" && (head != _speaker || _spokenFor > _line!.Duration))
                head.Skeleton.Gesture(movement.Name, movement.Strength * Idly);
            head.Act(_spokenFor);
            head.Skeleton.Update((float)seconds);
        }
        var before = Pushes;
        Pushes = [.. _bodies.Select(PushOf).Concat(_heads.Select(head => head.Turn)).OfType<Push>()];
        _areFast = Push.AreFast(before, Pushes, seconds);
    }

    /// <summary>How shoulders rise and fall in a layer: nobody else's come along.</summary>
    public IEnumerable<Push> ShouldersOf(BackgroundLayer layer) => _heads.Where(head => layer.Shows(head.Face.person)).SelectMany(head => head.Shoulders);

    /// <summary>Whether somebody looks away, as a line tells.</summary>
    public bool LookAway(string person) => _heads.Find(head => head.Face.person == person)?.Skeleton.GestureName == HeadTurn.LooksAway;

    /// <summary>How somebody's head moves on their neck.</summary>
    public Vector NodOf(PaintedFace face) => _heads.Find(head => head.Face == face)?.Nod ?? default;

    /// <summary>How far their head is from where it was painted.</summary>
    public Vector WayOf(string person) => _heads.Find(head => head.Face.person == person) is { } head ? head.Nod + (head.Lean * head.Looseness) : default;

    /// <summary>The picture from side to side: parts in which a head moves by itself, and all between them.</summary>
    /// <param name="heights">Where people bend.</param>
    /// <param name="wayAt">Where everybody goes at a height.</param>
    public IEnumerable<Bend> Bend(IReadOnlyCollection<double> heights, Func<double, Vector> wayAt)
    {
        var free = _heads.FindAll(head => head.Face.down > 0);
        // Each part bends at the joints of all others, too: where no head moves by itself, neighbours fit without a gap.
        (double Height, Vector Way)[] all = [.. heights.Concat(free.SelectMany(head => head.Joints)).Distinct().Order().Select(height => (height, wayAt(height)))];
        var left = double.NegativeInfinity;
        foreach (var head in free)
        {
            if (left < head.Face.left)
                yield return new Bend(all) { Sides = (left, head.Face.left) };
            yield return new Bend([.. all.Select(joint => (joint.Height, joint.Way + head.WayAt(joint.Height)))]) { Sides = (head.Face.left, head.Face.right) };
            left = head.Face.right;
        }
        yield return new Bend(all) { Sides = (left, double.PositiveInfinity) };
    }

    /// <summary>How one body moves, or those of people who are near to each other; null for one at rest.</summary>
    private static Push? PushOf(List<Head> heads)
    {
        var (one, other, height) = (heads[0].Face, heads[^1].Face, heads.Max(head => head.Face.height));
        var way = heads.Select(head => head.Lean).Aggregate((sum, lean) => sum + lean) / Math.Sqrt(heads.Count);
        way *= heads.Min(head => head.Looseness);
        if (way == default)
            return null;
        var (begin, end) = heads.Count > 1 ? (new Point(one.x, one.y), new Point(other.x, other.y))
            : (new Point(one.x, one.y - (Forehead * height)), new Point(one.x, one.y + (Chest * height)));
        return new Push(begin, end, Reach * height, Matrix.CreateTranslation(way));
    }

    /// <param name="Face">Whose it is, and where.</param>
    /// <param name="Skeleton">What it does.</param>
    /// <param name="Facing">1 for who looks to the left, as all movements are made, and -1 for the others.</param>
    private sealed record Head(PaintedFace Face, Skeleton Skeleton, int Facing)
    {
        private readonly double _scale = Face.height / Height;
        private string _feeling = "neutral";

        /// <summary>What they do who only listen.</summary>
        public Idleness Idleness { get; } = new(Face.person, isPlaying: false);

        /// <summary>What the line has them do, until they begin with it.</summary>
        public ToldMovement? Told { get; set; }

        /// <summary>Where the body takes the eyes, beyond its breath.</summary>
        public Vector Lean
        {
            get
            {
                var eyes = new Point(Middle, Eyes);
                Vector way = eyes.Transform(Skeleton.MatrixOf("body")) - eyes;
                return ToPicture(way) * ShareBeyond(Breath, way);
            }
        }

        /// <summary>How far around the head something turns with it; 0 for one that has room for itself, or none at all.</summary>
        public double Room { get; set; }

        /// <summary>How the head turns with what is near it; null for one at rest.</summary>
        public Push? Turn
        {
            get
            {
                if (Room == 0)
                    return null;
                var (head, body, way) = (Skeleton.MatrixOf("head"), Skeleton.MatrixOf("body"), WayOfHead);
                var share = ShareBeyond(Rest, way);
                if (share == 0)
                    return null;
                var angle = (Math.Atan2(head.M12, head.M11) - Math.Atan2(body.M12, body.M11)) * share * Facing;
                return new Push(new Point(Face.x, ChinY), new Point(Face.x, Face.y - (Crown * Face.height)), Room, Matrix.CreateTranslation(-Face.x, -Face.y)
                    * Matrix.CreateRotation(angle) * Matrix.CreateTranslation(new Vector(Face.x, Face.y) + (ToPicture(way) * share)));
            }
        }

        /// <summary>Where the head goes on the neck; on the picture.</summary>
        public Vector Nod => ToPicture(WayOfHead);

        private Vector WayOfHead
        {
            get
            {
                var eyes = new Point(Middle, Eyes);
                return eyes.Transform(Skeleton.MatrixOf("head")) - eyes.Transform(Skeleton.MatrixOf("body"));
            }
        }

        public IEnumerable<Push> Shoulders
        {
            get
            {
                var way = Matrix.CreateTranslation(0, Skeleton.RiseOf(Arms).Y * _scale * Shrugging * Looseness);
                return new[] { -Aside, Aside }.Select(side => new Point(Face.x + (side * Face.height), Face.y + (Down * Face.height)))
                    .Select(shoulder => new Push(shoulder, shoulder, AroundShoulder * Face.height, way));
            }
        }

        private double ChinY => Face.y + ((Chin - Eyes) * _scale);

        /// <summary>Where it bends: at the crown, the chin and the end of the neck.</summary>
        public IEnumerable<double> Joints => [Face.y - (Face.height * 0.7), ChinY, Face.down];

        /// <param name="feeling">What they feel from now on; null for the same.</param>
        /// <param name="gesture">What they do if that is nothing new.</param>
        /// <param name="isStruck">Whether they are startled.</param>
        /// <param name="bearing">How they hold themselves from now on. Who does something with their whole body goes on with it.</param>
        public void React(string? feeling, string gesture, bool isStruck, string bearing = Listens)
        {
            if (Face.does == "")
                Skeleton.Hold(bearing, Leaning);
            if (feeling != null && feeling != _feeling)
                (_feeling, gesture) = (feeling, "becomes_" + feeling);
            Move();
            Skeleton.Gesture(gesture, isStruck ? 1 : gesture.StartsWith("becomes_", StringComparison.Ordinal) ? Strongly : Quietly);
        }

        /// <summary>Does what the line tells as soon as its words come to it.</summary>
        public void Act(double spokenFor)
        {
            if (Told == null || Told.Time > spokenFor)
                return;
            Skeleton.Gesture(Told.Name, Plainly);
            Idleness.Wait();
            Told = null;
        }

        /// <summary>Does on and on what the picture tells, or breathes as they feel. Nobody goes on laughing with another face.</summary>
        public void Move()
        {
            if (Face.does == Laughs && _feeling is not ("neutral" or "happy") || !Skeleton.Play(Face.does))
                _ = Skeleton.Play(_feeling) || Skeleton.Play("neutral");
        }

        /// <summary>How far from the face all may move. Who does something with their whole body has hard things in their hands.</summary>
        public double Free => Face is { free: > 0, does: "" } ? Face.free : double.PositiveInfinity;

        /// <summary>How much of its movements the body makes beside something hard.</summary>
        public double Looseness => Math.Clamp(((Free / Face.height) - Stiff) / (Loose - Stiff), 0, 1);

        public double DistanceTo(Head other) => new Vector(Face.x - other.Face.x, Face.y - other.Face.y).Length;

        public bool IsNear(Head other) => DistanceTo(other) < Together * Math.Max(Face.height, other.Face.height);

        public Vector WayAt(double height)
        {
            if (height >= Face.down)
                return default;
            var place = new Point(Middle, Eyes + ((Math.Min(height, ChinY) - Face.y) / _scale));
            var way = ToPicture(place.Transform(Skeleton.MatrixOf("head")) - place.Transform(Skeleton.MatrixOf("body")));
            var most = (Face.down - ChinY) * MostStretched;
            way = way.WithY(Math.Clamp(way.Y, -most, most));
            return height > ChinY ? way * ((Face.down - height) / (Face.down - ChinY)) : way;
        }

        /// <summary>How much of a way is more than somebody at rest goes.</summary>
        private static double ShareBeyond(double rest, Vector way) => way.Length <= rest ? 0 : 1 - (rest / way.Length);

        private Vector ToPicture(Vector way) => new Vector(way.X * Facing, way.Y) * _scale;
    }
}
