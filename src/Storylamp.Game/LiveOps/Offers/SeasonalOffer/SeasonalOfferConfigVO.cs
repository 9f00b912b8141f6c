using Storylamp.Engine.Records;
using Storylamp.Game.Economy;
using Storylamp.Game.Operator;

namespace Storylamp.Game.LiveOps.Offers;

[Broadcast("seasonal_offer", isPersonal: true)]
public sealed class SeasonalOfferConfigVO : ICheckedRecord
{
    /// <summary>The name of a product type: "ChristmasOffer" or "StValentinesOffer".</summary>
    public string? seasonType;

    public float durationHours;

    /// <summary>Null where nothing can be sold.</summary>
    public SeasonalOfferForPaymentGroupVO?[] offersForPaymentGroups = [];

    /// <summary>Only the seasons for which there are windows; anything else is none.</summary>
    public PurchasedProductType Season => seasonType switch
    {
        nameof(PurchasedProductType.ChristmasOffer) => PurchasedProductType.ChristmasOffer,
        nameof(PurchasedProductType.StValentinesOffer) => PurchasedProductType.StValentinesOffer,
        _ => PurchasedProductType.Unknown,
    };

    public IEnumerable<string?> FindSlips() =>
        [Slip.If(Season == PurchasedProductType.Unknown, $"there is no season \"{seasonType}\" (seasonType)"), Slip.OfHours(durationHours) ?? Slip.OfList(offersForPaymentGroups)];
}
