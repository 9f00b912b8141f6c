using System.Text.RegularExpressions;

namespace Storylamp.Game.StoryView;

/// <summary>
/// How somebody says a line. The mouth opens as the words go, rests where they do, and closes at the end; head and shoulders
/// go along with what is said, and never twice alike.
/// </summary>
public sealed partial class SpokenLine
{
    /// <summary>For how long a line has been heard that is not being said.</summary>
    public const double Unheard = double.NegativeInfinity;

    private const double SecondsOfLetter = 0.036;

    /// <summary>How long a mouth takes to open, and then to close. One that moved faster would only tremble.</summary>
    private const double Opening = 0.05;
    private const double Closing = 0.09;

    /// <summary>The beginning of a line has a movement of its own, and each of them takes its time.</summary>
    private const double SecondsOfGesture = 0.9;

    /// <summary>How long hands keep a gesture at least.</summary>
    private const double SecondsOfHands = 1;

    /// <summary>Between them, whoever listens has understood.</summary>
    private const double SoonestPoint = 0.2;
    private const double LatestPoint = 0.7;

    /// <summary>How open a mouth still is between two syllables of a word.</summary>
    private const double Between = 0.12;

    /// <summary>How somebody speaks with a feeling: how fast, and how much they move.</summary>
    private static readonly Dictionary<string, (double Pace, double Liveliness)> Manners = new()
    {
        ["neutral"] = (1, 0.7),
        ["happy"] = (1.1, 1.05),
        ["sad"] = (0.75, 0.55),
        ["angry"] = (1.15, 1.15),
        ["surprised"] = (1.15, 1),
        ["shy"] = (0.85, 0.65),
    };

    private static readonly HashSet<string> Refusals =
        new(["no", "never", "nothing", "nein", "nie", "nichts", "nunca", "nada", "لا", "أبدا", "ไม่"], StringComparer.OrdinalIgnoreCase);

    private readonly List<(double Time, MouthShape Shape)> _shapes = [(0, MouthShape.Closed)];
    private readonly Queue<(double Time, string Name, float Strength)> _gestures = [];

    public SpokenLine(string words, string feeling)
    {
        var (pace, liveliness) = Manners.GetValueOrDefault(feeling, Manners["neutral"]);
        var random = new Random(words.Sum(letter => letter));
        var times = new double[words.Length + 1];
        for (var i = 0; i < words.Length; i++)
        {
            times[i + 1] = times[i] + (SecondsOfLetter / pace);
            if (RestAt(words[i]) is > 0 and var rest)
            {
                Form(times[i + 1], MouthShape.Closed);
                times[i + 1] += rest;
                Form(times[i + 1], MouthShape.Closed);
            }
            else if (char.IsLetter(words[i]) && times[i] >= _shapes[^1].Time)
            {
                var shape = ShapeOf(words[i]);
                Form(times[i] + Opening, shape with { Openness = shape.Openness * (0.7 + (0.3 * random.NextDouble())) });
                Form(times[i] + Opening + Closing, shape with { Openness = Between });
            }
        }
        Form(times[^1] + Closing, MouthShape.Closed);
        Accompany(words, times, random, liveliness);
        NewThought = Word.Matches(words).Where(word => word.Value is "." or "!" or "?" or "؟").Select(word => times[word.Index])
            .FirstOrDefault(time => time > SecondsOfHands && time < times[^1] - SecondsOfHands, double.PositiveInfinity);
        Point = Math.Clamp(Word.Matches(words).Where(word => word.Value is "." or "!" or "?" or "…" or "؟").Select(word => word.Index / AnimationSettings.Story.textWriterSpeed)
            .FirstOrDefault(time => time > SoonestPoint, LatestPoint), SoonestPoint, LatestPoint);
    }

    /// <summary>When another sentence begins for which the hands may move; never in a short line.</summary>
    public double NewThought { get; }

    /// <summary>When others feel something about it: as soon as its first sentence is written, or while a long one is.</summary>
    public double Point { get; }

    /// <summary>How many seconds it takes.</summary>
    public double Duration => _shapes[^1].Time;

    public MouthShape At(double seconds)
    {
        var next = _shapes.FindIndex(shape => shape.Time > seconds);
        if (next <= 0)
            return MouthShape.Closed;
        var (from, to) = (_shapes[next - 1], _shapes[next]);
        return from.Shape.Towards(to.Shape, (seconds - from.Time) / (to.Time - from.Time));
    }

    /// <summary>The movement that somebody begins now, if there is one.</summary>
    public (string Name, float Strength)? TakeGesture(double seconds) =>
        _gestures.TryPeek(out var gesture) && gesture.Time <= seconds && _gestures.TryDequeue(out _) ? (gesture.Name, gesture.Strength) : null;

    private static double RestAt(char letter) => letter switch
    {
        ',' or ';' or '،' or '؛' => 0.14,
        '.' or '!' or '?' or ':' or '…' or '—' or '–' or '؟' => 0.26,
        _ => 0,
    };

    private static MouthShape ShapeOf(char letter) => char.ToLowerInvariant(letter) switch
    {
        'a' or 'á' or 'ä' => new MouthShape(1, 1),
        'o' or 'ó' or 'ö' => new MouthShape(0.9, 0.88),
        'u' or 'ú' or 'ü' or 'w' => new MouthShape(0.55, 0.86),
        'i' or 'í' or 'y' or 's' => new MouthShape(0.45, 1.04),
        'm' or 'b' or 'p' => new MouthShape(0.2, 1),
        _ => new MouthShape(0.75, 1),
    };

    [GeneratedRegex(@"\w+|[.!?…,;—؟،]")]
    private static partial Regex Word { get; }

    private void Accompany(string words, double[] times, Random random, double liveliness)
    {
        var free = SecondsOfGesture;
        var end = words.TrimEnd().Length - 1;
        foreach (Match word in Word.Matches(words))
        {
            var isPause = word.Value is "," or ";" or "،" or "—" || (word.Value == "." && word.Index < end);
            var gesture = word.Value switch
            {
                _ when isPause => random.Next(3) switch { 0 => "stresses", 1 => "leans", _ => "turns" },
                "?" or "؟" => "asks",
                "!" => "stresses",
                "." => "nods",
                _ when Refusals.Contains(word.Value) => "denies",
                _ => null,
            };
            // Head and voice rise before the question is out. A pause leaves room for how the line ends.
            var time = times[word.Index] - (gesture == "asks" ? 0.3 : 0);
            if (gesture == null || time < free || (isPause && time > times[end] - (2 * SecondsOfGesture)))
                continue;
            _gestures.Enqueue((time, gesture, (float)(liveliness * (0.7 + (0.6 * random.NextDouble())))));
            free = time + SecondsOfGesture + random.NextDouble();
        }
    }

    private void Form(double time, MouthShape shape) => _shapes.Add((Math.Max(time, _shapes[^1].Time), shape));
}
