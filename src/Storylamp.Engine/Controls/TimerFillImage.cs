/*
 * Draws two arcs on the same circle: the track over the whole open ring, then the foreground up to
 * the share that the value gives. Both begin at the same point right of the top and run clockwise,
 * so the foreground lies exactly on the track. A change of a property used in drawing asks for a
 * new picture.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Storylamp.Engine.Controls;

/// <summary>A ring that fills with a value from 0 to 1. It stays open at the top, where a number or icon may stand.</summary>
public sealed class TimerFillImage : Control
{
    /// <summary>
    /// Shares of a full turn, clockwise from the top: 0.075 is 27 degrees and 0.925 is 333, which
    /// leaves 54 degrees between the arc's ends.
    /// </summary>
    public const double MinFillAmount = 0.075;
    public const double MaxFillAmount = 0.925;

    public static readonly StyledProperty<double> FillAmountProperty = AvaloniaProperty.Register<TimerFillImage, double>(nameof(FillAmount));

    public static readonly StyledProperty<bool> InvertedProperty = AvaloniaProperty.Register<TimerFillImage, bool>(nameof(Inverted));

    public static readonly StyledProperty<double> ThicknessProperty = AvaloniaProperty.Register<TimerFillImage, double>(nameof(Thickness), 14);

    public static readonly StyledProperty<IBrush?> ForegroundProperty = TextBlock.ForegroundProperty.AddOwner<TimerFillImage>();

    public static readonly StyledProperty<IBrush?> TrackProperty = AvaloniaProperty.Register<TimerFillImage, IBrush?>(nameof(Track));

    static TimerFillImage() =>
        AffectsRender<TimerFillImage>(FillAmountProperty, InvertedProperty, ThicknessProperty, ForegroundProperty, TrackProperty);

    public double FillAmount { get => GetValue(FillAmountProperty); set => SetValue(FillAmountProperty, value); }

    /// <summary>Whether the ring empties as the value grows.</summary>
    public bool Inverted { get => GetValue(InvertedProperty); set => SetValue(InvertedProperty, value); }

    public double Thickness { get => GetValue(ThicknessProperty); set => SetValue(ThicknessProperty, value); }

    public IBrush? Foreground { get => GetValue(ForegroundProperty); set => SetValue(ForegroundProperty, value); }

    public IBrush? Track { get => GetValue(TrackProperty); set => SetValue(TrackProperty, value); }

    /// <summary>How much of the whole circle is drawn for a value.</summary>
    public static double ShareOfCircle(double value, bool inverted) =>
        MinFillAmount + (MaxFillAmount - MinFillAmount) * Math.Clamp(inverted ? 1 - value : value, 0, 1);

    public override void Render(DrawingContext context)
    {
        DrawArc(context, Track, MaxFillAmount);
        DrawArc(context, Foreground, ShareOfCircle(FillAmount, Inverted));
    }

    private void DrawArc(DrawingContext context, IBrush? brush, double end)
    {
        // The pen reaches half its thickness to either side of the path. In a square of 100 with
        // thickness 14 the radius is 43, so the outer edge is at 50.
        var radius = (Math.Min(Bounds.Width, Bounds.Height) - Thickness) / 2;
        // A value of 0 ends just where the arc begins; without this check the round caps could
        // leave a dot.
        if (brush == null || radius <= 0 || end <= MinFillAmount)
            return;
        var arc = new StreamGeometry();
        using (var drawing = arc.Open())
        {
            drawing.BeginFigure(At(MinFillAmount), isFilled: false);
            // Above half a turn the larger arc must be asked for, or the shorter one is drawn:
            // value 0.5 sweeps 0.425, value 1 sweeps 0.85.
            drawing.ArcTo(At(end), new Size(radius, radius), 0, end - MinFillAmount > 0.5, SweepDirection.Clockwise);
            drawing.EndFigure(false);
        }
        context.DrawGeometry(null, new Pen(brush, Thickness, lineCap: PenLineCap.Round), arc);

        // Share 0 is the top and 0.25 the right; the cosine is negated because y grows downwards.
        Point At(double share) => new Rect(Bounds.Size).Center
            + new Vector(Math.Sin(share * Math.Tau), -Math.Cos(share * Math.Tau)) * radius;
    }
}
