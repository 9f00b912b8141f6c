/*
 * Supplies the shared novel offer logic with the product, deadline and page of the special offer.
 * Unlike the discount's page, this one goes out as the base builds it, with no note on the price.
 */
using Storylamp.Game.Analytics;
using Storylamp.Game.LiveOps.Offers;
using Storylamp.Game.Platform;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>Sells diamonds for a new novel to who has the discount.</summary>
public sealed class UINovelPurchasedDiscountWindowMediator(OfferPopup window, IFacade facade)
    : NovelOfferMediator(Name, Sku, OfferWindow.NovelFestivalPurchasedDiscount, window, facade)
{
    public const string Name = "UINovelPurchasedDiscountWindowMediator";
    public const string Sku = StoreProducts.ApplicationId + ".festival_diamonds";

    protected override TimeSpan? timeLeft => Festival.GetSpecialOfferTimeLeft();

    protected override OfferPage GetPage() => GetPage("#festival_special_offer");
}
