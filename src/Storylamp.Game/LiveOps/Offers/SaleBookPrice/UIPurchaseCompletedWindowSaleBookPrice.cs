/*
 * Result window of a coupon purchase, with the ticket inside a printer as its item. The mediator
 * fills the one and starts the other.
 */
using Storylamp.Game.Economy;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Offers;

[WindowTemplate("UIPurchaseCompletedWindowSaleBookPrice")]
public sealed class UIPurchaseCompletedWindowSaleBookPrice : UniqueItemResultWindow
{
    public UIPurchaseCompletedWindowSaleBookPrice()
        : base("coupon_result")
    {
        // Ticket exists by now, as property initializers run before the constructor body.
        item = Printer = new CouponPrinter(Ticket);
    }

    public CouponTicket Ticket { get; } = new();

    public CouponPrinter Printer { get; }

    public override IMediator GetMediator(IFacade facade) => new UIPurchaseCompletedWindowSaleBookPriceMediator(this, facade);
}
