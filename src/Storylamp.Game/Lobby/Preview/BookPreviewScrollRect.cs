/*
 * Scrolls a page between resting positions worked out from the lower edges of chosen controls. On
 * each frame Update measures the stops if the layout has changed, then either follows a drag to
 * the nearest stop or lets a spring pull the offset to the stop at LastStopIndex. Buttons, wheel
 * and keyboard only change that index, and the spring does the moving. Each own movement is noted
 * in _lastOffset, so that any other difference is known to come from outside.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Interactivity;
using Avalonia.VisualTree;
using Storylamp.Engine.Controls;
using Storylamp.Engine.Loop;
using Storylamp.Engine.Tweens;

namespace Storylamp.Game.Lobby;

/// <summary>A page that comes to rest only where one of its parts ends at the lower edge.</summary>
public sealed class BookPreviewScrollRect : ScrollViewer, IDraggable
{
    private const double Elasticity = 0.1;
    private const double RestDistance = 0.0001;

    private IReadOnlyList<Control> _stops = [];
    private double[] _yStops = [];
    private SmoothDamp _spring;
    private bool _isDragging;
    private bool _isToSnap;
    private double _lastOffset;
    /// <summary>
    /// Extent and viewport at the last measuring. Stops are given before the layout has a size,
    /// since new ones alone do not cause a measuring.
    /// </summary>
    private (Size, Size) _measured;

    public BookPreviewScrollRect()
    {
        this.EachFrame(Update);
        AddHandler(PointerWheelChangedEvent, OnWheel, RoutingStrategies.Tunnel);
    }

    /// <summary>Raised when the page is drawn to another stop.</summary>
    public event Action? StopChanged;

    /// <summary>The stop to which the page is drawn.</summary>
    public int LastStopIndex { get; private set; }

    public bool IsAtLastStop => LastStopIndex >= _yStops.Length - 1;

    protected override Type StyleKeyOverride => typeof(ScrollViewer);

    public void SetStops(params IReadOnlyList<Control> stops) => _stops = stops;

    /// <summary>Puts the page at its first stop, without a way there.</summary>
    public void SnapToFirst()
    {
        SetStop(0);
        _isToSnap = true;
    }

    public void SetScrollPositionToFirst() => SetStop(0);

    public void SetScrollPositionToLast() => SetStop(_yStops.Length - 1);

    /// <summary>To the next stop; from the last one back.</summary>
    public void OnArrowButtonPressed() => SetStop(IsAtLastStop ? LastStopIndex - 1 : LastStopIndex + 1);

    public bool CanDrag(bool horizontally) => !horizontally && _yStops.Length > 0;

    public void BeginDrag(Point at) => _isDragging = true;

    public void Drag(Vector way, Point at)
    {
        Offset = new Vector(0, Offset.Y - way.Y);
        // Noted here so that FollowOthers does not take the drag for scrolling by someone else.
        _lastOffset = Offset.Y;
    }

    public void EndDrag(Vector velocity)
    {
        _isDragging = false;
        // The offset runs against the pointer: a fling upwards at -500 starts the spring at +500.
        _spring.Velocity = -velocity.Y;
    }

    private double EndOf(Control stop) =>
        stop.TranslatePoint(new Point(0, stop.Bounds.Height), (Visual)Content!) is { } end ? end.Y : 0;

    private void Update(FrameLoop loop)
    {
        MeasureStops();
        if (_yStops.Length == 0)
            return;
        if (_isDragging)
        {
            // With stops at 0, 300 and 700, an offset of 420 chooses 300, so the target is already
            // set when the drag ends.
            SetStop(_yStops.Index().MinBy(stop => Math.Abs(stop.Item - Offset.Y)).Index);
            return;
        }
        FollowOthers();
        if (Math.Abs(Offset.Y - _yStops[LastStopIndex]) <= RestDistance)
        {
            // The wish to snap outlives frames in which the viewport has no height yet, so the
            // page does not glide when the real size arrives.
            _isToSnap &= Viewport.Height == 0;
            return;
        }
        _spring.Value = _isToSnap ? _yStops[LastStopIndex] : Offset.Y;
        _spring.MoveTo(_yStops[LastStopIndex], Elasticity, loop.UnscaledDeltaTime);
        Offset = new Vector(0, _spring.Value);
        _lastOffset = Offset.Y;
        _isToSnap = false;
    }

    /// <summary>Whoever else has scrolled, such as the keyboard, is taken on to the next stop on that way.</summary>
    private void FollowOthers()
    {
        var way = Offset.Y - _lastOffset;
        _lastOffset = Offset.Y;
        if (_isToSnap || Math.Abs(way) <= RestDistance)
            return;
        // With stops at 0, 300 and 700, scrolling down from 300 to 340 counts two stops above and
        // goes on to index 2. Scrolling up from 700 to 650 counts two and takes one off, which
        // gives index 1.
        SetStop(way > 0
            ? _yStops.Count(stop => stop < Offset.Y - RestDistance)
            : _yStops.Count(stop => stop <= Offset.Y + RestDistance) - 1);
    }

    private void MeasureStops()
    {
        if (_measured == (Extent, Viewport))
            return;
        _measured = (Extent, Viewport);
        var way = Math.Max(0, Extent.Height - Viewport.Height);
        // A part ending at 900 in a viewport of 600 rests at 300; one ending at 500 rests at 0, as
        // the page cannot scroll above its top.
        _yStops = [.. _stops.Select(stop => Math.Clamp(EndOf(stop) - Viewport.Height, 0, way))];
    }

    private void SetStop(int index)
    {
        // Callers may overshoot: -1 becomes 0, also while there are no stops at all.
        index = Math.Clamp(index, 0, Math.Max(0, _yStops.Length - 1));
        if (index == LastStopIndex)
            return;
        LastStopIndex = index;
        StopChanged?.Invoke();
    }

    private void OnWheel(object? sender, PointerWheelEventArgs e)
    {
        // One wheel event moves one stop however large its delta is. It is caught on the way down
        // and marked as handled, so the base viewer does not scroll as well.
        SetStop(LastStopIndex - Math.Sign(e.Delta.Y));
        e.Handled = true;
    }
}
