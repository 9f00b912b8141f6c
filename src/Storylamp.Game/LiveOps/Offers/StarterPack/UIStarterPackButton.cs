/*
 * Sets the look and title of the starter pack's button through the shared offer button, and pairs
 * it with its mediator.
 */
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Offers;

[WindowTemplate("UIStarterPackButton")]
public sealed class UIStarterPackButton() : OfferButton("starter_pack_icon", OfferPalette.Lantern, "StarterPackPicture", "#starter_pack_title")
{
    public override IMediator GetMediator(IFacade facade) => new UIStarterPackButtonMediator(this, facade);
}
