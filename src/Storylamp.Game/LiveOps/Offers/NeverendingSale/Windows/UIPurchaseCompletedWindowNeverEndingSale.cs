/*
 * Result window for the packs of the sale, built on ItemsResultWindow; its mediator chooses the
 * items to show.
 */
using Storylamp.Game.Economy;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Offers;

[WindowTemplate("UIPurchaseCompletedWindowNeverEndingSale")]
public sealed class UIPurchaseCompletedWindowNeverEndingSale : ItemsResultWindow
{
    public override IMediator GetMediator(IFacade facade) => new UIPurchaseCompletedWindowNeverEndingSaleMediator(this, facade);
}
