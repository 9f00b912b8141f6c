/*
 * Sets up the popup for the player's own coupon and pairs it with its mediator.
 */
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

[WindowTemplate("UIHalloweenCouponWindow")]
public sealed class UIHalloweenCouponWindow() : HalloweenPopup("quiz_coupon")
{
    public override IMediator GetMediator(IFacade facade) => new UIHalloweenCouponWindowMediator(this, facade);
}
