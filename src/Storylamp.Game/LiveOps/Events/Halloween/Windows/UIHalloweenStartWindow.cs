/*
 * Supplies the popup for starting the quiz; its mediator provides texts, timer and action.
 */
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

[WindowTemplate("UIHalloweenStartWindow")]
public sealed class UIHalloweenStartWindow() : HalloweenPopup("quiz_start")
{
    public override IMediator GetMediator(IFacade facade) => new UIHalloweenStartWindowMediator(this, facade);
}
