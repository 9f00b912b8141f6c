/*
 * Gives the progress offer's purchase result its own window template and mediator; all else comes
 * from ItemsResultWindow.
 */
using Storylamp.Game.Economy;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Offers;

[WindowTemplate("UIPurchaseCompletedWindowProgressOffer")]
public sealed class UIPurchaseCompletedWindowProgressOffer : ItemsResultWindow
{
    public override IMediator GetMediator(IFacade facade) => new UIPurchaseCompletedWindowProgressOfferMediator(this, facade);
}
