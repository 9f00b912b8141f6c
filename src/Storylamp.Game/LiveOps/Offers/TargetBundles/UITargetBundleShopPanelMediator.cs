/*
 * Feeds the target bundle's shop card from the proxy, sharing its page and countdown text with the
 * window.
 */
using Storylamp.Game.Economy;

namespace Storylamp.Game.LiveOps.Offers;

public sealed class UITargetBundleShopPanelMediator(OfferCard card, IFacade facade) : OfferCardMediator(Name, card, facade)
{
    public const string Name = "UITargetBundleShopPanelMediator";

    public override int priority => UIShopCarouselPriorities.TargetBundles;

    /// <summary>
    /// After a purchase no rung is active although offerEnd may still lie ahead, and an expired
    /// offer would give a negative time; both count as zero.
    /// </summary>
    protected override TimeSpan timeLeft => Bundles.IsActive ? Bundles.GetActiveOfferTimeLeft() : TimeSpan.Zero;

    private TargetBundlesProxy Bundles => facade.GetTargetBundlesProxy();

    protected override OfferPage? FindPage() => TargetBundlePage.Find(Bundles, PriceOf);

    protected override PurchaseExecutor? FindPurchase() => Bundles.GetActiveOfferPurchaseExecutor(fromInfoWindow: false);

    protected override string Write(TimeSpan left) => TargetBundlePage.Write(left, facade);
}
