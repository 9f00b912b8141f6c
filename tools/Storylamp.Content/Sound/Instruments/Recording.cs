/*
 * Decodes the sound once, keeps only its left channel, and for each note reads it at another speed
 * onto both sides.
 */
namespace Storylamp.Content.Sound.Instruments;

/// <summary>Plays recorded sound, such as a voice, from its start; middle c leaves its pitch as it is.</summary>
internal sealed class Recording : IInstrument
{
    private readonly float[] _samples;
    private readonly int _rate;

    public Recording(byte[] ogg)
    {
        var (sound, rate) = OggReader.Read(new MemoryStream(ogg, writable: false));
        (_samples, _rate) = (sound.Left, rate);
    }

    public Stereo Play(Note note, Dice dice)
    {
        // Pitch 72 doubles the step, so the sound is an octave higher and lasts half as long.
        double step = (double)_rate / Stereo.Rate * Math.Pow(2, (note.Pitch - 60) / 12);
        // One sample is held back because the loop also reads the one after its place.
        var sound = new Stereo((int)Math.Min((_samples.Length - 1) / step, note.Length * Stereo.Rate));
        for (int i = 0; i < sound.Length; i++)
        {
            int at = (int)(i * step);
            double sample = _samples[at] + ((i * step - at) * (_samples[at + 1] - _samples[at]));
            sound.Left[i] = sound.Right[i] = (float)(note.Force * sample);
        }
        return sound;
    }
}
