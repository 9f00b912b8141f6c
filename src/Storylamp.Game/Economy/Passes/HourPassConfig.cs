namespace Storylamp.Game.Economy;

public class HourPassConfig
{
    /// <summary>Whoever has more is not offered the pass.</summary>
    public int maxDiamonds = 20;

    public int minPaymentGroup = 3;

    /// <summary>In hours.</summary>
    public int duration = 1;

    public string? sku;
}
