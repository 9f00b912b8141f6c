/*
 * Runs the target bundle window, which opens on the proxy's notification and takes its page and
 * purchase from the rung on offer.
 */
using Storylamp.Game.Economy;

namespace Storylamp.Game.LiveOps.Offers;

public sealed class UITargetBundleWindowMediator : OfferPopupMediator
{
    public const string Name = "UITargetBundleWindowMediator";

    public UITargetBundleWindowMediator(OfferPopup window, IFacade facade)
        : base(Name, window, facade)
    {
        On(TargetBundlesProxy.ShowPromoWindow, () => Show());
        On(TickerCommand.OneSecondHasPassed, () =>
        {
            // Catches a bought rung as well as one whose time ran out, since buying clears the
            // active rung.
            if (!Bundles.IsActive)
                CloseIfOpen();
        });
    }

    protected override TimeSpan? timeLeft => Bundles.GetActiveOfferTimeLeft();

    private TargetBundlesProxy Bundles => facade.GetTargetBundlesProxy();

    /// <summary>
    /// Find gives null without a rung; the proxy checks that one is active before it sends
    /// ShowPromoWindow.
    /// </summary>
    protected override OfferPage GetPage() => TargetBundlePage.Find(Bundles, PriceOf)!;

    protected override PurchaseExecutor? FindPurchase() => Bundles.GetActiveOfferPurchaseExecutor(fromInfoWindow: true);

    protected override string Write(TimeSpan left) => TargetBundlePage.Write(left, facade);
}
