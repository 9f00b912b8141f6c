namespace Storylamp.Content.Sound.Instruments;

/// <summary>Tones that are held by bow or breath: several players of one voice, each a little apart in pitch and place.</summary>
internal sealed class Bowed : IInstrument
{
    private const int Cycle = 2048;

    /// <summary>The level of each harmonic, counted from 1, at a frequency.</summary>
    public required Func<int, double, double> Harmonic { get; init; }

    public double Attack { get; init; } = 0.3;

    public double Release { get; init; } = 0.4;

    public int Players { get; init; } = 3;

    /// <summary>How far the players are apart, in hundredths of a half tone.</summary>
    public double Detune { get; init; } = 7;

    /// <summary>In hundredths of a half tone; it sets in after the tone has begun.</summary>
    public double Vibrato { get; init; }

    /// <summary>How far the pitch sinks until the end, in half tones, as at the end of a sentence.</summary>
    public double Fall { get; init; }

    public double Breath { get; init; }

    public Stereo Play(Note note, Dice dice)
    {
        var sound = Stereo.Seconds(note.Length + (Release * 4));
        float[] cycle = DrawCycle(note.Frequency);
        for (int player = 0; player < Players; player++)
        {
            double place = Players == 1 ? 0 : (2.0 * player / (Players - 1)) - 1;
            AddPlayer(sound, cycle, note, place, dice.Next());
        }
        Shape(sound, note, dice);
        return sound;
    }

    private float[] DrawCycle(double frequency)
    {
        var cycle = new float[Cycle + 1];
        for (int n = 1; n * frequency < Stereo.Rate * 0.35 && n <= 60; n++)
        {
            double level = Harmonic(n, n * frequency);
            if (level < 0.0005) continue;
            // Each sample of a sine follows from the two before it, which is much quicker than Math.Sin.
            double turn = Math.Tau * n / Cycle, phase = n * n * 0.7, bend = 2 * Math.Cos(turn);
            double before = level * Math.Sin(phase - turn), now = level * Math.Sin(phase);
            for (int i = 0; i <= Cycle; i++)
            {
                cycle[i] += (float)now;
                (before, now) = (now, (bend * now) - before);
            }
        }
        return cycle;
    }

    private void AddPlayer(Stereo sound, float[] cycle, Note note, double place, double chance)
    {
        double phase = (chance + 1) / 2, cents = (place * Detune) + (chance * Detune * 0.2);
        double step = note.Frequency * Math.Pow(2, cents / 1200) / Stereo.Rate;
        double sway = Math.Tau * (4.8 + (0.5 * chance)) / Stereo.Rate, depth = Vibrato * Math.Log(2) / 1200;
        double fall = (1 - Math.Pow(2, -Fall / 12)) / sound.Length, level = 1 / Math.Sqrt(Players);
        float left = (float)(level * (1 - (0.7 * place))), right = (float)(level * (1 + (0.7 * place)));
        for (int i = 0; i < sound.Length; i++)
        {
            double at = phase * Cycle;
            int whole = (int)at;
            float sample = cycle[whole] + ((float)(at - whole) * (cycle[whole + 1] - cycle[whole]));
            sound.Left[i] += sample * left;
            sound.Right[i] += sample * right;
            double vibrato = depth == 0 ? 0 : depth * Math.Min(1, i / (0.6 * Stereo.Rate)) * Math.Sin(sway * i);
            phase += step * (1 + vibrato - (fall * i));
            phase -= (int)phase;
        }
    }

    private void Shape(Stereo sound, Note note, Dice dice)
    {
        double attack = Math.Min(Attack, note.Length * 0.8) * Stereo.Rate, held = note.Length * Stereo.Rate, air = 0;
        for (int i = 0; i < sound.Length; i++)
        {
            double gain = note.Force * (i < attack ? 0.5 - (0.5 * Math.Cos(Math.PI * i / attack)) : 1);
            if (i > held)
            {
                double left = 1 - ((i - held) / (sound.Length - held));
                gain *= left * left * Math.Exp(-(i - held) / (Release * Stereo.Rate));
            }
            if (Breath > 0) air += 0.15 * (dice.Next() - air);
            sound.Left[i] = (float)(gain * (sound.Left[i] + (Breath * air)));
            sound.Right[i] = (float)(gain * (sound.Right[i] + (Breath * air)));
        }
    }
}
