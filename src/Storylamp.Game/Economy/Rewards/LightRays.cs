/*
 * Draws a ring of twelve wedges from the control's middle, filled with a gradient that fades to
 * transparent. Render builds the geometry when it is first needed and keeps it; a change of size
 * discards it, while a change of colour only draws again.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Storylamp.Game.Economy;

/// <summary>Rays of lamplight around something precious. They are drawn in the control's foreground and fade outwards.</summary>
public sealed class LightRays : Control
{
    private const int Rays = 12;

    public static readonly StyledProperty<Color> ColorProperty =
        AvaloniaProperty.Register<LightRays, Color>(nameof(Color), Color.Parse("#FFC966"));

    /// <summary>
    /// Null means it must be built for the current size; it does not depend on the colour.
    /// </summary>
    private Geometry? _shape;

    static LightRays() => AffectsRender<LightRays>(ColorProperty);

    public Color Color { get => GetValue(ColorProperty); set => SetValue(ColorProperty, value); }

    public override void Render(DrawingContext context)
    {
        var light = new RadialGradientBrush
        {
            GradientStops =
            {
                new GradientStop(Color, 0),
                new GradientStop(new Color(90, Color.R, Color.G, Color.B), 0.45),
                new GradientStop(new Color(0, Color.R, Color.G, Color.B), 1),
            },
        };
        context.DrawGeometry(light, null, _shape ??= MakeShape(Bounds.Size));
    }

    protected override void OnSizeChanged(SizeChangedEventArgs e)
    {
        base.OnSizeChanged(e);
        _shape = null;
    }

    private static StreamGeometry MakeShape(Size size)
    {
        var middle = new Point(size.Width / 2, size.Height / 2);
        var radius = size.Width / 2;
        var shape = new StreamGeometry();
        using var pen = shape.Open();
        for (var ray = 0; ray < Rays; ray++)
        {
            // Angles are in radians: ray 3 points at a quarter turn, straight down, and being odd
            // it spans 0.14, about 8 degrees.
            var angle = Math.Tau * ray / Rays;
            // Every other ray is thinner.
            var half = ray % 2 == 0 ? 0.13 : 0.07;
            pen.BeginFigure(middle, isFilled: true);
            pen.LineTo(At(angle - half));
            pen.LineTo(At(angle + half));
            pen.EndFigure(isClosed: true);
        }
        return shape;

        // The radius is half the width, whatever the height, so a control that is not square gets
        // rays that don't match its height.
        Point At(double angle) => middle + new Vector(Math.Cos(angle), Math.Sin(angle)) * radius;
    }
}
