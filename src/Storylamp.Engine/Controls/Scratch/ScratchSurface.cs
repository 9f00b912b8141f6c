using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;
using Storylamp.Engine.Tweens;

namespace Storylamp.Engine.Controls;

/// <summary>
/// The cover of a scratch card: lies over what it hides, goes away under the finger, and dissolves once enough of it is
/// scratched.
/// </summary>
public sealed class ScratchSurface : Control, IDraggable
{
    public static readonly StyledProperty<IBrush?> CoverProperty = AvaloniaProperty.Register<ScratchSurface, IBrush?>(nameof(Cover));

    private ScratchLayer? _layer;
    private ScratchGrid? _grid;
    private Tween? _dissolve;
    private Point _previousPosition;
    private double _dissolveLevel;

    /// <summary>A drag began on the card.</summary>
    public event Action? onScratchStarted;

    /// <summary>The finger has moved over the cover, to this point.</summary>
    public event Action<Point>? onScratched;

    public event Action? onScratchEnded;

    /// <summary>Enough is scratched; the rest goes away by itself.</summary>
    public event Action? onDissolveStarted;

    public event Action? onDissolveEnded;

    /// <summary>What the card looks like; a picture is an ImageBrush.</summary>
    public IBrush? Cover { get => GetValue(CoverProperty); set => SetValue(CoverProperty, value); }

    /// <summary>The brush's diameter in stage units.</summary>
    public double brushSize { get; set; } = 150;

    public double dissolveTime { get; set; } = 0.5;

    /// <summary>From a soft edge of the scratches (0) to a sharp one (1).</summary>
    public double edgeHardness { get; set; } = 0.7;

    /// <summary>The scratched share above which the card dissolves.</summary>
    public double scratchPercentForAutoDissolve { get; set; } = 0.7;

    public double GetScratchedPercent() => _grid?.Share ?? 0;

    /// <summary>Covers the card again. A dissolve under way ends first.</summary>
    public void ResetSurface()
    {
        _dissolve?.Complete();
        _dissolve = null;
        SetDissolveLevel(0);
        Uncover();
    }

    public void Dissolve()
    {
        _dissolve = this.Tweens().To(() => _dissolveLevel, SetDissolveLevel, 1, dissolveTime)
            .On(this).OnComplete(() => onDissolveEnded?.Invoke());
        onDissolveStarted?.Invoke();
    }

    public override void Render(DrawingContext context)
    {
        var size = PixelSize.FromSize(Bounds.Size, 1);
        if (size.Width == 0 || size.Height == 0)
            return;
        _layer ??= new ScratchLayer(size, cover => cover.FillRectangle(Cover ?? Brushes.Gray, new Rect(Bounds.Size)));
        context.FillRectangle(Brushes.Transparent, new Rect(Bounds.Size));
        using (context.PushOpacity(1 - _dissolveLevel))
            context.DrawImage(_layer.Picture, new Rect(Bounds.Size));
    }

    bool IDraggable.CanDrag(bool horizontally) => _dissolveLevel < 1;

    void IDraggable.BeginDrag(Point at)
    {
        _previousPosition = at;
        Scratch(at);
        onScratchStarted?.Invoke();
    }

    void IDraggable.Drag(Vector way, Point at)
    {
        // A quick finger leaves one stroke, not a row of dots.
        Vector stroke = at - _previousPosition;
        var steps = Math.Ceiling(stroke.Length / (brushSize / 4));
        for (var step = 1; step <= steps; step++)
            Scratch(_previousPosition + stroke * (step / steps));
        _previousPosition = at;
        onScratched?.Invoke(at);
    }

    void IDraggable.EndDrag(Vector velocity) => onScratchEnded?.Invoke();

    protected override void OnPropertyChanged(AvaloniaPropertyChangedEventArgs change)
    {
        base.OnPropertyChanged(change);
        if (change.Property == CoverProperty || change.Property == BoundsProperty)
            Uncover();
    }

    protected override void OnDetachedFromVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnDetachedFromVisualTree(e);
        Uncover();
    }

    private void Scratch(Point at)
    {
        _layer?.Erase(at, brushSize / 2, edgeHardness);
        _grid ??= new ScratchGrid(Bounds.Width, Bounds.Height, brushSize);
        _grid.Mark(at.X, at.Y);
        if (_dissolveLevel == 0 && _dissolve == null && GetScratchedPercent() > scratchPercentForAutoDissolve)
            Dissolve();
        InvalidateVisual();
    }

    private void SetDissolveLevel(double value)
    {
        _dissolveLevel = value;
        IsHitTestVisible = value < 1;
        InvalidateVisual();
    }

    /// <summary>Forgets every scratch; the cover is painted again when it is next drawn.</summary>
    private void Uncover()
    {
        _layer?.Dispose();
        _layer = null;
        _grid = null;
        InvalidateVisual();
    }
}
