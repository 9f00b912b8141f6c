/*
 * Maps each instrument name to one ready-made player, set up by numbers alone. Struck instruments
 * get their partials from Bar, bowed ones a function that gives the level of each harmonic, and
 * recorded ones the name of their samples. Scatter entries wrap another instrument and play it
 * many times over. The players are shared by all notes of a name; what differs from note to note
 * comes in through Play.
 */
namespace Storylamp.Content.Sound.Instruments;

/// <summary>The instruments by the names that scores use.</summary>
internal static class Orchestra
{
    /// <summary>
    /// Static fields are set from top to bottom, so this and the next one must stand above ByName,
    /// which would otherwise store null in its Scatter entries.
    /// </summary>
    private static readonly Struck Drop = new() { Partials = Bar((1, 1, 0.004), (1.7, 0.4, 0.002)), Attack = 0.0005, Damping = 0.01 };

    /// <summary>Of people who talk so far away that one hears no word.</summary>
    private static readonly Bowed Syllable = new()
    {
        Harmonic = Vowel,
        Attack = 0.05,
        Release = 0.04,
        Players = 1,
        Fall = 4,
    };

    /// <summary>
    /// Names are matched by exact case, and an unknown one throws when indexed. Dullness is a
    /// cutoff in hertz worked out for each note: felt at force 0.5 and 262 Hz gives 500 + 1900 +
    /// 262 = 2662, so harder strokes sound brighter.
    /// </summary>
    public static IReadOnlyDictionary<string, IInstrument> ByName { get; } = new Dictionary<string, IInstrument>
    {
        ["felt"] = new Recorded("piano") { Release = 0.16, Dullness = note => 500 + (3800 * note.Force) + note.Frequency },
        ["harp"] = new Recorded("harp") { Release = 0.3 },
        ["guitar"] = new Recorded("guitar") { Release = 0.12 },
        ["kalimba"] = new Struck { Partials = Bar((1, 1, 0.8), (2, 0.04, 0.4), (5.4, 0.12, 0.1), (8.2, 0.04, 0.05)), Knock = 0.35 },
        ["celesta"] = new Struck { Partials = Bar((1, 1, 0.9), (2, 0.08, 0.6), (4, 0.16, 0.3), (10.1, 0.03, 0.06)), Damping = 0.5 },
        ["glass"] = new Struck { Partials = Bar((1, 1, 1.6), (2, 0.1, 1.2), (2.76, 0.07, 0.5), (5.4, 0.03, 0.2)), Attack = 0.02, Damping = 0.9 },
        ["bell"] = new Struck { Partials = Bar((1, 1, 0.5), (2.41, 0.7, 0.35), (3.87, 0.5, 0.25), (5.9, 0.3, 0.12)), Damping = 0.25 },
        ["coin"] = new Struck { Partials = Bar((1, 1, 0.16), (1.52, 0.6, 0.12), (2.31, 0.4, 0.08)), Damping = 0.1, Knock = 0.2 },
        ["wood"] = new Struck { Partials = Bar((1, 1, 0.035), (2.57, 0.25, 0.015)), Attack = 0.001, Damping = 0.05, Knock = 0.6 },
        ["drum"] = new Struck { Partials = Bar((1, 1, 0.16), (1.59, 0.25, 0.08), (2.3, 0.1, 0.04)), Attack = 0.006, Damping = 0.2, Knock = 0.9 },
        ["bass"] = new Recorded("bass") { Release = 0.09, Dullness = _ => 1600 },
        ["pad"] = new Bowed { Harmonic = Soft(1.5, 750), Attack = 0.7, Release = 0.45, Players = 4, Detune = 9 },
        ["strings"] = new Recorded("strings") { IsHeld = true, Release = 0.3, Swell = 0.2 },
        ["cello"] = new Recorded("cello") { IsHeld = true, Release = 0.18, Swell = 0.3, Vibrato = 13 },
        ["flute"] = new Recorded("flute") { IsHeld = true, Release = 0.1, Swell = 0.2 },
        ["clarinet"] = new Recorded("clarinet") { IsHeld = true, Release = 0.09, Swell = 0.25, Vibrato = 5, Dullness = note => 500 + (1.1 * note.Frequency) },
        ["trumpet"] = new Recorded("trumpet") { IsHeld = true, Release = 0.08, Swell = 0.2, Vibrato = 10 },
        ["accordion"] = new Recorded("accordion") { IsHeld = true, Release = 0.08, Swell = 0.25 },
        ["beep"] = new Bowed { Harmonic = (n, _) => n == 1 ? 1 : 0, Attack = 0.004, Release = 0.004, Players = 1, Detune = 0 },
        ["brush"] = new Rustle { Attack = 0.012, Decay = 0.07, Focus = 0.6 },
        ["sweep"] = new Rustle { Attack = 0.15, Decay = 0.2, Focus = 0.6, Glide = 5 },
        ["paper"] = new Rustle { Attack = 0.06, Decay = 0.07, Release = 0.03, Focus = 0.9, Glide = 14 },
        ["waves"] = new Rustle { Attack = 1.8, Decay = 1.6, Release = 1, Focus = 0.5, Glide = 7 },
        ["hiss"] = new Rustle { Attack = 0.05, Focus = 0.4 },
        ["breath"] = new Rustle { Attack = 0.45, Decay = 0.5, Release = 0.12, Focus = 1.3, Glide = 4 },
        ["rain"] = new Scatter { Of = Drop, PerSecond = 70, Length = 0.01, Spread = 14 },
        ["embers"] = new Scatter { Of = Drop, PerSecond = 5, Length = 0.01, Spread = 18 },
        ["voices"] = new Scatter { Of = Syllable, PerSecond = 14, Length = 0.2, Spread = 9 },
    };

    /// <summary>
    /// The seconds given hold at pitch 72 and double with every 30 half tones down: 0.8 becomes 1.6
    /// at pitch 42 and 0.4 at pitch 102. Ratios and levels stay the same at every pitch.
    /// </summary>
    private static Func<Note, IEnumerable<Partial>> Bar(params (double Ratio, double Level, double Seconds)[] partials)
    {
        return note => partials.Select(partial =>
            new Partial(partial.Ratio, partial.Level, partial.Seconds * Math.Pow(2, (72 - note.Pitch) / 30)));
    }

    /// <summary>
    /// Gives a harmonic its level by how near it lies to two peaks, which move with the pitch of
    /// the note.
    /// </summary>
    private static double Vowel(int n, double frequency)
    {
        // Frequency over n is the note's own frequency, so all harmonics of a tone share one
        // value, while other pitches land elsewhere between -1 and 1. At 200 Hz it is about -0.87,
        // which puts the peaks near 332 and 1693 Hz.
        double open = Math.Sin(frequency / n);
        return (Near(frequency, 480 + (170 * open), 110) + (0.35 * Near(frequency, 1300 - (450 * open), 200))) / Math.Sqrt(n);
    }

    /// <summary>
    /// Is 1 at the middle, a half at one width from it and a fifth at two, and never quite 0.
    /// </summary>
    private static double Near(double frequency, double middle, double width) => 1 / (1 + Math.Pow((frequency - middle) / width, 2));

    /// <summary>Harmonics that fall by a power of their number, and faster above a frequency.</summary>
    private static Func<int, double, double> Soft(double power, double above) =>
        (n, frequency) => Math.Pow(n, -power) / (1 + Math.Pow(frequency / above, 2));
}
