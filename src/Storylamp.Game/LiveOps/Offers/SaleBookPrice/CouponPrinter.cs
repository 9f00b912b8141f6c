/*
 * Clips a coupon to a bordered slot and slides it down into view. The constructor builds the frame
 * once; each Print starts the move again from above.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Markup.Xaml.MarkupExtensions;
using Storylamp.Engine.Controls;
using Storylamp.Engine.Tweens;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>The slot out of which a coupon comes that was bought.</summary>
public sealed class CouponPrinter : Border
{
    private const double PrintDuration = 0.8;

    /// <summary>A coupon lies aslant.</summary>
    private const double Margins = 16;

    public CouponPrinter(Control coupon)
    {
        Child = coupon;
        ClipToBounds = true;
        Padding = new Thickness(Margins);
        BorderThickness = new Thickness(0, 8, 0, 0);
        this[!BorderBrushProperty] = new DynamicResourceExtension("Backdrop");
        HorizontalAlignment = HorizontalAlignment.Center;
    }

    public void Print(Tweener tweens)
    {
        var coupon = Child!;
        // A move left over from an earlier Print would compete for the same coupon.
        tweens.Kill(coupon);
        // Height plus both margins hides the coupon above the slot: a height of 100 starts at
        // -132. The coupon needs an explicit Height, since an unset one is NaN.
        Pose.Of(coupon).Y = -coupon.Height - 2 * Margins;
        tweens.MoveYTo(coupon, 0, PrintDuration).Ease(Ease.InOutSine);
    }
}
