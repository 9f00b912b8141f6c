namespace Storylamp.Game.Economy;

/// <summary>Shows the diamonds that a subscriber gets each day. No purchase ends here.</summary>
public sealed class UIPurchaseCompletedWindowSubscriptionDailyDiamondsMediator(
    UIPurchaseCompletedWindowSubscriptionDailyDiamonds window, IFacade facade)
    : ItemsResultMediator<UIPurchaseCompletedWindowSubscriptionDailyDiamonds>(Name, window, facade)
{
    public const string Name = "UIPurchaseCompletedWindowSubscriptionDailyDiamondsMediator";

    public override bool ShouldShowFor(PurchaseExecutor executor) => false;
}
