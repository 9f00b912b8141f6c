using Storylamp.Game.Localization;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>The pumpkin with something to say. A window of this kind adds its name and its mediator.</summary>
public abstract partial class HalloweenPopup : UIWindow
{
    protected HalloweenPopup(string id)
    {
        InitializeComponent();
        ButtonId.SetId(this, id);
    }

    public void Fill(string heading, string text, string button)
    {
        Heading.SetText(heading);
        Text.SetText(text);
        MainButton.Content = button;
    }

    public void SetTimer(TimeSpan left)
    {
        Timer.IsVisible = true;
        TimerText.Text = left.ConvertToShortTimerText();
    }

    public void ShowCoupon(HalloweenCouponSlot.State state, int percent)
    {
        Coupon.IsVisible = true;
        Coupon.SetState(state);
        Coupon.SetDiscountPercent(percent);
    }
}
