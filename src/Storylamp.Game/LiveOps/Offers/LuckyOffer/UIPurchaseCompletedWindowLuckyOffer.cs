/*
 * Shows the items of a completed lucky offer purchase; the base window does the work.
 */
using Storylamp.Game.Economy;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Offers;

[WindowTemplate("UIPurchaseCompletedWindowLuckyOffer")]
public sealed class UIPurchaseCompletedWindowLuckyOffer : ItemsResultWindow
{
    public override IMediator GetMediator(IFacade facade) => new UIPurchaseCompletedWindowLuckyOfferMediator(this, facade);
}
