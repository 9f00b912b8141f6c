namespace Storylamp.Game.LiveOps.Events;

/// <summary>A spin that was paid for and not yet made.</summary>
public sealed class WofPrepaidSpin
{
    public WofWheel wheelCache = new();
    public int prizeSector = -1;
}
