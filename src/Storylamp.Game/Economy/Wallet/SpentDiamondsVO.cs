using Storylamp.Game.Analytics;

namespace Storylamp.Game.Economy;

/// <summary>A spend of diamonds; those that were bought go first.</summary>
public sealed class SpentDiamondsVO : SpentCurrencyVO
{
    public int purchasedAmount;
    public int freeAmount;
}
