namespace Storylamp.Content.Sound;

/// <param name="Start">In seconds from the start of the piece.</param>
/// <param name="Length">In seconds; how long the key is held, not how long it rings.</param>
/// <param name="Pitch">In half tones, 60 being the middle c.</param>
/// <param name="Force">How hard it is played, from 0 to 1.</param>
internal readonly record struct Note(double Start, double Length, double Pitch, double Force)
{
    public double Frequency => 440 * Math.Pow(2, (Pitch - 69) / 12);
}
