/*
 * Fills the window of either season from SeasonalOfferProxy and hands over its purchase. It opens
 * on the notification that ShowOffer sends and leaves when the offer is deactivated.
 */
using Storylamp.Game.Economy;

namespace Storylamp.Game.LiveOps.Offers;

public sealed class UISeasonalOfferWindowMediator : OfferPopupMediator
{
    public const string Name = "UISeasonalOfferWindowMediator";

    public UISeasonalOfferWindowMediator(OfferPopup window, IFacade facade)
        : base(Name, window, facade)
    {
        On(SeasonalOfferProxy.ShowSeasonalOfferWindowNotification, () => Show());
        On(SeasonalOfferProxy.OnDeactivatedNotification, Leave);
    }

    protected override TimeSpan? timeLeft => Offer.GetTimeLeft();

    protected override string timerKey => "#xmas_timer";

    private SeasonalOfferProxy Offer => facade.GetSeasonalOfferProxy();

    protected override OfferPage GetPage()
    {
        var offer = Offer.GetOffer();
        // Any season other than Christmas gets the Valentine's texts and picture, so a further
        // season needs its own case here.
        var (title, text, emblem) = Offer.GetOfferSeason() == PurchasedProductType.ChristmasOffer
            ? ("#christmas_offer_title", "#christmas_offer_text", "FirPicture")
            : ("#valentines_offer_title", "#valentines_offer_text", "LovePicture");
        // The paid goods make up the page itself, while the free ones go to Bonus and appear as
        // the present.
        return new OfferPage(title, text, offer.resources.GetItems(), PriceOf(offer.sku))
        {
            Bonus = offer.freeResources.GetItems(), Emblem = emblem,
        };
    }

    protected override PurchaseExecutor? FindPurchase() => Offer.GetPurchaseExecutor();
}
