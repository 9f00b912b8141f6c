namespace Storylamp.Game.Platform;

/// <summary>A purchase as the simulated store remembers it.</summary>
public sealed class SimulatedPurchase
{
    public string transaction = "";
    public string sku = "";
    public string payload = "";
    public long purchaseTime;
}
