/*
 * Gives the shared offer popup the starter pack's name and palette, and pairs it with its
 * mediator.
 */
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Offers;

[WindowTemplate("UIStarterPackPromoWindow")]
public sealed class UIStarterPackPromoWindow() : OfferPopup("starter_pack", OfferPalette.Lantern)
{
    public override IMediator GetMediator(IFacade facade) => new UIStarterPackPromoWindowMediator(this, facade);
}
