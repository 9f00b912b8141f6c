/*
 * Presents the outcome of a coupon purchase. Show reads the coupon from the payload of the
 * purchase and has it printed; when the window fades out after a success, a ticket goes to the
 * coupon's icon if there is one.
 */
using Storylamp.Game.Economy;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>Shows the bought coupon, which then flies to its icon.</summary>
public sealed class UIPurchaseCompletedWindowSaleBookPriceMediator(UIPurchaseCompletedWindowSaleBookPrice window, IFacade facade)
    : UniqueItemResultMediator<UIPurchaseCompletedWindowSaleBookPrice>(Name, window, facade)
{
    public const string Name = "UIPurchaseCompletedWindowSaleBookPriceMediator";

    private SaleBookPriceCoupon? _coupon;

    public override void Show(PurchaseExecutor executor, State state, Action? onClose)
    {
        _coupon = executor.payload.FromJson<SaleBookPriceCoupon>();
        if (_coupon != null)
            window.Ticket.Show(_coupon);
        // The purchase has freed the place of the offer, so the next one may start, and the icons
        // of held coupons are brought up to date.
        if (state == State.Success)
            facade.GetSaleBookPriceProxy().TryActivate();
        base.Show(executor, state, onClose);
        window.Printer.Print(facade.host.Tweens);
    }

    protected override void WindowFadeOut(Action? onComplete)
    {
        if (_lastState == State.Success && _coupon != null
            && facade.GetMediator(UISaleBookPriceCouponIconMediator.GetFullName(_coupon)) is OfferButtonMediator icon)
        {
            // A control can have only one parent and the window's ticket sits in the printer, so
            // the icon gets a new one.
            var ticket = new CouponTicket();
            ticket.Show(_coupon);
            icon.button.Receive(ticket, window.Ticket, facade.host.Canvas.uiRoot);
        }
        base.WindowFadeOut(onComplete);
    }
}
