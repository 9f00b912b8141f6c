namespace Storylamp.Game.LiveOps.Events;

/// <summary>A spin that was paid for and not yet made. What it will bring is fixed.</summary>
public sealed class WofPrepaidSpin
{
    /// <summary>What a spin is called in <see cref="Analytics.CurrencyTrackingProxy.NoteOnce"/>.</summary>
    public const string Counted = "spin";

    /// <summary>Names the payment, the same on each of the player's devices. Earlier versions did not write it down.</summary>
    public string? payment;

    /// <summary>The wheel as it was when the spin was bought.</summary>
    public WofWheel wheelCache = new();

    public int prizeSector = -1;

    /// <summary>One that was bought before this one was made.</summary>
    public WofPrepaidSpin? next;

    public bool IsValid() => prizeSector >= 0 && prizeSector < wheelCache.sectors.Length;
}
