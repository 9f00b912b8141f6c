/*
 * Lobby button of the conversion packs; it sets the look and leaves the behaviour to its mediator.
 */
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Offers;

[WindowTemplate("UIConversionPromoButton")]
public sealed class UIConversionPromoButton() : OfferButton("bonus_pack_icon", OfferPalette.Violet, "BonusPackPicture", "#conversion_pack_title")
{
    public override IMediator GetMediator(IFacade facade) => new UIConversionPromoButtonMediator(this, facade);
}
