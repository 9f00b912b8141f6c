using Avalonia.Controls;
using Storylamp.Game.Economy;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>A coupon of paper with its discount.</summary>
public sealed partial class CouponTicket : UserControl
{
    public CouponTicket() => InitializeComponent();

    public void Show(GenericCoupon coupon) => Discount.Text = $"-{coupon.formattedDiscount}";
}
