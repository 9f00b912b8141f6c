/*
 * Gives the daily diamonds their own item window, whose id tells its buttons apart and whose
 * mediator fills in the amount.
 */
using Storylamp.Game.Ui;

namespace Storylamp.Game.Economy;

[WindowTemplate("UIPurchaseCompletedWindowSubscriptionDailyDiamonds")]
public sealed class UIPurchaseCompletedWindowSubscriptionDailyDiamonds : ItemsResultWindow
{
    public UIPurchaseCompletedWindowSubscriptionDailyDiamonds() => ButtonId.SetId(this, "daily_diamonds");

    public override IMediator GetMediator(IFacade facade) =>
        new UIPurchaseCompletedWindowSubscriptionDailyDiamondsMediator(this, facade);
}
