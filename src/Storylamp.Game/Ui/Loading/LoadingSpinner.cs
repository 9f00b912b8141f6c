/*
 * Draws twelve rounded bars in a circle and redraws them each frame, with the loop's unscaled time
 * kept in _time for Render. AlphaOf lets each bar lag the one before by 0.5 radians: twelve make
 * 6, just short of a full turn of 6.28, so about one wave spans the ring.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;
using Avalonia.Media.Immutable;
using Storylamp.Engine.Controls;

namespace Storylamp.Game.Ui;

/// <summary>A ring of bars along which a wave of brightness runs, in real time.</summary>
public sealed class LoadingSpinner : Control
{
    private const int Bars = 12;

    public static readonly StyledProperty<IBrush?> ForegroundProperty = TextBlock.ForegroundProperty.AddOwner<LoadingSpinner>();

    private double _time;

    static LoadingSpinner() => AffectsRender<LoadingSpinner>(ForegroundProperty);

    public LoadingSpinner()
    {
        Width = Height = 120;
        this.EachFrame(loop =>
        {
            _time = loop.UnscaledTime;
            InvalidateVisual();
        });
    }

    public IBrush? Foreground { get => GetValue(ForegroundProperty); set => SetValue(ForegroundProperty, value); }

    /// <summary>How bright a bar is, from 0 to 1.</summary>
    public static double AlphaOf(int bar, double time) => 0.5 * Math.Sin(time / 0.07 - 0.5 * bar) + 0.5;

    public override void Render(DrawingContext context)
    {
        var length = Bounds.Width * 0.24;
        var bar = new Rect(-Bounds.Width * 0.04, -Bounds.Height / 2, Bounds.Width * 0.08, length);
        // A null brush, or one that is not a solid colour, gives white.
        var color = (Foreground as ISolidColorBrush)?.Color ?? Colors.White;
        for (var i = 0; i < Bars; i++)
        {
            // Rotation comes first, while the bar still lies above the origin; the translation
            // then centres the ring. Bar 3 turns by 90 degrees, from the top to the right.
            var place = Matrix.CreateRotation(i * Math.Tau / Bars) * Matrix.CreateTranslation(Bounds.Width / 2, Bounds.Height / 2);
            using (context.PushTransform(place))
                context.DrawRectangle(new ImmutableSolidColorBrush(color, AlphaOf(i, _time)), null, bar, bar.Width / 2, bar.Width / 2);
        }
    }
}
