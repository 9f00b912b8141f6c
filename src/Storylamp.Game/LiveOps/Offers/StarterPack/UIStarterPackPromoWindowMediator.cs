/*
 * Runs the starter pack's promo window: a notification shows it, and the page, countdown and
 * purchase come from the starter pack proxy.
 */
using Storylamp.Game.Economy;

namespace Storylamp.Game.LiveOps.Offers;

public sealed class UIStarterPackPromoWindowMediator : OfferPopupMediator
{
    public const string Name = "UIStarterPackPromoWindowMediator";

    public UIStarterPackPromoWindowMediator(OfferPopup window, IFacade facade)
        : base(Name, window, facade)
    {
        On(StarterPackProxy.ShowStarterPackPromo, () => Show());
        // Once the pack is bought or its time is up there is nothing left to sell, so both lead
        // out of the window.
        OnAny(Leave, StarterPackProxy.OnStarterPackBought, StarterPackProxy.OnStarterPackTimedOut);
    }

    protected override TimeSpan? timeLeft => Pack.GetTimeLeft();

    protected override string timerKey => "#starter_pack_promo_ends_in";

    private StarterPackProxy Pack => facade.GetStarterPackProxy();

    /// <summary>
    /// The config may be null; the prices are then asked for a null sku, and the discount counts as
    /// 0.
    /// </summary>
    protected override OfferPage GetPage() => new("#starter_pack_title", "#starter_pack_text", Pack.GetItems(), PriceOf(Pack.config?.sku))
    {
        FullPrice = PriceOf(Pack.config?.fullPriceSku),
        Badge = OfferPage.PercentBadge(Pack.config?.discount ?? 0),
    };

    protected override PurchaseExecutor? FindPurchase() => Pack.GetPurchaseExecutorOrNull();
}
