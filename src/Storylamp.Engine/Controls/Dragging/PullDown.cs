using Avalonia;
using Avalonia.Controls;
using Storylamp.Engine.Tweens;

namespace Storylamp.Engine.Controls;

/// <summary>
/// Lets a page be pulled down past its beginning: <see cref="AmountProperty"/> follows the finger, ever more slowly, and
/// springs back. What the page makes of it is the page's own.
/// </summary>
public static class PullDown
{
    private const double Furthest = 360;
    private const double ReturnTime = 0.35;

    public static readonly AttachedProperty<bool> IsEnabledProperty =
        AvaloniaProperty.RegisterAttached<ScrollViewer, bool>("IsEnabled", typeof(PullDown));

    /// <summary>How far the page is pulled down now, in stage units.</summary>
    public static readonly AttachedProperty<double> AmountProperty =
        AvaloniaProperty.RegisterAttached<ScrollViewer, double>("Amount", typeof(PullDown));

    public static void SetIsEnabled(ScrollViewer viewer, bool value) => viewer.SetValue(IsEnabledProperty, value);

    public static bool GetIsEnabled(ScrollViewer viewer) => viewer.GetValue(IsEnabledProperty);

    public static double GetAmount(ScrollViewer viewer) => viewer.GetValue(AmountProperty);

    /// <summary>Whether the finger's way went into the pull, so that nothing is left to scroll.</summary>
    internal static bool TryFollow(ScrollViewer viewer, double way)
    {
        var amount = GetAmount(viewer);
        if (!GetIsEnabled(viewer) || viewer.Offset.Y > 0 || amount + way <= 0)
        {
            viewer.SetValue(AmountProperty, 0);
            return false;
        }
        Motion.GetTweens(viewer)?.Kill(viewer);
        viewer.SetValue(AmountProperty, Math.Max(0, amount + way * (1 - amount / Furthest)));
        return true;
    }

    internal static void LetGo(ScrollViewer viewer)
    {
        if (GetAmount(viewer) is > 0 and var amount)
            viewer.Tweens().Between(amount, 0, ReturnTime, value => viewer.SetValue(AmountProperty, value)).Ease(Ease.OutCubic).Unscaled().On(viewer);
    }
}
