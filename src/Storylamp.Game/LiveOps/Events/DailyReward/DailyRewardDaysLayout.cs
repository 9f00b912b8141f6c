/*
 * Builds one element for each entry of DailyRewards and scrolls to a wanted one. SetToElement only
 * notes the index; the next arrange pass, when the width is known, turns it into an offset.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Layout;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>The strip of rewards. It begins with a given one in the middle, as far as it reaches, and can be dragged.</summary>
public sealed class DailyRewardDaysLayout : Panel
{
    /// <summary>
    /// The offset is reckoned from this and the spacing, so it must match the width elements really
    /// have.
    /// </summary>
    private const double ElementWidth = 240;
    private const double ElementSpacing = 20;
    private const double Offset = 60;

    private readonly StackPanel _strip = new() { Orientation = Orientation.Horizontal, Spacing = ElementSpacing, Margin = new Thickness(Offset, 0) };
    private readonly ScrollViewer _scroll;
    private int? _wanted;

    public DailyRewardDaysLayout()
    {
        Children.Add(_scroll = new ScrollViewer
        {
            Content = _strip, HorizontalScrollBarVisibility = ScrollBarVisibility.Hidden, VerticalScrollBarVisibility = ScrollBarVisibility.Disabled,
        });
        foreach (var _ in DailyRewardProxy.DailyRewards)
            _strip.Children.Add(new DailyAwardElement());
    }

    public IEnumerable<DailyAwardElement> elements => _strip.Children.OfType<DailyAwardElement>();

    public void SetToElement(int index)
    {
        _wanted = index;
        InvalidateArrange();
    }

    protected override Size ArrangeOverride(Size finalSize)
    {
        var size = base.ArrangeOverride(finalSize);
        // At width 800, index 3 gives 60 + 780 - 280 = 560: the element spans 840 to 1080, and its
        // middle, 960, is the view's. Index 0 gives -220, which the ScrollViewer limits to 0.
        if (_wanted is { } index)
            _scroll.Offset = new Vector(Offset + (index * (ElementWidth + ElementSpacing)) + ((ElementWidth - size.Width) / 2), 0);
        // Cleared so that a later arrange does not undo the player's dragging.
        _wanted = null;
        return size;
    }
}
