/*
 * Ties the wheel's purchase result window, a unique-item window set up with "wheel_result", to the
 * mediator that drives it.
 */
using Storylamp.Game.Economy;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

[WindowTemplate("UIPurchaseCompletedWindowWheelOfFortune")]
public sealed class UIPurchaseCompletedWindowWheelOfFortune() : UniqueItemResultWindow("wheel_result")
{
    public override IMediator GetMediator(IFacade facade) => new UIPurchaseCompletedWindowWheelOfFortuneMediator(this, facade);
}
