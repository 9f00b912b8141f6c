namespace Storylamp.Game.Analytics;

/// <summary>A spend, with the ids of the gains that paid for it, the newest first.</summary>
public class SpentCurrencyVO
{
    public int amount;
    public IReadOnlyList<string> sources = [];
}
