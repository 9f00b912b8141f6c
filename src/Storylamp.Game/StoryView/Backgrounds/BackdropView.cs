using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;
using Avalonia.Media.Imaging;
using Avalonia.VisualTree;
using Storylamp.Engine.Bundles;
using Storylamp.Engine.Controls;
using Storylamp.Game.Content;

namespace Storylamp.Game.StoryView;

/// <summary>A picture as a camera sees it that hangs before it. What the camera shows always lies within the picture.</summary>
public sealed class BackdropView : Control
{
    /// <summary>The size of a view that shows the picture's whole height.</summary>
    public const double WholeSize = 5;

    /// <summary>How bright the place is beside the stage, which must not draw the eye from it.</summary>
    private const double SurroundingsLight = 0.3;

    private readonly SolidColorBrush _night = new(Colors.Black);
    private double _x;
    private double _y;
    private double _size = WholeSize;
    private double _darkness;
    private StageSurroundings? _surroundings;

    public BackdropView()
    {
        ClipToBounds = true;
        IsHitTestVisible = false;
    }

    public Sprite? Picture
    {
        get;
        set
        {
            if (field == value)
                return;
            Set(ref field, value);
            _surroundings?.SetScenery(value?.Bitmap);
        }
    }

    /// <summary>What lies over the picture, from the lowest up.</summary>
    public IReadOnlyList<BackgroundLayer> Layers { get; set => Set(ref field, value); } = [];

    /// <summary>The camera's place, counted from the picture's middle in units of the picture.</summary>
    public double X { get => _x; set => Set(ref _x, value); }

    public double Y { get => _y; set => Set(ref _y, value); }

    public double Size { get => _size; set => Set(ref _size, value); }

    /// <summary>How far the camera is thrown aside for a moment.</summary>
    public double Jolt { get; set => Set(ref field, value); }

    /// <summary>Set while the size changes from frame to frame.</summary>
    public bool IsMoving { get; set => Set(ref field, value); }

    /// <summary>From 0 to 1, where nothing is seen.</summary>
    public double Darkness
    {
        get => _darkness;
        set
        {
            Set(ref _darkness, value);
            LightSurroundings();
        }
    }

    public override void Render(DrawingContext context)
    {
        if (Picture is { } picture && Darkness < 1)
            DrawPicture(context, picture);
        if (Darkness == 0)
            return;
        _night.Opacity = Darkness;
        context.FillRectangle(_night, new Rect(Bounds.Size));
    }

    /// <summary>Leads from a place on a picture, counted from its upper left, to where the camera sees it.</summary>
    public Matrix CameraOn(Size picture)
    {
        var scale = ScaleFor(Size);
        return Matrix.CreateScale(scale, scale) * Matrix.CreateTranslation(
            Offset((X + Jolt) * scale, picture.Width * scale, Bounds.Width),
            Offset(Y * scale, picture.Height * scale, Bounds.Height));
    }

    /// <summary>Gets a picture ready that is to be seen soon, with the given size of view.</summary>
    public void Prepare(Sprite picture, IEnumerable<BackgroundLayer> layers, double size)
    {
        foreach (var sprite in layers.Select(layer => layer.sprite!).Prepend(picture))
            Prepare(sprite, ScaleFor(size));
    }

    protected override void OnAttachedToVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnAttachedToVisualTree(e);
        _surroundings = this.FindAncestorOfType<Stage>()?.Surroundings;
        _surroundings?.SetScenery(Picture?.Bitmap);
        LightSurroundings();
    }

    protected override void OnDetachedFromVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnDetachedFromVisualTree(e);
        _surroundings?.SetScenery(null);
        _surroundings = null;
    }

    private void LightSurroundings() => _surroundings?.SceneryLight = (1 - Darkness) * SurroundingsLight;

    private double ScaleFor(double size) => Bounds.Height * WholeSize / size / BackgroundView.PictureHeight;

    private Bitmap? Fit(Sprite picture, double scale) =>
        picture.Fitted(PixelSize.FromSize(picture.Size * scale, Stage.PixelsPerUnit(this)), this.Tweens().Loop, InvalidateVisual);

    private void Prepare(Sprite sprite, double scale)
    {
        if (sprite.IsDecoded)
        {
            Fit(sprite, scale);
            return;
        }
        var loop = this.Tweens().Loop;
        loop.Start(async () =>
        {
            await loop.Outside(() =>
            {
                sprite.Decode();
                return Task.CompletedTask;
            });
            Fit(sprite, scale);
        });
    }

    private void DrawPicture(DrawingContext context, Sprite picture)
    {
        var pixels = Stage.PixelsPerUnit(this);
        var scale = ScaleFor(Size);
        var size = PixelSize.FromSize(picture.Size * scale, pixels);
        var fitted = IsMoving ? null : Fit(picture, scale);
        // On whole pixels, a fitted picture is merely copied.
        var place = new Rect(
            Math.Round(Offset((X + Jolt) * scale, size.Width / pixels, Bounds.Width) * pixels) / pixels,
            Math.Round(Offset(Y * scale, size.Height / pixels, Bounds.Height) * pixels) / pixels,
            size.Width / pixels,
            size.Height / pixels);
        context.DrawImage((IImage?)fitted ?? picture, place);
        foreach (var layer in Layers)
            DrawLayer(context, layer, place.Position, scale, pixels);
    }

    private void DrawLayer(DrawingContext context, BackgroundLayer layer, Point corner, double scale, double pixels)
    {
        var size = PixelSize.FromSize(layer.sprite!.Size * scale, pixels);
        var fitted = IsMoving ? null : Fit(layer.sprite, scale);
        context.DrawImage((IImage?)fitted ?? layer.sprite, new Rect(
            corner.X + Math.Round(layer.place.x * scale * pixels) / pixels,
            corner.Y + Math.Round(layer.place.y * scale * pixels) / pixels,
            size.Width / pixels,
            size.Height / pixels));
    }

    private static double Offset(double camera, double picture, double seen)
    {
        var room = Math.Max((picture - seen) / 2, 0);
        return (seen - picture) / 2 - Math.Clamp(camera, -room, room);
    }

    private void Set<T>(ref T field, T value)
    {
        if (Equals(field, value))
            return;
        field = value;
        InvalidateVisual();
    }
}
