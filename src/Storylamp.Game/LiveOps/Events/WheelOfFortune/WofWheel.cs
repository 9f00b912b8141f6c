namespace Storylamp.Game.LiveOps.Events;

public sealed class WofWheel
{
    /// <summary>The wheel is for players who have read no more chapters than this.</summary>
    public int levelsUpTo;

    public string? spinProductId;
    public WofSector[] sectors = [];
}
