/*
 * Ties the lucky offer's popup to its palette and hands it its mediator.
 */
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Offers;

[WindowTemplate("UILuckyOfferWindow")]
public sealed class UILuckyOfferWindow() : OfferPopup("lucky_offer", OfferPalette.Lagoon)
{
    public override IMediator GetMediator(IFacade facade) => new UILuckyOfferWindowMediator(this, facade);
}
