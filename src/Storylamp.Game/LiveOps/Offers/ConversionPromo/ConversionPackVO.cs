using Storylamp.Game.Economy;

namespace Storylamp.Game.LiveOps.Offers;

public sealed class ConversionPackVO
{
    public string? sku;
    public List<PurchaseItemVO> contents = [];

    /// <summary>2 is shown as "200%".</summary>
    public int bonus;

    public float durationHrs;

    public string GetBonusText() => $"{bonus * 100}%";
}
