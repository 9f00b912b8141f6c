using System.Runtime.InteropServices;
using System.Runtime.Intrinsics;

namespace Storylamp.Content.Sound.Instruments;

/// <summary>
/// Strings and bars that are struck or plucked: a sum of partials that die away each at its own pace. Each partial sounds
/// twice, slightly apart in pitch and place, which gives the tone its slow inner movement.
/// </summary>
internal sealed class Struck : IInstrument
{
    private const int Lanes = 4;
    private const double Silence = 0.002;
    private const double LongerRing = 2.2;
    private const double Near = 1.35;
    private const double Far = 2 - Near;

    /// <summary>Partials start apart from one another, or they would add up to a crack; both strings of one start together.</summary>
    private const double GoldenAngle = 2.4;

    public required Func<Note, IEnumerable<Partial>> Partials { get; init; }

    /// <summary>In seconds; a felt hammer is slower than a finger nail.</summary>
    public double Attack { get; init; } = 0.002;

    /// <summary>How quickly a note dies away, in seconds, once it is let go.</summary>
    public double Damping { get; init; } = 0.15;

    /// <summary>Distance of the two strings, in hundredths of a half tone.</summary>
    public double Detune { get; init; } = 1.2;

    /// <summary>The dull knock of the hammer or finger itself.</summary>
    public double Knock { get; init; }

    public Stereo Play(Note note, Dice dice)
    {
        Partial[] partials = [.. Partials(note).Where(partial => note.Frequency * partial.Ratio < Stereo.Rate * 0.4)];
        double longest = partials.Max(partial => partial.Seconds) * LongerRing;
        var sound = Stereo.Seconds(Math.Min(longest * -Math.Log(Silence), note.Length + (Damping * -Math.Log(Silence))));
        Ring(sound, note, partials, dice);
        if (Knock > 0) AddKnock(sound, note.Force * Knock, dice);
        Shape(sound, note.Length);
        return sound;
    }

    /// <summary>Runs a damped resonator for each partial and string, four side by side: even lanes stand left, odd ones right.</summary>
    private void Ring(Stereo sound, Note note, Partial[] partials, Dice dice)
    {
        int count = (partials.Length * 2 + Lanes - 1) / Lanes * Lanes;
        double[] now = new double[count], before = new double[count], turn = new double[count], loss = new double[count];
        for (int i = 0; i < partials.Length * 2; i++)
        {
            Partial partial = partials[i / 2];
            bool second = (i + (i / 2)) % 2 == 1;
            double cents = (second ? Detune : -Detune) / 2 * (1 + (0.3 * dice.Next()));
            double step = Math.Tau * note.Frequency * partial.Ratio * Math.Pow(2, cents / 1200) / Stereo.Rate;
            double keep = Math.Exp(-1 / (partial.Seconds * (second ? LongerRing : 1) * Stereo.Rate));
            double level = partial.Level * note.Force * (second ? 0.4 : 0.6), phase = (i / 2 * GoldenAngle) + (0.3 * dice.Next());
            now[i] = level * Math.Sin(phase);
            before[i] = level * Math.Sin(phase - step) / keep;
            (turn[i], loss[i]) = (2 * keep * Math.Cos(step), keep * keep);
        }
        Span<Vector256<double>> y = InLanes(now), y1 = InLanes(before), t = InLanes(turn), l = InLanes(loss);
        for (int i = 0; i < sound.Length; i++)
        {
            Vector256<double> sum = Vector256<double>.Zero;
            for (int k = 0; k < y.Length; k++)
            {
                sum += y[k];
                (y[k], y1[k]) = ((t[k] * y[k]) - (l[k] * y1[k]), y[k]);
            }
            double left = sum[0] + sum[2], right = sum[1] + sum[3];
            sound.Left[i] = (float)((Near * left) + (Far * right));
            sound.Right[i] = (float)((Far * left) + (Near * right));
        }
    }

    private static Span<Vector256<double>> InLanes(double[] values) => MemoryMarshal.Cast<double, Vector256<double>>(values.AsSpan());

    private static void AddKnock(Stereo sound, double level, Dice dice)
    {
        double soft = 0, softer = 0;
        int length = Math.Min(sound.Length, Stereo.Rate / 12);
        for (int i = 0; i < length; i++)
        {
            soft += 0.06 * (dice.Next() - soft);
            softer += 0.06 * (soft - softer);
            float knock = (float)(softer * level * Math.Exp(-i / (0.014 * Stereo.Rate)));
            sound.Left[i] += knock;
            sound.Right[i] += knock;
        }
    }

    private void Shape(Stereo sound, double held)
    {
        double attack = Attack * Stereo.Rate, release = held * Stereo.Rate, fade = 0.005 * Stereo.Rate;
        for (int i = 0; i < sound.Length; i++)
        {
            double gain = i < attack ? 0.5 - (0.5 * Math.Cos(Math.PI * i / attack)) : 1;
            if (i > release) gain *= Math.Exp(-(i - release) / (Damping * Stereo.Rate));
            gain *= Math.Min(1, (sound.Length - i) / fade);
            sound.Left[i] *= (float)gain;
            sound.Right[i] *= (float)gain;
        }
    }
}
