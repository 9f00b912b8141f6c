/*
 * Paints a wheel from back to front: a gold disc, eight sectors in two alternating brushes, a
 * radial shade, gold seams, then the lights. Each layer covers part of the one before, so the
 * order of the calls is the look. Positions come from one helper that counts in slots instead of
 * degrees, which keeps sectors, seams and pegs aligned.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>The painted disc of a wheel: sectors, pegs between them, and a golden rim with lights.</summary>
public sealed class WheelDisc : Control
{
    public static readonly StyledProperty<IBrush?> EvenProperty = AvaloniaProperty.Register<WheelDisc, IBrush?>(nameof(Even));
    public static readonly StyledProperty<IBrush?> OddProperty = AvaloniaProperty.Register<WheelDisc, IBrush?>(nameof(Odd));

    private const int Slots = WofWheel.Slots;

    private static readonly IBrush Gold = new LinearGradientBrush
    {
        StartPoint = new RelativePoint(0.2, 0, RelativeUnit.Relative),
        EndPoint = new RelativePoint(0.8, 1, RelativeUnit.Relative),
        GradientStops = { new(Color.Parse("#FFE3A8"), 0), new(Color.Parse("#F2B04A"), 0.5), new(Color.Parse("#B8741C"), 1) },
    };

    private static readonly IBrush Depth = new RadialGradientBrush
    {
        GradientStops = { new(Color.Parse("#40FFFFFF"), 0), new(Color.Parse("#00FFFFFF"), 0.55), new(Color.Parse("#59120A26"), 1) },
    };

    /// <summary>
    /// Without this, a new brush would not repaint a disc that is already on screen.
    /// </summary>
    static WheelDisc() => AffectsRender<WheelDisc>(EvenProperty, OddProperty);

    public IBrush? Even { get => GetValue(EvenProperty); set => SetValue(EvenProperty, value); }

    public IBrush? Odd { get => GetValue(OddProperty); set => SetValue(OddProperty, value); }

    public override void Render(DrawingContext context)
    {
        var middle = new Rect(Bounds.Size).Center;
        // Taken from the width alone, so the layout must give the control a square.
        var radius = Bounds.Width / 2;
        // The face hides all but the outer 9% of the gold disc; what stays visible is the rim.
        var face = radius * 0.91;
        context.DrawEllipse(Gold, null, middle, radius, radius);
        for (var slot = 0; slot < Slots; slot++)
            context.DrawGeometry(slot % 2 == 0 ? Even : Odd, null, MakeSector(middle, face, slot));
        context.DrawEllipse(Depth, null, middle, face, face);
        var seam = new Pen(Gold, radius * 0.012);
        for (var border = 0; border < Slots; border++)
            context.DrawLine(seam, middle, At(middle, face, border));
        // Three lights to a slot. Dividing by 3d keeps the fractions: light 4 sits at 1.33 slots,
        // or 60 degrees, while lights 0, 3, 6 fall on the borders as larger pegs. 0.955 is halfway
        // between face and edge.
        for (var light = 0; light < 3 * Slots; light++)
        {
            var isPeg = light % 3 == 0;
            var size = radius * (isPeg ? 0.026 : 0.016);
            context.DrawEllipse(isPeg ? Brushes.White : Brushes.Cornsilk, null, At(middle, radius * 0.955, light / 3d), size, size);
        }
    }

    private static StreamGeometry MakeSector(Point middle, double radius, int slot)
    {
        var sector = new StreamGeometry();
        using var pen = sector.Open();
        pen.BeginFigure(middle, isFilled: true);
        pen.LineTo(At(middle, radius, slot));
        // A sector spans 45 degrees, so the small arc is right, and clockwise matches the way
        // slots are counted.
        pen.ArcTo(At(middle, radius, slot + 1), new Size(radius, radius), 0, isLargeArc: false, SweepDirection.Clockwise);
        pen.EndFigure(isClosed: true);
        return sector;
    }

    /// <param name="middle">The middle of the disc.</param>
    /// <param name="radius">How far from there.</param>
    /// <param name="slots">How far around, clockwise from the top.</param>
    private static Point At(Point middle, double radius, double slots)
    {
        // Y grows downwards, hence the minus: slot 0 is at the top, and slot 2 of 8 gives a
        // quarter turn, the point (1, 0) to the right.
        var angle = Math.Tau * slots / Slots;
        return middle + new Vector(Math.Sin(angle), -Math.Cos(angle)) * radius;
    }
}
