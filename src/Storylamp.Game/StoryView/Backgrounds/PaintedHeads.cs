using Avalonia;
using Storylamp.Engine.Pictures;
using Storylamp.Engine.Skeletons;
using Storylamp.Game.Content;
using Storylamp.Game.Story;

namespace Storylamp.Game.StoryView;

/// <summary>
/// How people in a full picture move their heads as they speak, listen and feel: as those who stand before a place do. Each
/// head that touches nothing else moves in the part of the picture that it has for itself.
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

    /// <summary>How much of a movement is left in a talk from near, where a head is large.</summary>
    private const float Quietly = 0.4f;

    private readonly List<Head> _heads = [];
    private SpokenLine? _line;
    private Head? _speaker;
    private double _spokenFor;

    /// <summary>Whether somebody moves so much that one would see steps.</summary>
    public bool AreLively => _heads.Count > 0 && _line != null && _spokenFor < _line.Duration + 1;

    /// <param name="view">The picture that comes.</param>
    /// <param name="motion">How people move; null when nobody does by themselves.</param>
    public void Begin(BackgroundView view, SkeletonData? motion)
    {
        (_line, _speaker) = (null, null);
        _heads.Clear();
        if (motion == null)
            return;
        foreach (var face in view.faces.Where(face => face.down > 0).OrderBy(face => face.left))
        {
            var others = view.faces.Where(other => other != face).Select(other => other.x).DefaultIfEmpty(BackgroundView.PictureWidth / 2).Average();
            _heads.Add(new Head(face, new Skeleton(motion), face.x < others ? -1 : 1));
        }
    }

    /// <param name="line">What is said from now on.</param>
    /// <param name="spoken">How.</param>
    public void Say(DialogueLineCmdData line, SpokenLine spoken)
    {
        (_line, _spokenFor) = (spoken, 0);
        var speaker = DialogueLineCmdData.PersonOf(line.characterName);
        _speaker = _heads.Find(head => head.Face.person == speaker);
        foreach (var head in _heads)
        {
            var feeling = head == _speaker ? line.facialExpression : line.faces?.GetValueOrDefault(head.Face.person);
            head.React(feeling, head == _speaker ? "speaks" : _speaker != null ? "hears" : "", line.instantEmotion && feeling == "surprised");
        }
    }

    public void Update(double seconds)
    {
        _spokenFor += seconds;
        if (_line?.TakeGesture(_spokenFor) is { } gesture)
            _speaker?.Skeleton.Gesture(gesture.Name, gesture.Strength);
        foreach (var head in _heads)
            head.Skeleton.Update((float)seconds);
    }

    /// <summary>The picture from side to side: parts in which a head moves by itself, and all between them.</summary>
    /// <param name="heights">Where people bend.</param>
    /// <param name="wayAt">Where everybody goes at a height.</param>
    public IEnumerable<Bend> Bend(IReadOnlyCollection<double> heights, Func<double, Vector> wayAt)
    {
        // Each part bends at the joints of all others, too: where no head moves by itself, neighbours fit without a gap.
        (double Height, Vector Way)[] all = [.. heights.Concat(_heads.SelectMany(head => head.Joints)).Distinct().Order().Select(height => (height, wayAt(height)))];
        var left = double.NegativeInfinity;
        foreach (var head in _heads)
        {
            if (left < head.Face.left)
                yield return new Bend(all) { Sides = (left, head.Face.left) };
            yield return new Bend([.. all.Select(joint => (joint.Height, joint.Way + head.WayAt(joint.Height)))]) { Sides = (head.Face.left, head.Face.right) };
            left = head.Face.right;
        }
        yield return new Bend(all) { Sides = (left, double.PositiveInfinity) };
    }

    /// <param name="Face">Whose it is, and where.</param>
    /// <param name="Skeleton">What it does.</param>
    /// <param name="Facing">1 for who looks to the left, as all movements are made, and -1 for the others.</param>
    private sealed record Head(PaintedFace Face, Skeleton Skeleton, int Facing)
    {
        private readonly double _scale = Face.height / Height;
        private string _feeling = "neutral";

        private double ChinY => Face.y + ((Chin - Eyes) * _scale);

        /// <summary>Where it bends: at the crown, the chin and the end of the neck.</summary>
        public IEnumerable<double> Joints => [Face.y - (Face.height * 0.7), ChinY, Face.down];

        /// <param name="feeling">What they feel from now on; null for the same.</param>
        /// <param name="gesture">What they do if that is nothing new.</param>
        /// <param name="isStruck">Whether they are startled.</param>
        public void React(string? feeling, string gesture, bool isStruck)
        {
            if (feeling != null && feeling != _feeling)
                (_feeling, gesture) = (feeling, "becomes_" + feeling);
            if (!Skeleton.Play(_feeling))
                Skeleton.Play("neutral");
            Skeleton.Gesture(gesture, isStruck ? 1 : Quietly);
        }

        public Vector WayAt(double height)
        {
            if (height >= Face.down)
                return default;
            var place = new Point(Middle, Eyes + ((Math.Min(height, ChinY) - Face.y) / _scale));
            Vector way = (place.Transform(Skeleton.MatrixOf("head")) - place) * _scale;
            var most = (Face.down - ChinY) * MostStretched;
            way = new Vector(way.X * Facing, Math.Clamp(way.Y, -most, most));
            return height > ChinY ? way * ((Face.down - height) / (Face.down - ChinY)) : way;
        }
    }
}
