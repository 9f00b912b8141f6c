namespace Storylamp.Game.Economy;

/// <summary>Shows the diamonds that a subscriber gets each day. No purchase ends here.</summary>
public sealed class UIPurchaseCompletedWindowSubscriptionDailyDiamondsMediator(
    UIPurchaseCompletedWindowSubscriptionDailyDiamonds window, IFacade facade)
    : ItemsResultMediator<UIPurchaseCompletedWindowSubscriptionDailyDiamonds>(Name, window, facade)
{
    public const string Name = "UIPurchaseCompletedWindowSubscriptionDailyDiamondsMediator";

    /// <param name="amount">The diamonds of the day, or of several.</param>
    public void ShowDiamonds(int amount) =>
        ShowWithItems([new PurchaseItemVO(PurchaseItemVO.Type.Diamonds, amount)], State.Free, null);
}
