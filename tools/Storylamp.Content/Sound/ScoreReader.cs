/*
 * Reads a score line by line and then puts it together. While reading, settings go into fields,
 * parts into _parts, and notes into the current section, under the part's name and in beats. Only
 * Assemble, after the last line, lays the sections end to end, turns beats into seconds and fills
 * Part.Notes. A part must therefore stand before its first notes, while the order of playing may
 * be given anywhere. Problems leave as ScoreException with the number of the line last read.
 */
using System.Globalization;
using Storylamp.Content.Sound.Instruments;

namespace Storylamp.Content.Sound;

/// <summary>Reads the text of a score; content/music/README.md tells how one is written.</summary>
internal sealed class ScoreReader
{
    private readonly Dictionary<string, Part> _parts = [];
    private readonly Dictionary<string, Section> _sections = [];
    private readonly List<string> _order = [];
    private double _tempo = 60;
    private double _meter;
    private double _loudness = -18;
    private bool _loop;
    private Section? _section;
    private int _line;

    public static Score Read(string text)
    {
        var reader = new ScoreReader();
        foreach (string line in text.Split('\n'))
        {
            // Blank lines and comments count too, so that the number fits the text.
            reader._line++;
            string[] words = line.Split("//")[0].Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);
            if (words.Length > 0) reader.ReadLine(words);
        }
        return reader.Assemble();
    }

    private void ReadLine(string[] words)
    {
        switch (words[0])
        {
            case "tempo": _tempo = Positive(words); break;
            case "meter": _meter = Positive(words); break;
            case "loudness": _loudness = Number(words, 1); break;
            case "loop": _loop = true; break;
            case "part": ReadPart(words); break;
            case "section": _sections[Word(words, 1)] = _section = new Section(); break;
            case "play": _order.AddRange(words[1..]); break;
            // A first word that is no command is taken for a part's name, so a part named like a
            // command could get no notes.
            default: ReadNotes(words); break;
        }
    }

    private void ReadPart(string[] words)
    {
        var part = new Part(Word(words, 1), Word(words, 2));
        // For a recording only the ending is checked here; whether it exists shows when the piece
        // is played.
        if (!Orchestra.ByName.ContainsKey(part.Instrument) && !part.Instrument.EndsWith(SoundBuild.Ending, StringComparison.Ordinal))
            throw Error($"there is no instrument \"{part.Instrument}\"");
        // Settings are pairs of name and value from the fourth word on; a name without its value
        // fails in Word.
        for (int i = 3; i < words.Length; i += 2)
        {
            part = words[i] switch
            {
                "level" => part with { Level = Number(words, i + 1) },
                "pan" => part with { Pan = Number(words, i + 1) },
                "room" => part with { Room = Number(words, i + 1) },
                "above" => part with { Above = Number(words, i + 1) },
                "below" => part with { Below = Number(words, i + 1) },
                "drive" => part with { Drive = Number(words, i + 1) },
                "pedal" => part with { Pedal = Word(words, i + 1) == "on" },
                _ => throw Error($"\"{words[i]}\" is nothing that a part has"),
            };
        }
        _parts[part.Name] = part;
    }

    private void ReadNotes(string[] words)
    {
        if (!_parts.TryGetValue(words[0], out Part? part)) throw Error($"there is no part \"{words[0]}\"");
        // Notes before any section line open a section of their own, so a simple score needs
        // neither "section" nor "play".
        _section ??= _sections[""] = new Section();
        try
        {
            // A part may have many lines in a section; each goes on where the one before ended.
            _section.Line(part.Name, _meter, part.Pedal).Read(words[1..]);
        }
        catch (FormatException error)
        {
            // NoteLine does not know the line number, so it is added here.
            throw Error(error.Message);
        }
    }

    private Score Assemble()
    {
        // start counts beats, not seconds. At tempo 90 a beat lasts 0.667 seconds, and a note at
        // beat 3 of a section that starts at 8 begins at 7.33 seconds. The last tempo read holds
        // for the whole piece.
        double start = 0, beat = 60 / _tempo;
        // Without "play" each section is heard once; with it, a section may be named again, and
        // its notes are copied anew with later times.
        foreach (string name in _order.Count > 0 ? _order : [.. _sections.Keys])
        {
            if (!_sections.TryGetValue(name, out Section? section)) throw Error($"there is no section \"{name}\"");
            foreach (var (part, line) in section.Lines)
            {
                // With a meter, the parts that play in a section must have equally many bars.
                // Without one, shorter parts just fall silent until the longest has ended.
                if (_meter > 0 && line.Beats != section.Beats)
                    throw Error($"in section \"{name}\" the part \"{part}\" has {line.Beats / _meter} bars, not {section.Beats / _meter}");
                _parts[part].Notes.AddRange(line.Notes.Select(note =>
                    note with { Start = (start + note.Start) * beat, Length = note.Length * beat }));
            }
            start += section.Beats;
        }
        if (start == 0) throw Error("there is nothing to play");
        // Parts without notes are left out, so their instruments are never looked for.
        return new Score(_loop, _loudness, start * beat, [.. _parts.Values.Where(part => part.Notes.Count > 0)]);
    }

    private string Word(string[] words, int at) => at < words.Length ? words[at] : throw Error($"something is missing after \"{words[^1]}\"");

    private double Number(string[] words, int at) =>
        double.TryParse(Word(words, at), CultureInfo.InvariantCulture, out double number) ? number : throw Error($"\"{words[at]}\" is no number");

    /// <summary>
    /// The pattern also refuses "NaN", which is not greater than 0.
    /// </summary>
    private double Positive(string[] words) => Number(words, 1) is > 0 and var number ? number : throw Error($"{words[0]} must be above 0");

    private ScoreException Error(string problem) => new(_line, problem);

    private sealed class Section
    {
        public Dictionary<string, NoteLine> Lines { get; } = [];

        public double Beats => Lines.Count == 0 ? 0 : Lines.Values.Max(line => line.Beats);

        public NoteLine Line(string part, double meter, bool pedal)
        {
            if (!Lines.TryGetValue(part, out NoteLine? line)) Lines[part] = line = new NoteLine(meter, pedal);
            return line;
        }
    }
}
