namespace Storylamp.Game.Analytics;

public sealed class AnalyticsResourceSpentOnPremiumVO
{
    public string resource = "";
    public int priceTier;

    /// <summary>The look's id, of a haircut as well.</summary>
    public string outfit = "";

    public string type = "";
}
