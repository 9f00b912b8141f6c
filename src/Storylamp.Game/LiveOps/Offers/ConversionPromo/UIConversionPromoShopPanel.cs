/*
 * Shop card of the conversion packs; it sets the look and leaves the content to its mediator.
 */
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Offers;

[WindowTemplate("UIConversionPromoPackWidget")]
public sealed class UIConversionPromoShopPanel() : OfferCard("bonus_pack_card", OfferPalette.Violet)
{
    public override IMediator GetMediator(IFacade facade) => new UIConversionPromoShopPanelMediator(this, facade);
}
