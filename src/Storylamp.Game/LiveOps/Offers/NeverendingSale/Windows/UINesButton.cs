/*
 * The icon of the sale: its look goes to the OfferButton constructor, its behaviour lies in
 * UINesButtonMediator.
 */
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Offers;

[WindowTemplate("UINesButton")]
public sealed class UINesButton() : OfferButton("nes_icon", OfferPalette.Rose, "EnvelopePicture", "#nes_title")
{
    public override IMediator GetMediator(IFacade facade) => new UINesButtonMediator(this, facade);
}
