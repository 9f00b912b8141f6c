/*
 * Hands OfferButton the name, palette, picture and title key for this offer, and pairs the button
 * with its mediator.
 */
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Offers;

[WindowTemplate("UIProgressOfferIcon")]
public sealed class UIProgressOfferIcon() : OfferButton("progress_offer_icon", OfferPalette.Midnight, "OpenBookPicture", "#progress_offer_title")
{
    public override IMediator GetMediator(IFacade facade) => new UIProgressOfferIconMediator(this, facade);
}
