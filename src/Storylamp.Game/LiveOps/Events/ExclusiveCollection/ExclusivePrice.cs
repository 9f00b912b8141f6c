namespace Storylamp.Game.LiveOps.Events;

/// <summary>What a book of the exclusive collection costs at this moment.</summary>
/// <param name="Now">In diamonds.</param>
/// <param name="Full">What it costs otherwise.</param>
/// <param name="HasCountdown">Whether it costs less for a time that can be told.</param>
public readonly record struct ExclusivePrice(int Now, int Full, bool HasCountdown)
{
    public bool IsReduced => Now < Full;
}
