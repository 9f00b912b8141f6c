using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Input;
using Avalonia.Interactivity;
using Avalonia.VisualTree;
using Storylamp.Engine.Loop;

namespace Storylamp.Engine.Controls;

/// <summary>
/// Gives each drag on the stage to one control. The first clear movement decides, once, whether the drag goes sideways or
/// up and down; the innermost control that can move that way follows it. So a row scrolls inside a page, and a button
/// under the finger is not clicked.
/// </summary>
internal sealed class Dragger
{
    /// <summary>How far the finger moves before it is a drag.</summary>
    private const double StartThreshold = 24;

    /// <summary>How much more sideways than upright a drag must be to count as sideways.</summary>
    private const double HorizontalThreshold = 1.5;

    private readonly Stage _stage;
    private List<IDraggable> _candidates = [];
    private IDraggable? _dragged;
    private FrameLoop? _loop;
    private Point _last;
    private Vector _movedInFrame;
    private Vector _velocity;

    public Dragger(Stage stage)
    {
        _stage = stage;
        stage.AddHandler(InputElement.PointerPressedEvent, OnPressed, RoutingStrategies.Tunnel, handledEventsToo: true);
        stage.AddHandler(InputElement.PointerMovedEvent, OnMoved, RoutingStrategies.Tunnel, handledEventsToo: true);
        stage.AddHandler(InputElement.PointerReleasedEvent, OnReleased, RoutingStrategies.Tunnel, handledEventsToo: true);
        stage.AddHandler(InputElement.PointerWheelChangedEvent, OnWheel, RoutingStrategies.Tunnel);
    }

    private void OnPressed(object? sender, PointerPressedEventArgs e)
    {
        Release();
        if (!e.Properties.IsLeftButtonPressed)
            return;
        _candidates = Draggables(e.Source);
        _last = PositionOf(e);
        foreach (var viewer in _candidates.OfType<ScrollDrag>())
            viewer.Stop();
    }

    private void OnMoved(object? sender, PointerEventArgs e)
    {
        var way = PositionOf(e) - _last;
        if (_dragged == null && !TryBegin(way, e))
            return;
        _last += way;
        _movedInFrame += way;
        _dragged!.Drag(way, e.GetPosition(ControlOf(_dragged)));
        e.Handled = true;
    }

    private void OnReleased(object? sender, PointerReleasedEventArgs e)
    {
        if (_dragged != null)
            e.Handled = true;
        Release();
    }

    private void OnWheel(object? sender, PointerWheelEventArgs e)
    {
        var isSideways = Math.Abs(e.Delta.X) > Math.Abs(e.Delta.Y);
        if (Draggables(e.Source).OfType<ScrollDrag>().FirstOrDefault(viewer => viewer.CanDrag(isSideways)) is not { } found)
            return;
        found.Push(e.Delta);
        e.Handled = true;
    }

    private bool TryBegin(Vector way, PointerEventArgs e)
    {
        if (_candidates.Count == 0 || way.Length < StartThreshold)
            return false;
        var isHorizontal = Math.Abs(way.X) > HorizontalThreshold * Math.Abs(way.Y);
        _dragged = _candidates.Find(candidate => candidate.CanDrag(isHorizontal))
            ?? _candidates.Find(candidate => candidate.CanDrag(!isHorizontal));
        _candidates = [];
        if (_dragged == null)
            return false;
        var control = ControlOf(_dragged);
        e.Pointer.Capture(control);
        _dragged.BeginDrag(e.GetPosition(control) - way);
        _loop = Motion.GetTweens(control)?.Loop;
        if (_loop != null)
            _loop.Updating += MeasureVelocity;
        return true;
    }

    private void Release()
    {
        var dragged = _dragged;
        _candidates = [];
        _dragged = null;
        if (_loop != null)
            _loop.Updating -= MeasureVelocity;
        _loop = null;
        dragged?.EndDrag(_velocity);
        _velocity = _movedInFrame = default;
    }

    private void MeasureVelocity()
    {
        if (_loop is { UnscaledDeltaTime: > 0 and var seconds })
            _velocity = (_velocity + _movedInFrame / seconds) / 2;
        _movedInFrame = default;
    }

    private Point PositionOf(PointerEventArgs e) => e.GetPosition(_stage.Child ?? _stage);

    private static Control ControlOf(IDraggable draggable) => (draggable as ScrollDrag)?.Viewer ?? (Control)draggable;

    /// <summary>What can follow a drag that begins there, innermost first. Text fields and sliders use drags themselves.</summary>
    private static List<IDraggable> Draggables(object? source)
    {
        var chain = (source as Visual)?.GetSelfAndVisualAncestors().ToList() ?? [];
        return chain.Exists(visual => visual is TextBox or Thumb or Slider)
            ? []
            : [.. chain.Select(visual => visual as IDraggable ?? (visual is ScrollViewer viewer ? ScrollDrag.Of(viewer) : null))
                .OfType<IDraggable>()];
    }
}
