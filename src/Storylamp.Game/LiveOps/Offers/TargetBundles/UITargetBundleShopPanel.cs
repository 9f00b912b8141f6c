/*
 * Gives the shared offer card the target bundle's name and palette, and pairs it with its
 * mediator.
 */
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Offers;

[WindowTemplate("UITargetBundleBankPanel")]
public sealed class UITargetBundleShopPanel() : OfferCard("target_bundle_card", OfferPalette.Lagoon)
{
    public override IMediator GetMediator(IFacade facade) => new UITargetBundleShopPanelMediator(this, facade);
}
