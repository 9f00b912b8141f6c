using Storylamp.Game.Economy;

namespace Storylamp.Game.LiveOps.Offers;

public sealed class ConversionPackVO
{
    public string? sku;
    public List<PurchaseItemVO> contents = [];
    public int bonus;
    public float durationHrs;
}
