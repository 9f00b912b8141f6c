/*
 * Pairs the popup that sells the daily diamonds with its mediator, which fills it.
 */
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Offers;

[WindowTemplate("UILongTermOfferInfoWindow")]
public sealed class UILongTermOfferInfoWindow() : OfferPopup("daily_diamonds", OfferPalette.Midnight)
{
    public override IMediator GetMediator(IFacade facade) => new UILongTermOfferInfoWindowMediator(this, facade);
}
