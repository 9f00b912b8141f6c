/*
 * Shows the items of a taken pack. Free packs arrive through the proxy's claim notification, while
 * for purchases GetItemsForPurchase reads the contents from the executor's payload. On closing,
 * the main window learns whether there was a gain and can bring the next card.
 */
using Storylamp.Game.Economy;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>Shows what was in the pack that was taken, paid or not.</summary>
public sealed class UIPurchaseCompletedWindowNeverEndingSaleMediator : ItemsResultMediator<UIPurchaseCompletedWindowNeverEndingSale>
{
    public const string Name = "UIPurchaseCompletedWindowNeverEndingSaleMediator";

    /// <summary>Sent with whether the player has got something.</summary>
    public const string Closed = "UIPurchaseCompletedWindowNeverEndingSaleClosed";

    public UIPurchaseCompletedWindowNeverEndingSaleMediator(UIPurchaseCompletedWindowNeverEndingSale window, IFacade facade)
        : base(Name, window, facade)
    {
        On<NeverendingSalePackVO>(NeverendingSaleProxy.OnNeverendingSalePackClaimed, pack =>
        {
            // Paid packs are left to the purchase flow of the base class.
            if (pack.isFree)
                ShowWithItems(pack.GetItems(), State.Free, null);
        });
    }

    public override void Close(Action? onComplete = null)
    {
        if (!CanCloseNow())
            return;
        // Every state but Fail counts as a gain. A close that is refused above sends nothing.
        SendNotification(Closed, _lastState != State.Fail);
        base.Close(onComplete);
    }

    protected override IReadOnlyList<PurchaseItemVO> GetItemsForPurchase(PurchaseExecutor executor) =>
        NeverendingSaleProxy.GetItemsFromPurchaseExecutorPayload(executor.payload);
}
