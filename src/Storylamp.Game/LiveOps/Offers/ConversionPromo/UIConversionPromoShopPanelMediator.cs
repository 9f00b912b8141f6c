/*
 * Fills the shop card with the current conversion pack and sells it, taking pack, time and
 * purchase from the proxy.
 */
using Storylamp.Game.Analytics;
using Storylamp.Game.Economy;

namespace Storylamp.Game.LiveOps.Offers;

public sealed class UIConversionPromoShopPanelMediator(OfferCard card, IFacade facade) : OfferCardMediator(Name, card, facade)
{
    public const string Name = "UIConversionPromoShopPanelMediator";

    public override int priority => UIShopCarouselPriorities.ConversionPromo;

    protected override TimeSpan timeLeft => Promo.GetTimeLeft();

    private ConversionPromoProxy Promo => facade.GetConversionPromoProxy();

    /// <summary>
    /// Needs both a saved pack that is running and packs in the remote config; otherwise there is
    /// no page.
    /// </summary>
    protected override OfferPage? FindPage() =>
        Promo.GetCurrentPack() is { } pack && Promo.IsAvailable() ? ConversionPackPage.Of(pack, PriceOf) : null;

    protected override PurchaseExecutor? FindPurchase() => Promo.GetPurchaseExecutorOrNull(OfferWindow.Shop);
}
