using Avalonia.Controls;
using Storylamp.Game.Economy;

namespace Storylamp.Game.StoryView;

/// <summary>What premium content costs the player now: diamonds, one ticket, or nothing with a pass.</summary>
public sealed partial class PriceTag : UserControl
{
    public PriceTag() => InitializeComponent();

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
    }
}
