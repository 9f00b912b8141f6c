using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;
using Avalonia.Media.Imaging;
using Storylamp.Engine.Pictures;

namespace Storylamp.Engine.Controls;

/// <summary>
/// What a window of another shape shows beside its stage: a quiet ground, and over it the place that the stage shows, as
/// if seen from the corner of one's eye.
/// </summary>
public sealed class StageSurroundings : Control
{
    public static readonly StyledProperty<IBrush?> GroundProperty = AvaloniaProperty.Register<StageSurroundings, IBrush?>(nameof(Ground));

    /// <summary>The shadow that the stage casts, as a share of the window's shorter side.</summary>
    private const double ShadowShare = 0.06;

    /// <summary>So few pixels, smoothly enlarged, leave light and colours and nothing to look at.</summary>
    private static readonly PixelSize SceneryPixels = new(14, 16);

    private static readonly Color Shadow = Color.FromArgb(0x70, 0, 0, 0);

    private Bitmap? _scenery;

    static StageSurroundings() => AffectsRender<StageSurroundings>(GroundProperty);

    public StageSurroundings()
    {
        IsHitTestVisible = false;
        RenderOptions.SetBitmapInterpolationMode(this, BitmapInterpolationMode.HighQuality);
    }

    public IBrush? Ground { get => GetValue(GroundProperty); set => SetValue(GroundProperty, value); }

    /// <summary>How much of the scenery is seen, from 0 to 1.</summary>
    public double SceneryLight
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            InvalidateVisual();
        }
    }

    /// <summary>Shows a picture of the place; none leaves the ground.</summary>
    public void SetScenery(PixelPicture? picture)
    {
        _scenery?.Dispose();
        _scenery = picture?.Scaled(SceneryPixels);
        InvalidateVisual();
    }

    public override void Render(DrawingContext context)
    {
        var window = new Rect(Bounds.Size);
        var stage = Stage.PlaceIn(Bounds.Size, this);
        var shadow = ShadowShare * Math.Min(window.Width, window.Height);
        // Nothing is drawn beneath the stage, where it would cost time in each frame and not be seen.
        Draw(window.WithWidth(stage.X), new Vector(-shadow, 0));
        Draw(new Rect(stage.TopRight, window.BottomRight), new Vector(shadow, 0));
        Draw(window.WithHeight(stage.Y), new Vector(0, -shadow));
        Draw(new Rect(stage.BottomLeft, window.BottomRight), new Vector(0, shadow));

        void Draw(Rect side, Vector away)
        {
            if (side.Width < 1 || side.Height < 1)
                return;
            using var clip = context.PushClip(side);
            context.FillRectangle(Ground ?? Brushes.Black, window);
            if (_scenery != null && SceneryLight > 0)
            {
                using var light = context.PushOpacity(SceneryLight);
                context.DrawImage(_scenery, Covering(window));
            }
            var edge = new Point(away.X < 0 ? side.Right : side.X, away.Y < 0 ? side.Bottom : side.Y);
            context.FillRectangle(ShadowFrom(edge, edge + away), side);
        }
    }

    private static Rect Covering(Rect window)
    {
        var size = SceneryPixels.ToSize(1);
        size *= Math.Max(window.Width / size.Width, window.Height / size.Height);
        return window.CenterRect(new Rect(size));
    }

    private static LinearGradientBrush ShadowFrom(Point edge, Point end) => new()
    {
        StartPoint = new RelativePoint(edge, RelativeUnit.Absolute),
        EndPoint = new RelativePoint(end, RelativeUnit.Absolute),
        GradientStops = [new GradientStop(Shadow, 0), new GradientStop(Color.FromArgb(0, 0, 0, 0), 1)],
    };
}
