using Avalonia.Controls;
using Avalonia.Controls.Shapes;
using Avalonia.Markup.Xaml.MarkupExtensions;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>The coupon on its paper, whose colour tells what has become of it.</summary>
public sealed partial class HalloweenCouponSlot : UserControl
{
    public HalloweenCouponSlot()
    {
        InitializeComponent();
        SetState(State.Red);
    }

    public enum State
    {
        /// <summary>In use for a book.</summary>
        Green = 0,

        /// <summary>The player's own.</summary>
        Yellow = 1,

        /// <summary>Not bought.</summary>
        Red = 2,
    }

    public void SetState(State state) => Paper[!Shape.FillProperty] = new DynamicResourceExtension($"Coupon{state}");

    public void SetDiscountPercent(int percent) => DiscountText.Text = $"-{percent}%";
}
