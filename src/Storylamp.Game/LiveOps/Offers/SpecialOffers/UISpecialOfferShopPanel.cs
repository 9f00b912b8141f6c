/*
 * Gives the shop card its look; its content comes from the mediator.
 */
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Offers;

[WindowTemplate("UISpecialOfferShopPanel")]
public sealed class UISpecialOfferShopPanel() : OfferCard("special_offer", OfferPalette.Lantern)
{
    public override IMediator GetMediator(IFacade facade) => new UISpecialOfferShopPanelMediator(this, facade);
}
