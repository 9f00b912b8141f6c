using System.Globalization;
using System.Reflection;

namespace Storylamp.Content.Sound.Instruments;

/// <summary>An instrument that was recorded note by note, in the folder of its name under <c>Recorded</c>.</summary>
internal sealed class Recorded(string name) : IInstrument
{
    private const int LoopStart = Stereo.Rate;
    private const int AfterLoop = Stereo.Rate / 10;

    private readonly Lazy<(int Pitch, Stereo Sound)[]> _notes = new(() => ReadNotes(name));

    /// <summary>It sounds for as long as the note is held; others die away by themselves.</summary>
    public bool IsHeld { get; init; }

    /// <summary>How quickly a note dies away, in seconds, once it is let go.</summary>
    public double Release { get; init; } = 0.15;

    /// <summary>How much softer a held note begins and ends than it is in its middle, as a share.</summary>
    public double Swell { get; init; }

    /// <summary>In hundredths of a half tone; it sets in after the tone has begun.</summary>
    public double Vibrato { get; init; }

    /// <summary>The frequency above which a note is dulled, if it is.</summary>
    public Func<Note, double>? Dullness { get; init; }

    public Stereo Play(Note note, Dice dice)
    {
        var (pitch, recording) = _notes.Value.MinBy(recorded => Math.Abs(recorded.Pitch - note.Pitch));
        double step = Math.Pow(2, (note.Pitch - pitch + (0.02 * dice.Next())) / 12), length = note.Length + (Release * 6);
        if (!IsHeld) length = Math.Min(length, (recording.Length - 3) / step / Stereo.Rate);
        var sound = Stereo.Seconds(length);
        double at = 0, depth = Vibrato * Math.Log(2) / 1200, sway = Math.Tau * (5.2 + (0.4 * dice.Next())) / Stereo.Rate;
        int end = recording.Length - AfterLoop;
        for (int i = 0; i < sound.Length; i++, at += depth == 0 ? step : step * (1 + (depth * Math.Min(1, i / (0.7 * Stereo.Rate)) * Math.Sin(sway * i))))
        {
            if (IsHeld && at >= end) at -= end - LoopStart;
            double gain = Gain(i, note);
            sound.Left[i] = (float)(gain * Between(recording.Left, at));
            sound.Right[i] = (float)(gain * Between(recording.Right, at));
        }
        if (Dullness != null)
            foreach (float[] channel in sound.Channels) Filter.LowPass(Dullness(note)).Apply(channel, loop: false);
        return sound;
    }

    private double Gain(int i, Note note)
    {
        double held = note.Length * Stereo.Rate;
        double gain = note.Force;
        if (Swell > 0)
        {
            double edge = Math.Cos(Math.PI * Math.Min(1, i / held));
            gain *= 1 - (Swell * edge * edge);
        }
        return i < held ? gain : gain * Math.Exp(-(i - held) / (Release * Stereo.Rate));
    }

    /// <summary>The curve through the four samples around a place.</summary>
    private static double Between(float[] samples, double place)
    {
        int at = (int)place;
        double part = place - at, before = samples[Math.Max(0, at - 1)], here = samples[at], next = samples[at + 1], after = samples[at + 2];
        double bend = before - (2.5 * here) + (2 * next) - (0.5 * after), twist = (1.5 * (here - next)) + (0.5 * (after - before));
        return here + (part * ((0.5 * (next - before)) + (part * (bend + (part * twist)))));
    }

    private static (int Pitch, Stereo Sound)[] ReadNotes(string name)
    {
        Assembly assembly = typeof(Recorded).Assembly;
        string folder = name + "/";
        return [.. assembly.GetManifestResourceNames().Where(file => file.StartsWith(folder, StringComparison.Ordinal)).Select(file =>
        {
            using Stream stream = assembly.GetManifestResourceStream(file)!;
            return (int.Parse(file[folder.Length..], CultureInfo.InvariantCulture), OggReader.Read(stream).Sound);
        })];
    }
}
