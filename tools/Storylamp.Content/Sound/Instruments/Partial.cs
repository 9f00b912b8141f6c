namespace Storylamp.Content.Sound.Instruments;

/// <param name="Ratio">Its frequency as a multiple of the note's.</param>
/// <param name="Seconds">The time in which it falls to about a third.</param>
internal readonly record struct Partial(double Ratio, double Level, double Seconds);
