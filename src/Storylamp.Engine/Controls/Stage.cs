using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;
using Avalonia.Metadata;

namespace Storylamp.Engine.Controls;

/// <summary>
/// Shows its child on a surface of fixed size, scaled to fit and centred, whatever the window's shape. Everything on
/// the stage counts in stage units.
/// </summary>
public sealed class Stage : Control
{
    public static readonly Size Units = new(1080, 1920);

    /// <summary>How many units of the window one stage unit is; inherited by everything on the stage.</summary>
    public static readonly AttachedProperty<double> ScaleProperty =
        AvaloniaProperty.RegisterAttached<Stage, Control, double>("Scale", 1, inherits: true);

    private readonly ScaleTransform _scale = new();

    /// <summary>Bears the scale, so that whoever moves or scales the child does not undo it.</summary>
    private readonly Decorator _scaled = new() { RenderTransformOrigin = RelativePoint.TopLeft };

    public Stage()
    {
        ClipToBounds = true;
        _scaled.RenderTransform = _scale;
        VisualChildren.AddRange([Surroundings, _scaled]);
        LogicalChildren.AddRange([Surroundings, _scaled]);
        _ = new Dragger(this);
        _ = new SecondClick(this);
        // Letters that are scaled and moved keep their shape and have no coloured edges.
        TextOptions.SetTextRenderingMode(this, TextRenderingMode.Antialias);
        TextOptions.SetTextHintingMode(this, TextHintingMode.None);
    }

    [Content]
    public Control? Child
    {
        get => _scaled.Child;
        set => _scaled.Child = value;
    }

    /// <summary>Seen where the window has another shape than the stage.</summary>
    public StageSurroundings Surroundings { get; } = new();

    public static double GetScale(Control control) => control.GetValue(ScaleProperty);

    /// <summary>How many pixels of the screen a stage unit has for something on a stage.</summary>
    public static double PixelsPerUnit(Control control) => GetScale(control) * PixelsIn(control);

    /// <summary>The part of a window that the stage takes. It begins with a whole pixel.</summary>
    /// <param name="window">The size of the window.</param>
    /// <param name="control">Something in the window.</param>
    public static Rect PlaceIn(Size window, Control control)
    {
        var pixels = PixelsIn(control);
        var place = new Rect(window).CenterRect(new Rect(Units * ScaleFor(window, pixels)));
        return place.WithX(Math.Round(place.X * pixels) / pixels).WithY(Math.Round(place.Y * pixels) / pixels);
    }

    protected override Size MeasureOverride(Size availableSize)
    {
        Surroundings.Measure(availableSize);
        _scaled.Measure(Units);
        return Units * ScaleFor(availableSize, PixelsIn(this));
    }

    protected override Size ArrangeOverride(Size finalSize)
    {
        Surroundings.Arrange(new Rect(finalSize));
        var scale = ScaleFor(finalSize, PixelsIn(this));
        _scale.ScaleX = _scale.ScaleY = scale;
        _scaled.SetValue(ScaleProperty, scale);
        _scaled.Arrange(new Rect(PlaceIn(finalSize, this).Position, Units));
        return finalSize;
    }

    private static double PixelsIn(Control control) => TopLevel.GetTopLevel(control)?.RenderScaling ?? 1;

    /// <summary>
    /// Fits the stage into the window. Where the window has room beside it, it ends with a whole pixel: in a part of one, what is
    /// covered would shine through. For that, a pixel or two may go beyond the window's other edges.
    /// </summary>
    private static double ScaleFor(Size size, double pixels)
    {
        var across = double.IsInfinity(size.Width) ? 1 : size.Width / Units.Width;
        var down = double.IsInfinity(size.Height) ? 1 : size.Height / Units.Height;
        var free = (across < down ? Units.Height : Units.Width) * pixels;
        return Math.Ceiling((Math.Min(across, down) * free) - 0.001) / free;
    }
}
