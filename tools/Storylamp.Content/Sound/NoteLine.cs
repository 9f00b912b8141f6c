/*
 * Turns the words of score lines into timed notes for one part in one section. Read may be called
 * many times and goes on where the last call stopped; the force lasts from line to line, while the
 * length starts at 1 again. Notes gather in _bar and move to Notes when EndBar has checked the
 * bar. Beats is the place reached so far, and each word that takes time moves it on.
 */
using System.Globalization;

namespace Storylamp.Content.Sound;

/// <summary>The notes that one part plays in one section. Its times are in beats.</summary>
internal sealed class NoteLine(double meter, bool pedal)
{
    /// <summary>
    /// The place of a letter is its distance from c in half tones, the blanks being the black keys:
    /// f stands at 5.
    /// </summary>
    private const string Steps = "c d ef g a b";

    private static readonly Dictionary<string, double> Dynamics = new()
    {
        ["ppp"] = 0.2, ["pp"] = 0.3, ["p"] = 0.42, ["mp"] = 0.54, ["mf"] = 0.67, ["f"] = 0.82, ["ff"] = 1,
    };

    private readonly List<Note> _bar = [];
    private double _barStart;
    private double _force = Dynamics["mf"];
    private double _length = 1;

    public List<Note> Notes { get; } = [];

    public double Beats { get; private set; }

    /// <exception cref="FormatException">A word is no note, or a bar is not full.</exception>
    public void Read(IEnumerable<string> words)
    {
        _length = 1;
        foreach (string word in words)
        {
            if (word == "|") EndBar();
            else if (word == "%") RepeatBar();
            else if (Dynamics.TryGetValue(word, out double force)) _force = force;
            else Add(word);
        }
        // The end of a line closes a bar as "|" does, so a bar cannot run on into the next line.
        EndBar();
    }

    /// <summary>A word is "pitches:length"; the length stays until another is given.</summary>
    private void Add(string word)
    {
        string[] halves = word.Split(':');
        if (halves.Length > 1 && !(double.TryParse(halves[1], CultureInfo.InvariantCulture, out _length) && _length > 0))
            throw new FormatException($"\"{word}\" has no length that can be read");
        if (halves[0] == "_") Hold();
        else if (halves[0] != "-")
            foreach (string pitch in halves[0].Split('+'))
                _bar.Add(new Note(Beats, _length, Pitch(pitch), _force));
        // Rounding keeps lengths such as 0.333333 from piling up tiny errors.
        Beats = Math.Round(Beats + _length, 6);
    }

    /// <summary>Lets the notes that end here sound on, over a bar line too.</summary>
    private void Hold()
    {
        int held = 0;
        // A note that ends here may lie in the open bar or, after a bar line, among the finished
        // ones; a chord is held as a whole.
        foreach (List<Note> notes in new[] { _bar, Notes })
            for (int i = 0; i < notes.Count; i++)
                if (Math.Abs(notes[i].Start + notes[i].Length - Beats) < 0.001)
                {
                    notes[i] = notes[i] with { Length = notes[i].Length + _length };
                    held++;
                }
        if (held == 0) throw new FormatException("\"_\" has no note before it to hold");
    }

    private void EndBar()
    {
        double beats = Beats - _barStart;
        if (beats == 0) return;
        if (meter > 0 && Math.Abs(beats - meter) > 0.001)
            throw new FormatException($"bar {Math.Floor(_barStart / meter) + 1} of the section has {Math.Round(beats, 3)} beats, not {meter}");
        // Snaps to the exact bar line, since the check allows 0.001: parts with equally many bars
        // then have equal Beats, which ScoreReader compares without tolerance.
        if (meter > 0) Beats = _barStart + meter;
        // With the pedal a note at beat 1 of a 4-beat bar gets a length of at least 3.
        Notes.AddRange(pedal ? _bar.Select(note => note with { Length = Math.Max(note.Length, Beats - note.Start) }) : _bar);
        _bar.Clear();
        _barStart = Beats;
    }

    private void RepeatBar()
    {
        if (meter == 0 || _barStart < meter || Beats != _barStart) throw new FormatException("\"%\" has no whole bar before it to repeat");
        // Copies what starts in the last bar, so a note held over from before is not struck again.
        // The copies wait in _bar until the next bar line.
        _bar.AddRange(Notes.Where(note => note.Start >= _barStart - meter).Select(note => note with { Start = note.Start + meter }).ToArray());
        Beats += meter;
    }

    /// <summary>A step, then "#" or "b", then the octave: c4 is the middle c.</summary>
    private static double Pitch(string name)
    {
        // The blank is refused because it would be found in Steps. For example, f#4 gives 12 * 5 +
        // 5 + 1 = 66.
        int step = name.Length > 1 && name[0] != ' ' ? Steps.IndexOf(name[0]) : -1;
        int sign = step < 0 ? 0 : name[1] switch { '#' => 1, 'b' => -1, _ => 0 };
        if (step < 0 || !int.TryParse(name.AsSpan(sign == 0 ? 1 : 2), CultureInfo.InvariantCulture, out int octave))
            throw new FormatException($"\"{name}\" is no note");
        return (12 * (octave + 1)) + step + sign;
    }
}
