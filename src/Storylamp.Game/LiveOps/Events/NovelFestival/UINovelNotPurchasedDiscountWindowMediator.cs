/*
 * Supplies the shared novel offer logic with the product, deadline and page of the festival
 * discount. The deadline and the price come from the festival's proxy.
 */
using Storylamp.Game.Analytics;
using Storylamp.Game.LiveOps.Offers;
using Storylamp.Game.Localization;
using Storylamp.Game.Platform;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>Sells the discount on all novels, with diamonds.</summary>
public sealed class UINovelNotPurchasedDiscountWindowMediator(OfferPopup window, IFacade facade)
    : NovelOfferMediator(Name, Sku, OfferWindow.NovelFestivalNotPurchasedDiscount, window, facade)
{
    public const string Name = "UINovelNotPurchasedDiscountWindowMediator";
    public const string Sku = StoreProducts.ApplicationId + ".festival_discount_and_diamonds";

    protected override TimeSpan? timeLeft => Festival.GetDiscountOfferTimeLeft();

    /// <summary>
    /// Takes the base page and replaces only its notes, with one that tells the price of a book
    /// after the discount.
    /// </summary>
    protected override OfferPage GetPage() => GetPage("#festival_discount") with
    {
        Notes = ["#festival_book_price".ToCounted(facade, Festival.GetPriceWithDiscount(), "{0}")],
    };
}
