namespace Storylamp.Content.Sound.Instruments;

/// <summary>Noise with a pitch of its own: brushes, paper, waves, the hiss of a radio. Its colour may glide while it sounds.</summary>
internal sealed class Rustle : IInstrument
{
    public double Attack { get; init; } = 0.01;

    /// <summary>In seconds; 0 holds the level as long as the note.</summary>
    public double Decay { get; init; }

    public double Release { get; init; } = 0.05;

    /// <summary>How narrow the noise is about its pitch: 0.5 is a rush, 5 nearly a whistle.</summary>
    public double Focus { get; init; } = 0.7;

    /// <summary>How many half tones the colour rises until the note's end.</summary>
    public double Glide { get; init; }

    public Stereo Play(Note note, Dice dice)
    {
        var sound = Stereo.Seconds(note.Length + (Release * 6));
        var other = new Dice((uint)((dice.Next() + 1) * 1e9));
        Fill(sound.Left, note, dice);
        Fill(sound.Right, note, other);
        return sound;
    }

    /// <summary>White noise through a two-pole filter that lets the middle through.</summary>
    private void Fill(float[] samples, Note note, Dice dice)
    {
        double low = 0, band = 0, held = note.Length * Stereo.Rate, turn = 0;
        for (int i = 0; i < samples.Length; i++)
        {
            if (i % 64 == 0)
            {
                double frequency = note.Frequency * Math.Pow(2, Glide * Math.Min(1, i / held) / 12);
                turn = 2 * Math.Sin(Math.PI * Math.Min(frequency, Stereo.Rate / 7.0) / Stereo.Rate);
            }
            low += turn * band;
            double high = dice.Next() - low - (band / Focus);
            band += turn * high;
            samples[i] = (float)(band / Focus * note.Force * Gain(i, held));
        }
    }

    private double Gain(int i, double held)
    {
        double attack = Attack * Stereo.Rate;
        double gain = i < attack ? 0.5 - (0.5 * Math.Cos(Math.PI * i / attack)) : 1;
        if (Decay > 0) gain *= Math.Exp(-Math.Max(0, i - attack) / (Decay * Stereo.Rate));
        return i < held ? gain : gain * Math.Exp(-(i - held) / (Release * Stereo.Rate));
    }
}
