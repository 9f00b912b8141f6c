/*
 * Dresses the lucky offer's button with its palette, picture and title key, and hands it its
 * mediator.
 */
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Offers;

[WindowTemplate("UILuckyOfferIcon")]
public sealed class UILuckyOfferIcon() : OfferButton("lucky_offer_icon", OfferPalette.Lagoon, "CloverPicture", "#lucky_offer_title")
{
    public override IMediator GetMediator(IFacade facade) => new UILuckyOfferIconMediator(this, facade);
}
