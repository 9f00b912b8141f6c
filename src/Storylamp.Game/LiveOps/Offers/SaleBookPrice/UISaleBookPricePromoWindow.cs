/*
 * Popup that offers the coupon for sale; its mediator supplies the content and the purchase.
 */
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Offers;

[WindowTemplate("UISaleBookPricePromoWindow")]
public sealed class UISaleBookPricePromoWindow() : OfferPopup("coupon_offer", OfferPalette.Violet)
{
    public override IMediator GetMediator(IFacade facade) => new UISaleBookPricePromoWindowMediator(this, facade);
}
