namespace Storylamp.Game.Analytics;

/// <summary>One gain of currency, and what is left of it.</summary>
public class ReceivingSourceVO
{
    public string source = "";
    public string id = "";
    public int amountLeft;
}
