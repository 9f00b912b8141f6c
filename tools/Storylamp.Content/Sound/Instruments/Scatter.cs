namespace Storylamp.Content.Sound.Instruments;

/// <summary>Many short sounds at random moments, such as the drops of a rain; the note is the middle of their pitches.</summary>
internal sealed class Scatter : IInstrument
{
    /// <summary>In seconds. A note fades out while the next one fades in, so that what is held over sections has no holes.</summary>
    private const double Fade = 0.8;

    public required IInstrument Of { get; init; }

    public required double PerSecond { get; init; }

    /// <summary>Of a single sound, in seconds; they differ by half of it.</summary>
    public required double Length { get; init; }

    /// <summary>How far the pitches go up and down, in half tones.</summary>
    public required double Spread { get; init; }

    public Stereo Play(Note note, Dice dice)
    {
        var sound = Stereo.Seconds(note.Length + Fade);
        for (double at = 0; at < note.Length + Fade; at += (1 + dice.Next()) / PerSecond)
        {
            double force = note.Force * Math.Min(1, Math.Min(at, note.Length + Fade - at) / Fade) * Math.Pow((dice.Next() + 1) / 2, 2);
            double place = dice.Next();
            Stereo single = Of.Play(new Note(0, Length * (1 + (dice.Next() / 2)), note.Pitch + (Spread * dice.Next()), force), dice);
            sound.Add(single, (int)(at * Stereo.Rate), 1 - place, 1 + place, loop: false);
        }
        return sound;
    }
}
