using Storylamp.Game.Economy;

namespace Storylamp.Game.LiveOps.Events;

public sealed class WofSector
{
    public PurchaseItemVO prize = new();

    /// <summary>How likely the sector is, for the first spin, the second and so on.</summary>
    public float[] successfulSpinChances = [12.5f, 12.5f, 12.5f, 12.5f];
}
