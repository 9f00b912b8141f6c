using Avalonia;
using Storylamp.Engine.Pictures;
using Storylamp.Game.Content;
using Storylamp.Game.Story;

namespace Storylamp.Game.StoryView;

/// <summary>
/// Whom people in a full picture look at. Who speaks turns to who has spoken before, looks for the words elsewhere in the middle
/// of a long line, and comes back with the last ones; the others turn to them. Afterwards nobody stares.
/// </summary>
public sealed class PaintedGlances
{
    /// <summary>A line of so many seconds has a middle, which is that part of it.</summary>
    private const double Long = 1.8;
    private const double Middle = 0.3;
    private const double LastWords = 0.7;

    /// <summary>How far somebody looks away who thinks, and who has listened.</summary>
    private const double Away = -0.5;
    private const double Ahead = -0.15;

    /// <summary>How much later each next one turns to who speaks.</summary>
    private const double SecondsApart = 0.2;

    /// <summary>How long people look at each other when all is said, and how long then elsewhere.</summary>
    private const double SecondsTogether = 2.6;
    private const double SecondsElsewhere = 1.7;

    /// <summary>How much of a turn is left to a head that a hand lies on.</summary>
    private const double Held = 0.35;

    private readonly List<HeadTurn> _heads = [];
    private HeadTurn? _speaker;
    private HeadTurn? _listener;
    private SpokenLine _line = new("", "neutral");

    public bool AreLively => _heads.Exists(head => head.IsFast);

    /// <param name="view">The picture that comes.</param>
    /// <param name="mayMove">Whether people move there by themselves.</param>
    public void Begin(BackgroundView view, bool mayMove)
    {
        _speaker = _listener = null;
        _heads.Clear();
        if (mayMove)
            _heads.AddRange(view.faces.Select(face => new HeadTurn(face, Array.Exists(view.hands, hand => PaintedHands.IsAt(face, hand)) ? Held : 1)));
    }

    /// <param name="line">What is said from now on.</param>
    /// <param name="spoken">How.</param>
    public void Say(DialogueLineCmdData line, SpokenLine spoken)
    {
        var (before, speaker) = (_speaker, DialogueLineCmdData.PersonOf(line.characterName));
        (_line, _speaker) = (spoken, _heads.Find(head => head.Face.person == speaker));
        if (_speaker != before)
            _listener = before ?? _heads.Where(head => head != _speaker).MinBy(head => Math.Abs(head.Face.x - (_speaker?.Face.x ?? 0)));
    }

    /// <param name="seconds">The time since the last frame.</param>
    /// <param name="spokenFor">How long the line has been heard.</param>
    /// <param name="feelingOf">What somebody feels.</param>
    public void Update(double seconds, double spokenFor, Func<string, string> feelingOf)
    {
        foreach (var (index, head) in _heads.Index())
        {
            var isSpeaker = head == _speaker;
            if (spokenFor > (isSpeaker ? 0 : _line.Point + (index * SecondsApart)))
                head.LookAt((isSpeaker ? _listener : _speaker)?.Face, feelingOf(head.Face.person), ShareAt(_line, spokenFor - (index * SecondsApart), isSpeaker));
            head.Update(seconds);
        }
    }

    /// <summary>How faces turn in a layer: nobody else's comes along.</summary>
    /// <param name="layer">The layer.</param>
    /// <param name="nodOf">How somebody's head moves by itself.</param>
    public IEnumerable<Push> PushesOf(BackgroundLayer layer, Func<PaintedFace, Vector> nodOf) =>
        _heads.Where(head => layer.Shows(head.Face.person)).SelectMany(head => head.With(nodOf(head.Face)));

    /// <summary>How far somebody's face has turned, on the picture.</summary>
    public Vector WayOf(string person) => _heads.Find(head => head.Face.person == person)?.Way ?? default;

    /// <summary>How far somebody turns to who speaks with them; below 0, away from them.</summary>
    internal static double ShareAt(SpokenLine line, double spokenFor, bool isSpeaker)
    {
        var since = spokenFor - line.Duration;
        if (since > 0)
            return since % (SecondsTogether + SecondsElsewhere) < SecondsTogether ? 1 : Ahead;
        return isSpeaker && line.Duration > Long && spokenFor > Middle * line.Duration && spokenFor < LastWords * line.Duration ? Away : 1;
    }
}
