namespace Storylamp.Game.Story;

/// <summary>How what is seen now goes, on the way to another view.</summary>
/// <param name="Seconds">How long that takes; 0 if it stays.</param>
/// <param name="Dissolves">Whether the next view is seen behind it at once, and not only after the dark.</param>
/// <param name="IsCut">Whether it stays until all of the next view is there, which then takes its place at once.</param>
public readonly record struct PlaceChange(double Seconds, bool Dissolves, bool IsCut = false)
{
    /// <summary>The same for people over whom a window comes: they stay until it has covered them.</summary>
    public static readonly PlaceChange BehindWindow = new(0.5, Dissolves: true);
}
