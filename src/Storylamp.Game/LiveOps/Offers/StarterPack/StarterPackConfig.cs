namespace Storylamp.Game.LiveOps.Offers;

public sealed class StarterPackConfig
{
    /// <summary>In hours, as is the next.</summary>
    public int duration = 24;

    public int maxHoursAfterRegistration = 24;
    public int minSpentDiamonds = 1;
    public int maxDiamonds = 24;
    public int diamonds;
    public int keys;
    public string? sku;

    /// <summary>The product whose price is crossed out.</summary>
    public string? fullPriceSku;

    public float discount;
}
