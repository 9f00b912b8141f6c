/*
 * Pairs the shop card for the daily diamonds with its mediator, which fills it.
 */
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Offers;

[WindowTemplate("UILongTermOfferBank")]
public sealed class UILongTermOfferShopPanel() : OfferCard("daily_diamonds_card", OfferPalette.Midnight)
{
    public override IMediator GetMediator(IFacade facade) => new UILongTermOfferShopPanelMediator(this, facade);
}
