/*
 * Window of a conversion pack; it sets the look and leaves the behaviour to its mediator.
 */
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Offers;

[WindowTemplate("UIConversionPromoWindow")]
public sealed class UIConversionPromoWindow() : OfferPopup("bonus_pack", OfferPalette.Violet)
{
    public override IMediator GetMediator(IFacade facade) => new UIConversionPromoWindowMediator(this, facade);
}
