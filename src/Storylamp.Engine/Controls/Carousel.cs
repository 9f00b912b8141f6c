using Avalonia;
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Interactivity;
using Avalonia.Media;
using Avalonia.VisualTree;
using Storylamp.Engine.Loop;
using Storylamp.Engine.Tweens;

namespace Storylamp.Engine.Controls;

/// <summary>
/// Shows one panel at a time, with a dot for each. A drag moves to the nearest panel, a swipe to the next. Panels are moved
/// only, never laid out anew.
/// </summary>
public sealed class Carousel : Decorator, IDraggable
{
    /// <summary>How much of a drag beyond the first or last panel is followed.</summary>
    private const double EdgeResistance = 0.3;

    private readonly Panel _viewport = new() { ClipToBounds = true, Background = Brushes.Transparent };
    private readonly CarouselDots _pagination = new();
    private readonly List<Control> _panels = [];
    private SmoothDamp _position;
    private bool _dragging;
    private int _dragStartPanelId;

    public Carousel()
    {
        Grid.SetRow(_pagination, 1);
        // The keyboard comes to the panels before it comes to the dots.
        Child = new Grid { RowDefinitions = new RowDefinitions("*,Auto"), Children = { _viewport, _pagination } };
        _pagination.Chosen += Choose;
        AddHandler(PointerPressedEvent, (_, _) => onUserInteractionStarted?.Invoke(), RoutingStrategies.Tunnel, true);
        AddHandler(GotFocusEvent, OnGotFocus);
        this.EachFrame(Update);
        ShowPagination();
    }

    /// <summary>Raised when the player touches the carousel, or comes there with the keyboard.</summary>
    public event Action? onUserInteractionStarted;

    /// <summary>Raised when the player drags while it is locked.</summary>
    public event Action? onRefused;

    /// <summary>Raised with the place of the panel to which the player moves.</summary>
    public event Action<int>? onPanelChosen;

    /// <summary>Keeps the player at the panel that is shown; the dots go.</summary>
    public bool isLocked
    {
        get;
        set
        {
            field = value;
            ShowPagination();
        }
    }

    /// <summary>The gap between two panels.</summary>
    public double panelsOffset { get; set; } = 50;

    /// <summary>About how long a move to a panel takes.</summary>
    public double smoothDampTime { get; set; } = 0.1;

    /// <summary>The speed, in carousel lengths per second, from which a drag is a swipe.</summary>
    public double gestureThreshold { get; set; } = 0.25;

    public bool maxOnePanelAtATime { get; set; } = true;

    public int targetPanelId { get; private set; }

    /// <summary>The buttons that lead to the panels, in their order.</summary>
    public IReadOnlyList<Control> Dots => _pagination.Children;

    public int PanelsCount => _panels.Count;

    public bool IsEmpty => _panels.Count == 0;

    /// <summary>The panel that is in the middle now.</summary>
    public int CentralPanelId => Math.Clamp((int)Math.Round(_position.Value * LastId), 0, Math.Max(0, LastId));

    private int LastId => _panels.Count - 1;

    private double Step => _viewport.Bounds.Width + panelsOffset;

    /// <param name="panel">The panel.</param>
    /// <param name="index">Its place; one outside the carousel counts as the first.</param>
    public void Add(Control panel, int index)
    {
        _panels.Insert(index < 0 || index > _panels.Count ? 0 : index, panel);
        _viewport.Children.Add(panel);
        panel.IsVisible = true;
        ShowPagination();
    }

    public void Remove(Control panel)
    {
        if (!_panels.Remove(panel))
            throw new ArgumentException("You're trying to remove a panel that hasn't been added", nameof(panel));
        _viewport.Children.Remove(panel);
        targetPanelId = Math.Clamp(targetPanelId, 0, Math.Max(0, LastId));
        ShowPagination();
    }

    public void MoveToPanel(int id, bool instant)
    {
        ArgumentOutOfRangeException.ThrowIfGreaterThanOrEqual((uint)id, (uint)_panels.Count, nameof(id));
        targetPanelId = id;
        ShowPagination();
        if (instant && !_dragging)
            _position = new SmoothDamp { Value = LastId > 0 ? (double)id / LastId : 0 };
    }

    bool IDraggable.CanDrag(bool horizontally) => horizontally && _panels.Count > 1;

    void IDraggable.BeginDrag(Point at)
    {
        if (isLocked)
        {
            onRefused?.Invoke();
            return;
        }
        _dragging = true;
        _dragStartPanelId = CentralPanelId;
    }

    void IDraggable.Drag(Vector way, Point at)
    {
        if (LastId < 1 || !_dragging)
            return;
        var share = -way.X / (Step * LastId);
        _position.Value += _position.Value is < 0 or > 1 ? share * EdgeResistance : share;
    }

    void IDraggable.EndDrag(Vector velocity)
    {
        if (!_dragging)
            return;
        _dragging = false;
        var speed = -velocity.X / (Step * _panels.Count - panelsOffset);
        _position.Velocity = speed;
        var id = CentralPanelId;
        if (Math.Abs(speed) >= gestureThreshold)
            id += Math.Sign(speed);
        if (maxOnePanelAtATime)
            id = Math.Clamp(id, _dragStartPanelId - 1, _dragStartPanelId + 1);
        Choose(Math.Clamp(id, 0, LastId));
    }

    protected override Size ArrangeOverride(Size finalSize)
    {
        var size = base.ArrangeOverride(finalSize);
        PlacePanels();
        return size;
    }

    /// <summary>What has the keyboard stays in sight.</summary>
    private void OnGotFocus(object? sender, FocusChangedEventArgs e)
    {
        if (e.NavigationMethod is not (NavigationMethod.Tab or NavigationMethod.Directional))
            return;
        onUserInteractionStarted?.Invoke();
        if (_panels.FindIndex(panel => panel == e.Source || panel.IsVisualAncestorOf(e.Source as Visual)) is >= 0 and var id)
            Choose(id);
    }

    private void Choose(int id)
    {
        var isNew = id != targetPanelId;
        MoveToPanel(id, instant: false);
        if (isNew)
            onPanelChosen?.Invoke(id);
    }

    private void Update(FrameLoop loop)
    {
        if (_panels.Count < 2)
            _position = default;
        else if (!_dragging)
            _position.MoveTo((double)targetPanelId / LastId, smoothDampTime, loop.DeltaTime);
        PlacePanels();
    }

    private void PlacePanels()
    {
        for (var i = 0; i < _panels.Count; i++)
        {
            var x = (i - _position.Value * LastId) * Step;
            Pose.Of(_panels[i]).X = x;
            _panels[i].IsVisible = Math.Abs(x) < Step - panelsOffset / 2;
        }
    }

    private void ShowPagination() => _pagination.Show(isLocked ? 0 : _panels.Count, targetPanelId);
}
