/*
 * Binds the result window for item packs to a mediator made around it.
 */
using Storylamp.Game.Ui;

namespace Storylamp.Game.Economy;

[WindowTemplate("UIPurchaseCompletedWindowDefault")]
public sealed class UIPurchaseCompletedWindowDefault : ItemsResultWindow
{
    public override IMediator GetMediator(IFacade facade) => new UIPurchaseCompletedWindowDefaultMediator(this, facade);
}
