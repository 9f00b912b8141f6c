/*
 * Shows the outcome of a coupon purchase with a pumpkin and a coupon printer stacked in one item.
 * The constructor builds the stack once, and Show restyles the same controls for each outcome. The
 * mediator calls Show, then uses Printer and Coupon for the animations.
 */
using Avalonia.Controls;
using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Offers;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

[WindowTemplate("UIPurchaseCompletedWindowHalloween")]
public sealed class UIPurchaseCompletedWindowHalloween : UniqueItemResultWindow
{
    private readonly HalloweenPumpkin _pumpkin = new() { Width = 300, Height = 300 };

    public UIPurchaseCompletedWindowHalloween()
        : base("quiz_coupon_result")
    {
        // Coupon already exists here, because property initializers run before the constructor
        // body.
        Printer = new CouponPrinter(Coupon);
        item = new StackPanel { Spacing = 24, Children = { _pumpkin, Printer } };
    }

    public HalloweenCouponSlot Coupon { get; } = new();

    public CouponPrinter Printer { get; }

    public override IMediator GetMediator(IFacade facade) => new UIPurchaseCompletedWindowHalloweenMediator(this, facade);

    public void Show(bool isBought, int percent)
    {
        _pumpkin.SetState(isBought ? HalloweenPumpkin.State.Winking : HalloweenPumpkin.State.Sad);
        Coupon.SetState(isBought ? HalloweenCouponSlot.State.Yellow : HalloweenCouponSlot.State.Red);
        Coupon.SetDiscountPercent(percent);
        SetItemVisible(true);
    }
}
