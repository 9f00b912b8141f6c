/*
 * Offers the coupon for sale. A notification from the proxy or the icon opens the popup, and the
 * overrides supply its page, time left and purchase from the sale proxy. A time-out, an added
 * coupon of this kind, or unloading the lobby without a current chapter closes it.
 */
using Storylamp.Game.Economy;
using Storylamp.Game.Localization;
using Storylamp.Game.Lobby;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Offers;

public sealed class UISaleBookPricePromoWindowMediator : OfferPopupMediator
{
    public const string Name = "UISaleBookPricePromoWindowMediator";

    public UISaleBookPricePromoWindowMediator(OfferPopup window, IFacade facade)
        : base(Name, window, facade)
    {
        On(SaleBookPriceProxy.ShowSaleBookPricePromo, () => Show());
        On(SaleBookPriceProxy.OnSaleBookPriceTimedOut, Leave);
        On<GenericCoupon>(CouponStorageProxy.CouponStorageCouponAdded, coupon =>
        {
            if (coupon is SaleBookPriceCoupon)
                Leave();
        });
        On(UnloadLobbyCommand.UnloadLobby, () =>
        {
            if (facade.FindCurrentChapterManifestProxy() == null)
                Leave();
        });
    }

    protected override TimeSpan? timeLeft => Sale.GetTimeLeft();

    private SaleBookPriceProxy Sale => facade.GetSaleBookPriceProxy();

    public override void Show(Action? onShown = null)
    {
        // The notification may come after the offer has ended. The check also makes sure that
        // there is a coupon for the lines below.
        if (!Sale.IsCouponAvailableToBuy())
            return;
        base.Show(onShown);
        // The page from GetPage has no items and an unfilled text, so the ticket and the discount
        // are put in after the base has shown it.
        var ticket = new CouponTicket();
        ticket.Show(Sale.coupon!);
        window.Items.Children.Add(ticket);
        window.Text.SetText("#coupon_text".ToLocalized(facade).Replace("{0}", Sale.coupon!.formattedDiscount));
    }

    protected override OfferPage GetPage() => new("#coupon_title", "#coupon_text", [], PriceOf(Sale.coupon!.sku));

    protected override PurchaseExecutor? FindPurchase() => Sale.GetPurchaseExecutorOrNull();

    protected override void Buy() => Sale.BuyCoupon();
}
