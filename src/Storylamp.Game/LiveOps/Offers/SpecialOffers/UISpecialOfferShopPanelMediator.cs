/*
 * Shows the current special offer as a card in the shop, taking page, time and purchase from
 * SpecialOffersProxy.
 */
using Storylamp.Game.Economy;

namespace Storylamp.Game.LiveOps.Offers;

public sealed class UISpecialOfferShopPanelMediator : OfferCardMediator
{
    public const string Name = "UISpecialOfferShopPanelMediator";

    public UISpecialOfferShopPanelMediator(OfferCard card, IFacade facade)
        : base(Name, card, facade)
    {
        On(SpecialOffersProxy.OnSpecialOfferChanged, () =>
        {
            // With the shop closed nobody sees the change, so neither a refresh nor a view event
            // is due.
            if (!IsShopOpen)
                return;
            Refresh();
            SendQELTViewAnalytics();
        });
    }

    public override int priority => UIShopCarouselPriorities.SpecialOffer;

    protected override TimeSpan timeLeft => Offers.GetSpecialOfferTimeLeft();

    private SpecialOffersProxy Offers => facade.GetSpecialOffersProxy();

    /// <summary>
    /// Null when there is no current offer. The index counts from zero, so the first of three gets
    /// the badge "1/3".
    /// </summary>
    protected override OfferPage? FindPage() => Offers.CurrentOffer is not { } offer
        ? null
        : new OfferPage("#special_offer_title", "", offer.GetItems(), PriceOf(offer.sku))
        {
            Badge = $"{Offers.proxyData.currentOfferIndex + 1}/{Offers.proxyData.offerConfigs.Length}",
        };

    protected override PurchaseExecutor? FindPurchase() => Offers.GetSpecialOfferExecutorOrNull();
}
