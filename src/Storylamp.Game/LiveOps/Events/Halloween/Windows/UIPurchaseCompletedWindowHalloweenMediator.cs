using Storylamp.Game.Economy;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>Shows the bought coupon; then its icon tells where it is kept.</summary>
public sealed class UIPurchaseCompletedWindowHalloweenMediator(UIPurchaseCompletedWindowHalloween window, IFacade facade)
    : UniqueItemResultMediator<UIPurchaseCompletedWindowHalloween>(Name, window, facade)
{
    public const string Name = "UIPurchaseCompletedWindowHalloweenMediator";

    private int? _percent;

    public override void Show(PurchaseExecutor executor, State state, Action? onClose)
    {
        _percent = executor.payload.Length > 0 ? executor.payload.FromJson<HalloweenCoupon>().discount : null;
        base.Show(executor, state, onClose);
    }

    public override void Close(Action? onComplete = null) => base.Close(() =>
    {
        onComplete?.Invoke();
        if (facade.FindUIHalloweenCouponButtonMediator()?.button is not { } icon)
            return;
        icon.ResetBlink();
        icon.Blink();
    });

    protected override void ApplyState(State state)
    {
        base.ApplyState(state);
        window.Show(state != State.Fail, _percent ?? facade.GetHalloweenProxy().GetDiscountPercent());
    }
}
