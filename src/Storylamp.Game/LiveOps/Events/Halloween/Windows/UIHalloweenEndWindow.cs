/*
 * Sets up the popup that offers the coupon and pairs it with its mediator.
 */
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

[WindowTemplate("UIHalloweenEndWindow")]
public sealed class UIHalloweenEndWindow() : HalloweenPopup("quiz_end")
{
    public override IMediator GetMediator(IFacade facade) => new UIHalloweenEndWindowMediator(this, facade);
}
