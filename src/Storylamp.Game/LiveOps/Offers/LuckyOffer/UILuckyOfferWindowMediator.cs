/*
 * Fills the lucky offer's popup from the proxy, leaves when the offer is deactivated, and passes
 * the purchase on to the proxy.
 */
using Storylamp.Game.Analytics;
using Storylamp.Game.Economy;

namespace Storylamp.Game.LiveOps.Offers;

public sealed class UILuckyOfferWindowMediator : OfferPopupMediator
{
    public const string Name = "UILuckyOfferWindowMediator";

    public UILuckyOfferWindowMediator(OfferPopup window, IFacade facade)
        : base(Name, window, facade)
    {
        On(LuckyOfferProxy.OnDeactivated, Leave);
    }

    protected override TimeSpan? timeLeft => Offer.GetActivityTimeLeft();

    private LuckyOfferProxy Offer => facade.GetLuckyOfferProxy();

    protected override OfferPage GetPage() => Offer.proxyData.config.GetPage(PriceOf);

    /// <summary>
    /// Names the same window as Buy does, so what is shown and what is bought are asked for alike.
    /// </summary>
    protected override PurchaseExecutor? FindPurchase() => Offer.GetPurchaseExecutorOrNull(OfferWindow.LuckyOffer);

    protected override void Buy() => Offer.TryToBuy(OfferWindow.LuckyOffer);
}
