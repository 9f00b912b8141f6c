/*
 * Lays out items from a table of start positions and makes controls only for those near the
 * viewport of the enclosing ScrollViewer. Attaching, scrolling and SetItems lead to Refresh, which
 * turns the scroll offset into a first and a last index, hides what fell out and then shows what
 * came in. Measuring and arranging touch only the shown controls but take positions from the
 * table, so the scroll range does not depend on which controls exist. Gap must be set before
 * SetItems, because LengthOf subtracts it again from the table.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.VisualTree;

namespace Storylamp.Engine.Controls;

/// <summary>
/// Items one after another in a scroll view, of which only those in sight, or soon to be, have a control. So a thousand
/// items cost no more than ten. Every item's length is known beforehand.
/// </summary>
public sealed class LazyStack : Panel
{
    private readonly Dictionary<int, Control> _shown = [];
    /// <summary>
    /// By item index, filled only when there is no refill; hidden controls stay here and remain
    /// children.
    /// </summary>
    private readonly Dictionary<int, Control> _kept = [];
    /// <summary>
    /// Hidden controls free for another item, filled only when there is a refill.
    /// </summary>
    private readonly Stack<Control> _spare = new();
    /// <summary>
    /// One entry more than there are items: lengths 100 and 50 with a gap of 10 give 0, 110, 170.
    /// The last entry thus includes a gap that MeasureOverride takes off, for 160.
    /// </summary>
    private double[] _starts = [0];
    private Func<int, Control>? _make;
    private Action<Control, int>? _refill;
    private ScrollViewer? _viewer;

    public Orientation Orientation { get; set; } = Orientation.Vertical;

    /// <summary>Between two items.</summary>
    public double Gap { get; set; }

    /// <summary>How far out of sight an item gets its control.</summary>
    public double Ahead { get; set; } = 300;

    public int Count => _starts.Length - 1;

    /// <summary>The controls of the items in sight.</summary>
    public IEnumerable<Control> Shown => _shown.Values;

    private bool IsVertical => Orientation == Orientation.Vertical;

    /// <param name="lengths">The length of each item.</param>
    /// <param name="make">Makes the control of an item.</param>
    /// <param name="refill">
    /// Lets a control that went out of sight show another item. Without it, each item keeps the control that it once got.
    /// </param>
    public void SetItems(IReadOnlyList<double> lengths, Func<int, Control> make, Action<Control, int>? refill = null)
    {
        Clear();
        _make = make;
        _refill = refill;
        _starts = new double[lengths.Count + 1];
        for (var i = 0; i < lengths.Count; i++)
            _starts[i + 1] = _starts[i] + lengths[i] + Gap;
        InvalidateMeasure();
        // Does nothing while there is no viewer; attaching refreshes again.
        Refresh();
    }

    protected override void OnAttachedToVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnAttachedToVisualTree(e);
        _viewer = this.FindAncestorOfType<ScrollViewer>();
        if (_viewer == null)
            return;
        _viewer.ScrollChanged += OnScrollChanged;
        Refresh();
    }

    protected override void OnDetachedFromVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnDetachedFromVisualTree(e);
        if (_viewer != null)
            _viewer.ScrollChanged -= OnScrollChanged;
        _viewer = null;
    }

    protected override Size MeasureOverride(Size availableSize)
    {
        var across = 0.0;
        foreach (var (index, control) in _shown)
        {
            control.Measure(SizeOf(LengthOf(index), IsVertical ? availableSize.Width : availableSize.Height));
            across = Math.Max(across, IsVertical ? control.DesiredSize.Width : control.DesiredSize.Height);
        }
        // The maximum keeps an empty stack, whose table is just 0, from getting a negative length.
        return SizeOf(Math.Max(0, _starts[^1] - Gap), across);
    }

    protected override Size ArrangeOverride(Size finalSize)
    {
        foreach (var (index, control) in _shown)
        {
            var start = _starts[index];
            control.Arrange(new Rect(
                IsVertical ? new Point(0, start) : new Point(start, 0),
                SizeOf(LengthOf(index), IsVertical ? finalSize.Width : finalSize.Height)));
        }
        return finalSize;
    }

    private void OnScrollChanged(object? sender, ScrollChangedEventArgs e) => Refresh();

    private void Refresh()
    {
        if (_viewer?.Content is not Visual content || Count == 0 || this.TranslatePoint(default, content) is not { } place)
            return;
        var (offset, length, start) = IsVertical
            ? (_viewer.Offset.Y, _viewer.Viewport.Height, place.Y)
            : (_viewer.Offset.X, _viewer.Viewport.Width, place.X);
        // The offset counts from the top of the scrolled content, so the stack's own start there
        // is subtracted. With offset 700, start 500, viewport 400 and Ahead 300, positions -100 to
        // 900 are wanted.
        var first = IndexAt(offset - start - Ahead);
        var last = IndexAt(offset - start + length + Ahead);
        // IndexAt clamps to a real item even when the stack is far away, so this test is what
        // leaves such a stack without shown items.
        var isIn = length > 0 && offset + length + Ahead > start && offset - Ahead < start + _starts[^1];
        // Hiding comes first so that Show can reuse the controls set free. The list is a copy, as
        // Hide changes _shown.
        foreach (var index in _shown.Keys.Where(index => !isIn || index < first || index > last).ToList())
            Hide(index);
        for (var index = first; isIn && index <= last; index++)
        {
            if (!_shown.ContainsKey(index))
                Show(index);
        }
    }

    private void Show(int index)
    {
        if (!_kept.TryGetValue(index, out var control))
        {
            if (_spare.TryPop(out control))
                _refill!(control, index);
            else
                Children.Add(control = _make!(index));
            if (_refill == null)
                _kept[index] = control;
        }
        _shown[index] = control;
        control.IsVisible = true;
        InvalidateMeasure();
    }

    private void Hide(int index)
    {
        _shown.Remove(index, out var control);
        control!.IsVisible = false;
        if (_refill != null)
            _spare.Push(control);
    }

    private void Clear()
    {
        Children.Clear();
        _shown.Clear();
        _kept.Clear();
        _spare.Clear();
    }

    private int IndexAt(double position)
    {
        // Without an exact hit the search gives the complement of the next larger entry's index,
        // and the item before that one is meant: in 0, 110, 170, position 120 gives 1. Clamping
        // needs at least one item, which Refresh checks beforehand.
        var found = Array.BinarySearch(_starts, position);
        return Math.Clamp(found < 0 ? ~found - 1 : found, 0, Count - 1);
    }

    private double LengthOf(int index) => _starts[index + 1] - _starts[index] - Gap;

    private Size SizeOf(double length, double across) => IsVertical ? new Size(across, length) : new Size(length, across);
}
