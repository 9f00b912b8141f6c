namespace Storylamp.Game.Analytics;

/// <summary>Something that was paid for in the browser.</summary>
public sealed class AnalyticsTopupPurchaseVO
{
    public string sku = "";
    public string payloadJson = "";
    public double usdPrice;
}
