/*
 * Gives the shared offer popup the target bundle's name and palette, and pairs it with its
 * mediator.
 */
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Offers;

[WindowTemplate("UITargetBundleWindow")]
public sealed class UITargetBundleWindow() : OfferPopup("target_bundle", OfferPalette.Lagoon)
{
    public override IMediator GetMediator(IFacade facade) => new UITargetBundleWindowMediator(this, facade);
}
