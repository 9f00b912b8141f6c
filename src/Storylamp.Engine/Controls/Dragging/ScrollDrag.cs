using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Media;
using Storylamp.Engine.Loop;

namespace Storylamp.Engine.Controls;

/// <summary>Lets a scroll view follow the finger, and glide on when it is let go.</summary>
internal sealed class ScrollDrag : IDraggable
{
    /// <summary>How quickly gliding ends: the share of the speed lost per second, as an exponent.</summary>
    private const double Friction = 4;

    /// <summary>How far one notch of the wheel scrolls.</summary>
    private const double WheelStep = 260;

    private const double SlowestGlide = 20;

    private static readonly AttachedProperty<ScrollDrag?> SelfProperty =
        AvaloniaProperty.RegisterAttached<ScrollDrag, ScrollViewer, ScrollDrag?>("Self");

    private FrameLoop? _loop;
    private Vector _velocity;

    private ScrollDrag(ScrollViewer viewer) => Viewer = viewer;

    public ScrollViewer Viewer { get; }

    public static ScrollDrag Of(ScrollViewer viewer)
    {
        if (viewer.GetValue(SelfProperty) is not { } drag)
            viewer.SetValue(SelfProperty, drag = new ScrollDrag(viewer));
        return drag;
    }

    public bool CanDrag(bool horizontally) => horizontally
        ? Viewer.HorizontalScrollBarVisibility != ScrollBarVisibility.Disabled && Viewer.Extent.Width > Viewer.Viewport.Width + 0.5
        : Viewer.VerticalScrollBarVisibility != ScrollBarVisibility.Disabled && Viewer.Extent.Height > Viewer.Viewport.Height + 0.5;

    public void BeginDrag(Point at) => Stop();

    public void Drag(Vector way, Point at)
    {
        if (!PullDown.TryFollow(Viewer, way.Y))
            Scroll(way);
    }

    public void EndDrag(Vector velocity)
    {
        PullDown.LetGo(Viewer);
        Glide(velocity);
    }

    /// <summary>Scrolls by notches of the wheel, smoothly.</summary>
    public void Push(Vector notches) => Glide(_velocity + notches * (WheelStep * Friction));

    public void Stop()
    {
        if (_loop != null)
            _loop.Updating -= Update;
        _loop = null;
        _velocity = default;
    }

    private void Glide(Vector velocity)
    {
        Stop();
        _velocity = velocity;
        _loop = Motion.GetTweens(Viewer)?.Loop;
        if (_loop != null)
            _loop.Updating += Update;
    }

    private void Update()
    {
        var before = Viewer.Offset;
        // The exact way under friction, so that a glide ends at the same place at any frame rate.
        var left = Math.Exp(-Friction * _loop!.UnscaledDeltaTime);
        Scroll(_velocity * ((1 - left) / Friction));
        _velocity *= left;
        if (_velocity.Length < SlowestGlide || Viewer.Offset == before)
            Stop();
    }

    private void Scroll(Vector way)
    {
        var sideways = Viewer.FlowDirection == FlowDirection.RightToLeft ? way.X : -way.X;
        var limit = Viewer.Extent - Viewer.Viewport;
        Viewer.Offset = new Vector(
            Math.Clamp(Viewer.Offset.X + sideways, 0, Math.Max(0, limit.Width)),
            Math.Clamp(Viewer.Offset.Y - way.Y, 0, Math.Max(0, limit.Height)));
    }
}
