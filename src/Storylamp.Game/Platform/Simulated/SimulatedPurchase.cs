namespace Storylamp.Game.Platform;

/// <summary>A purchase as the simulated store remembers it.</summary>
public sealed class SimulatedPurchase
{
    public string transaction = "";
    public string sku = "";
    public string payload = "";
    public long purchaseTime;

    /// <summary>When the player has ended a subscription, which then runs until the end of the paid month; 0 while it goes on.</summary>
    public long endedTime;
}
