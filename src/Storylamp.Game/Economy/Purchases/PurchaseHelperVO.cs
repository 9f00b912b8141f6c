namespace Storylamp.Game.Economy;

/// <summary>The store purchase that was started last.</summary>
public sealed class PurchaseHelperVO
{
    public bool inProcess;
    public string sku = "";
    public string source = "";

    /// <summary>The purchase's number in the player's history.</summary>
    public int index;

    /// <summary>What was sold, for when the store's answer has lost it.</summary>
    public PurchaseExecutor? universalPurchaseExecutor;

    /// <summary>What the player has received, until they were told so.</summary>
    public PurchaseExecutor? untold;
}
