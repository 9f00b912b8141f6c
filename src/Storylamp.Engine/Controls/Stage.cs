using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Storylamp.Engine.Controls;

/// <summary>
/// Shows its child on a surface of fixed size, scaled to fit and centred, whatever the window's shape. Everything on
/// the stage counts in stage units.
/// </summary>
public sealed class Stage : Decorator
{
    public static readonly Size Units = new(1080, 1920);

    /// <summary>How many units of the window one stage unit is; inherited by everything on the stage.</summary>
    public static readonly AttachedProperty<double> ScaleProperty =
        AvaloniaProperty.RegisterAttached<Stage, Control, double>("Scale", 1, inherits: true);

    private readonly ScaleTransform _scale = new();

    public Stage()
    {
        ClipToBounds = true;
        _ = new Dragger(this);
        _ = new SecondClick(this);
        // Letters that are scaled and moved keep their shape and have no coloured edges.
        TextOptions.SetTextRenderingMode(this, TextRenderingMode.Antialias);
        TextOptions.SetTextHintingMode(this, TextHintingMode.None);
    }

    public static double GetScale(Control control) => control.GetValue(ScaleProperty);

    /// <summary>How many pixels of the screen a stage unit has for something on a stage.</summary>
    public static double PixelsPerUnit(Control control) => GetScale(control) * (TopLevel.GetTopLevel(control)?.RenderScaling ?? 1);

    protected override Size MeasureOverride(Size availableSize)
    {
        Child?.Measure(Units);
        var scale = ScaleFor(availableSize);
        return Units * scale;
    }

    protected override Size ArrangeOverride(Size finalSize)
    {
        if (Child == null)
            return finalSize;
        var scale = ScaleFor(finalSize);
        _scale.ScaleX = _scale.ScaleY = scale;
        Child.SetValue(ScaleProperty, scale);
        Child.RenderTransformOrigin = RelativePoint.TopLeft;
        Child.RenderTransform = _scale;
        var shown = Units * scale;
        Child.Arrange(new Rect(new Point((finalSize.Width - shown.Width) / 2, (finalSize.Height - shown.Height) / 2), Units));
        return finalSize;
    }

    private static double ScaleFor(Size size) => Math.Min(
        double.IsInfinity(size.Width) ? 1 : size.Width / Units.Width,
        double.IsInfinity(size.Height) ? 1 : size.Height / Units.Height);
}
