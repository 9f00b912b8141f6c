/*
 * Feeds the lucky offer's card with the page, the purchase and the time left, all read from the
 * proxy when asked. A deactivation refreshes the card rather than closing it.
 */
using Storylamp.Game.Analytics;
using Storylamp.Game.Economy;

namespace Storylamp.Game.LiveOps.Offers;

public sealed class UILuckyOfferCardMediator : OfferCardMediator
{
    public const string Name = "UILuckyOfferCardMediator";

    public UILuckyOfferCardMediator(OfferCard card, IFacade facade)
        : base(Name, card, facade)
    {
        On(LuckyOfferProxy.OnDeactivated, Refresh);
    }

    /// <summary>
    /// Zero once the offer is off, so a refresh after the deactivation reads no leftover time.
    /// </summary>
    protected override TimeSpan timeLeft => Offer.isActive ? Offer.GetActivityTimeLeft() : TimeSpan.Zero;

    private LuckyOfferProxy Offer => facade.GetLuckyOfferProxy();

    protected override OfferPage? FindPage() => Offer.proxyData.config.GetPage(PriceOf);

    protected override PurchaseExecutor? FindPurchase() => Offer.GetPurchaseExecutorOrNull(OfferWindow.Shop);
}
