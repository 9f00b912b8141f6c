using Storylamp.Game.Content;
using Storylamp.Game.Story;

namespace Storylamp.Game.StoryView;

/// <summary>What faces do in a full picture: people blink, move their mouths while they speak, and look as the lines have them.</summary>
public sealed class PaintedFaces
{
    private const string AsPainted = "neutral";
    private const double SecondsToChange = 0.3;
    private const double SecondsShut = 0.16;
    private const double SecondsToBlink = 4.4;

    /// <summary>How long nobody blinks before and after their face changes, in the time that this takes.</summary>
    private const double Calm = 4;

    private readonly Dictionary<string, (string Now, string Before, double Since)> _feelings = [];
    private readonly Dictionary<string, double> _paces = [];
    private SpokenLine _line = new("", AsPainted);
    private string _speaker = "";
    private double _spokenFor = SpokenLine.Unheard;
    private double _time;
    private double _begunAt;

    /// <summary>Everybody looks as painted until something is said. Who comes with a line feels it already.</summary>
    public void Begin()
    {
        _begunAt = _time;
        _feelings.Clear();
        _speaker = "";
    }

    /// <param name="seconds">The time since the last frame.</param>
    /// <param name="spokenFor">How long the line has been heard.</param>
    public void Update(double seconds, double spokenFor)
    {
        _time += seconds;
        _spokenFor = spokenFor;
        // Who listens changes their face when the words come to it.
        foreach (var person in _feelings.Keys.Where(IsWaiting).Where(person => spokenFor > _line.Point + (PaceOf(person) * SecondsToChange)).ToList())
            _feelings[person] = _feelings[person] with { Since = _time };
    }

    /// <param name="line">What is said from now on.</param>
    /// <param name="spoken">How.</param>
    /// <param name="layers">All that the picture has of those who are there.</param>
    public void Say(DialogueLineCmdData line, SpokenLine spoken, IEnumerable<BackgroundLayer> layers)
    {
        (_line, _speaker, _spokenFor) = (spoken, DialogueLineCmdData.PersonOf(line.characterName), SpokenLine.Unheard);
        var comes = _time - _begunAt < SecondsToChange;
        // At the latest with the next line.
        foreach (var person in _feelings.Keys.Where(IsWaiting).ToList())
            _feelings[person] = _feelings[person] with { Since = _time };
        foreach (var (person, wanted) in (line.faces ?? new Dictionary<string, string>()).Append(new(_speaker, line.facialExpression)))
        {
            var feeling = FaceChoice.InPicture(wanted, line.dialogueLine)
                .FirstOrDefault(face => layers.Any(layer => (layer.kind, layer.person, layer.feeling) == (BackgroundLayer.Face, person, face)), AsPainted);
            var (now, before, since) = FeelingOf(person);
            if (feeling != now)
            {
                _feelings[person] = (feeling, since < _time ? now : before,
                    comes ? double.NegativeInfinity : person == _speaker ? _time + (PaceOf(person) * SecondsToChange) : double.PositiveInfinity);
            }
        }
    }

    /// <summary>What somebody feels, as far as that is painted.</summary>
    public string GetFeelingOf(string person) => FeelingOf(person).Now.Replace(NamedSprites.Calmly, "", StringComparison.Ordinal);

    /// <summary>Whether something that a face does may be seen with this line.</summary>
    public bool MayShow(BackgroundLayer layer) => layer.kind switch
    {
        BackgroundLayer.Lids => true,
        BackgroundLayer.Mouth => layer.person == _speaker && layer.feeling == FeelingOf(_speaker).Now,
        _ => layer.feeling == FeelingOf(layer.person).Now || layer.feeling == FeelingOf(layer.person).Before,
    };

    public double OpacityOf(BackgroundLayer layer)
    {
        var (now, before, since) = FeelingOf(layer.person);
        var change = (_time - since) / SecondsToChange;
        return layer.kind switch
        {
            // Lids are painted with a calm forehead, which would cover lowered brows.
            BackgroundLayer.Lids when now.StartsWith("angry", StringComparison.Ordinal) => 0,
            BackgroundLayer.Lids => (Math.Abs(change) < Calm ? Eyes.Change(before, now) && Math.Abs(change - 0.5) < 0.3 : Blinks(layer.person) || HasUnderstood(layer.person)) ? 1 : 0,
            BackgroundLayer.Mouth => MayShow(layer) ? Math.Min(_line.At(_spokenFor).Openness * 1.5, 1) : 0,
            // First the new one comes and then the old one goes, whichever lies above the other.
            _ when layer.feeling == now => Math.Clamp(2 * change, 0, 1),
            _ when layer.feeling == before => Math.Clamp(2 - (2 * change), 0, 1),
            _ => 0,
        };
    }

    private bool IsWaiting(string person) => _feelings[person].Since == double.PositiveInfinity;

    private (string Now, string Before, double Since) FeelingOf(string person) => _feelings.GetValueOrDefault(person, (AsPainted, AsPainted, double.NegativeInfinity));

    /// <summary>Everybody has a pace of their own, so that no two people do the same at once.</summary>
    private double PaceOf(string person)
    {
        if (!_paces.TryGetValue(person, out var pace))
            _paces[person] = pace = 0.2 + (0.6 * _paces.Count % 1.7);
        return pace;
    }

    private bool Blinks(string person) => (_time + SecondsToBlink) % (SecondsToBlink + PaceOf(person)) < SecondsShut;

    /// <summary>Whoever has listened blinks when all is said.</summary>
    private bool HasUnderstood(string person) => person != _speaker && _spokenFor - _line.Duration - (PaceOf(person) * SecondsToChange) is > 0 and < SecondsShut;
}
