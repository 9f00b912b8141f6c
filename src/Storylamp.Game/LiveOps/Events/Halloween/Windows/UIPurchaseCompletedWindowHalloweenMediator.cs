/*
 * Drives the coupon result window. Show takes the discount from the purchase's payload, ApplyState
 * puts it on the window, and WindowFadeOut hands a matching coupon to the icon after a success.
 */
using Storylamp.Game.Economy;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>Shows the bought coupon, which then flies to its icon.</summary>
public sealed class UIPurchaseCompletedWindowHalloweenMediator(UIPurchaseCompletedWindowHalloween window, IFacade facade)
    : UniqueItemResultMediator<UIPurchaseCompletedWindowHalloween>(Name, window, facade)
{
    public const string Name = "UIPurchaseCompletedWindowHalloweenMediator";

    private int? _percent;

    /// <summary>
    /// Falls back to the proxy's discount while no payload has supplied one.
    /// </summary>
    private int Percent => _percent ?? facade.GetHalloweenProxy().GetDiscountPercent();

    public override void Show(PurchaseExecutor executor, State state, Action? onClose)
    {
        // Set before base.Show, so that a state applied during that call finds the right percent.
        // An empty payload resets it to null, which keeps an earlier purchase's discount from
        // lingering.
        _percent = executor.payload.Length > 0 ? executor.payload.FromJson<HalloweenCoupon>().discount : null;
        base.Show(executor, state, onClose);
    }

    protected override void WindowFadeOut(Action? onComplete)
    {
        if (_lastState == State.Success && facade.FindUIHalloweenCouponButtonMediator()?.button is { } icon)
        {
            // The icon gets a new slot, and the window's own coupon is passed only alongside it.
            var coupon = new HalloweenCouponSlot();
            coupon.SetState(HalloweenCouponSlot.State.Yellow);
            coupon.SetDiscountPercent(Percent);
            icon.Receive(coupon, window.Coupon, facade.host.Canvas.uiRoot);
        }
        base.WindowFadeOut(onComplete);
    }

    protected override void ApplyState(State state)
    {
        base.ApplyState(state);
        // Every state except Fail looks bought, but printing waits for Success.
        window.Show(state != State.Fail, Percent);
        if (state == State.Success)
            window.Printer.Print(facade.host.Tweens);
    }
}
