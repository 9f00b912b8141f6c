/*
 * Sets up the popup that announces the quiz and pairs it with its mediator.
 */
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

[WindowTemplate("UIHalloweenPromoWindow")]
public sealed class UIHalloweenPromoWindow() : HalloweenPopup("quiz_promo")
{
    public override IMediator GetMediator(IFacade facade) => new UIHalloweenPromoWindowMediator(this, facade);
}
