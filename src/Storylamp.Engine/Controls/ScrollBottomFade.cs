using Avalonia;
using Avalonia.Controls;

namespace Storylamp.Engine.Controls;

/// <summary>Lies over the lower edge of a scroll view while there is more to scroll. Its background is the fade.</summary>
public sealed class ScrollBottomFade : Border
{
    public static readonly StyledProperty<ScrollViewer?> ScrollProperty =
        AvaloniaProperty.Register<ScrollBottomFade, ScrollViewer?>(nameof(Scroll));

    public ScrollBottomFade()
    {
        IsHitTestVisible = false;
        Opacity = 0;
    }

    public ScrollViewer? Scroll { get => GetValue(ScrollProperty); set => SetValue(ScrollProperty, value); }

    /// <summary>Full down to a quarter from the bottom, and gone at the bottom.</summary>
    /// <param name="left">The share of the way that is still below: 1 at the top.</param>
    public static double OpacityAt(double left) => Math.Clamp(4 * left, 0, 1);

    protected override void OnPropertyChanged(AvaloniaPropertyChangedEventArgs change)
    {
        base.OnPropertyChanged(change);
        if (change.Property != ScrollProperty)
            return;
        if (change.OldValue is ScrollViewer old)
            old.ScrollChanged -= Refresh;
        if (change.NewValue is ScrollViewer scroll)
            scroll.ScrollChanged += Refresh;
    }

    private void Refresh(object? sender, ScrollChangedEventArgs e)
    {
        var viewer = (ScrollViewer)sender!;
        var way = viewer.Extent.Height - viewer.Viewport.Height;
        Opacity = way < 0.5 ? 0 : OpacityAt(1 - viewer.Offset.Y / way);
    }
}
