using Avalonia.Controls;
using Storylamp.Game.Economy;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

[WindowTemplate("UIPurchaseCompletedWindowHalloween")]
public sealed class UIPurchaseCompletedWindowHalloween : UniqueItemResultWindow
{
    private readonly HalloweenPumpkin _pumpkin = new() { Width = 300, Height = 300 };
    private readonly HalloweenCouponSlot _coupon = new();

    public UIPurchaseCompletedWindowHalloween()
        : base("quiz_coupon_result")
    {
        item = new StackPanel { Spacing = 24, Children = { _pumpkin, _coupon } };
    }

    public override IMediator GetMediator(IFacade facade) => new UIPurchaseCompletedWindowHalloweenMediator(this, facade);

    public void Show(bool isBought, int percent)
    {
        _pumpkin.SetState(isBought ? HalloweenPumpkin.State.Winking : HalloweenPumpkin.State.Sad);
        _coupon.SetState(isBought ? HalloweenCouponSlot.State.Yellow : HalloweenCouponSlot.State.Red);
        _coupon.SetDiscountPercent(percent);
        SetItemVisible(true);
    }
}
