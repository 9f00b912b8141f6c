namespace Storylamp.Game.Platform;

/// <summary>The store's own record of a purchase.</summary>
public sealed class AndroidPurchaseInfo
{
    public string orderId = "";
    public string purchaseToken = "";
    public long purchaseTime;
    public int purchaseState;
    public bool autoRenewing;
}
