/*
 * Gives the sale its offer button and pairs it with the mediator that drives it.
 */
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Offers;

[WindowTemplate("UISale3xButtonPanel")]
public sealed class UISale3xButtonPanel() : OfferButton("sale_icon", OfferPalette.Rose, "SalePicture", "#sale_title")
{
    public override IMediator GetMediator(IFacade facade) => new Sale3xButtonPanelMediator(this, facade);
}
