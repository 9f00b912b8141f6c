using Avalonia.Controls;
using Storylamp.Engine.Controls;
using Storylamp.Game.Economy;
using Storylamp.Game.Ui;

namespace Storylamp.Game.StoryView;

/// <summary>What premium content costs the player now: diamonds, one ticket, or nothing with a pass.</summary>
public sealed partial class PriceTag : UserControl
{
    private DiscountType? _discount;

    public PriceTag()
    {
        InitializeComponent();
        Presence.Watch(this, ShowCoupon, () => { });
    }

    public void Show(int cost, int discountedPrice, DiscountType? discount)
    {
        var isTicket = discount is DiscountType.OutfitTicket or DiscountType.HaircutTicket or DiscountType.ChoiceTicket;
        var isPass = discount is DiscountType.HourPass or DiscountType.DayPass or DiscountType.GoldenPass;
        Ticket.IsVisible = isTicket;
        Pass.IsVisible = isPass;
        Diamond.IsVisible = !isTicket && !isPass;
        OriginalPrice.Text = $"{cost}";
        OriginalPrice.IsVisible = discount != null;
        Price.Text = isTicket ? "1" : $"{(discount == null ? cost : discountedPrice)}";
        Price.IsVisible = !isPass;
        Ui.Price.SetIsOne(this, !isPass && Price.Text != "0");
        _discount = discount;
        ShowCoupon();
    }

    /// <summary>Tells by how much a coupon makes it cheaper. The game is known only once this stands in it.</summary>
    private void ShowCoupon()
    {
        if (GameView.GetFacade(this) is { } facade && int.TryParse(Price.Text, out var price))
            this.SetSpokenName(SpokenPrice.Of(price, _discount, facade));
        var coupon = _discount is DiscountType.SaleBookPriceCoupon or DiscountType.HalloweenCoupon
            ? GameView.GetFacade(this)?.GetDiscountsProxy().FindCouponForCurrentBook()
            : null;
        Coupon.IsVisible = coupon != null;
        CouponText.Text = $"-{coupon?.formattedDiscount}";
    }
}
