/*
 * Pairs the big-pack popup, in its midnight palette, with the mediator that drives it.
 */
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Offers;

[WindowTemplate("UIBigPackOffer")]
public sealed class UIBigPackOfferPanel() : OfferPopup("big_pack", OfferPalette.Midnight)
{
    public override IMediator GetMediator(IFacade facade) => new UIBigPackOfferMediator(this, facade);
}
