/*
 * Ties the lucky offer's card to its palette and hands it its mediator.
 */
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Offers;

[WindowTemplate("UILuckyOfferCard")]
public sealed class UILuckyOfferCard() : OfferCard("lucky_offer", OfferPalette.Lagoon)
{
    public override IMediator GetMediator(IFacade facade) => new UILuckyOfferCardMediator(this, facade);
}
