/*
 * Carries the cost and purpose of one spending, with free and purchased diamonds counted apart.
 */
namespace Storylamp.Game.Analytics;

/// <summary>What diamonds were spent on.</summary>
public sealed class AnalyticsDiamondsSpentVO
{
    public int cost;
    public string type = "";
    public string id = "";
    public int spentFreeDiamonds;
    public int spentPurchasedDiamonds;
    public IReadOnlyList<string> sources = [];
}
