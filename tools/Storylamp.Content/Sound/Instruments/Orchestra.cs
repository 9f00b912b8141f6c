namespace Storylamp.Content.Sound.Instruments;

/// <summary>The instruments by the names that scores use.</summary>
internal static class Orchestra
{
    public static IReadOnlyDictionary<string, IInstrument> ByName { get; } = new Dictionary<string, IInstrument>
    {
        ["felt"] = new Struck { Partials = Felt, Attack = 0.006, Damping = 0.16, Detune = 1.6, Knock = 0.5 },
        ["harp"] = new Struck { Partials = Harp, Damping = 0.28, Detune = 1, Knock = 0.08 },
        ["kalimba"] = new Struck { Partials = Bar((1, 1, 0.8), (2, 0.04, 0.4), (5.4, 0.12, 0.1), (8.2, 0.04, 0.05)), Knock = 0.35 },
        ["celesta"] = new Struck { Partials = Bar((1, 1, 0.9), (2, 0.08, 0.6), (4, 0.16, 0.3), (10.1, 0.03, 0.06)), Damping = 0.5 },
        ["glass"] = new Struck { Partials = Bar((1, 1, 1.6), (2, 0.1, 1.2), (2.76, 0.07, 0.5), (5.4, 0.03, 0.2)), Attack = 0.02, Damping = 0.9 },
        ["bell"] = new Struck { Partials = Bar((1, 1, 0.5), (2.41, 0.7, 0.35), (3.87, 0.5, 0.25), (5.9, 0.3, 0.12)), Damping = 0.25 },
        ["coin"] = new Struck { Partials = Bar((1, 1, 0.16), (1.52, 0.6, 0.12), (2.31, 0.4, 0.08)), Damping = 0.1, Knock = 0.2 },
        ["wood"] = new Struck { Partials = Bar((1, 1, 0.035), (2.57, 0.25, 0.015)), Attack = 0.001, Damping = 0.05, Knock = 0.6 },
        ["drum"] = new Struck { Partials = Bar((1, 1, 0.16), (1.59, 0.25, 0.08), (2.3, 0.1, 0.04)), Attack = 0.006, Damping = 0.2, Knock = 0.9 },
        ["bass"] = new Struck { Partials = Bass, Attack = 0.008, Damping = 0.09, Detune = 0.8, Knock = 0.3 },
        ["pad"] = new Bowed { Harmonic = Soft(1.5, 750), Attack = 0.7, Release = 0.45, Players = 4, Detune = 9 },
        ["strings"] = new Bowed { Harmonic = Soft(1.1, 1300), Attack = 0.28, Release = 0.3, Players = 4, Detune = 8, Vibrato = 7 },
        ["cello"] = new Bowed { Harmonic = Soft(0.9, 1100), Attack = 0.16, Release = 0.2, Players = 2, Detune = 3, Vibrato = 11, Breath = 0.01 },
        ["flute"] = new Bowed { Harmonic = Soft(2.1, 2600), Attack = 0.09, Release = 0.12, Players = 2, Detune = 3, Vibrato = 9, Breath = 0.05 },
        ["beep"] = new Bowed { Harmonic = (n, _) => n == 1 ? 1 : 0, Attack = 0.004, Release = 0.004, Players = 1, Detune = 0 },
        ["brush"] = new Rustle { Attack = 0.012, Decay = 0.07, Focus = 0.6 },
        ["sweep"] = new Rustle { Attack = 0.15, Decay = 0.2, Focus = 0.6, Glide = 5 },
        ["paper"] = new Rustle { Attack = 0.06, Decay = 0.07, Release = 0.03, Focus = 0.9, Glide = 14 },
        ["waves"] = new Rustle { Attack = 1.8, Decay = 1.6, Release = 1, Focus = 0.5, Glide = 7 },
        ["hiss"] = new Rustle { Attack = 0.05, Focus = 0.4 },
    };

    private static IEnumerable<Partial> Felt(Note note)
    {
        double ring = 2.1 * Math.Pow(2, (60 - note.Pitch) / 20), bright = 350 + (1500 * note.Force) + (0.9 * note.Frequency);
        for (int n = 1; n <= 16; n++)
        {
            double ratio = n * Math.Sqrt(1 + (0.0003 * n * n));
            yield return new Partial(ratio, Math.Exp(-n * note.Frequency / bright) / Math.Pow(n, 0.6), ring / (1 + (0.4 * (n - 1))));
        }
    }

    private static IEnumerable<Partial> Harp(Note note)
    {
        double ring = 1.3 * Math.Pow(2, (60 - note.Pitch) / 18), bright = 1200 + (2200 * note.Force);
        for (int n = 1; n <= 18; n++)
        {
            double plucked = Math.Abs(Math.Sin(n * Math.PI * 0.37));
            yield return new Partial(n, plucked * Math.Exp(-n * note.Frequency / bright) / n, ring / (1 + (0.3 * (n - 1))));
        }
    }

    private static IEnumerable<Partial> Bass(Note note)
    {
        for (int n = 1; n <= 8; n++) yield return new Partial(n, Math.Exp(-n * note.Frequency / 420) / n, 1.3 / (1 + (0.6 * (n - 1))));
    }

    private static Func<Note, IEnumerable<Partial>> Bar(params (double Ratio, double Level, double Seconds)[] partials)
    {
        return note => partials.Select(partial =>
            new Partial(partial.Ratio, partial.Level, partial.Seconds * Math.Pow(2, (72 - note.Pitch) / 30)));
    }

    /// <summary>Harmonics that fall by a power of their number, and faster above a frequency.</summary>
    private static Func<int, double, double> Soft(double power, double above) =>
        (n, frequency) => Math.Pow(n, -power) / (1 + Math.Pow(frequency / above, 2));
}
