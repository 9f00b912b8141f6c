namespace Storylamp.Game.LiveOps.Offers;

public sealed class SeasonalOfferConfigVO
{
    /// <summary>The name of a product type: "ChristmasOffer" or "StValentinesOffer".</summary>
    public string? seasonType;

    public float durationHours;
    public SeasonalOfferForPaymentGroupVO[] offersForPaymentGroups = [];
}
