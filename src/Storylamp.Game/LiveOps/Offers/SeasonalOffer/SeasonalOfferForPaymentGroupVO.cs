namespace Storylamp.Game.LiveOps.Offers;

public sealed class SeasonalOfferForPaymentGroupVO
{
    public string? sku;
    public SeasonalOfferResourcesVO resources = new();

    /// <summary>What comes on top.</summary>
    public SeasonalOfferResourcesVO freeResources = new();
}
