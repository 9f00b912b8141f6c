using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;
using Storylamp.Engine.Bundles;
using Storylamp.Engine.Controls;
using Storylamp.Engine.Pictures;
using Storylamp.Engine.Skeletons;
using Storylamp.Game.Content;

namespace Storylamp.Game.StoryView;

/// <summary>Layers of a figure that are drawn together, each where the skeleton has it.</summary>
internal sealed class FigurePart(FigureView figure, List<FigureLayer> layers, Skeleton? skeleton) : Control
{
    private readonly PictureGroup _group = new();
    private List<(FigureLayer Now, FigureLayer Before)> _shown = [];
    private double _opacityBefore;
    private List<(FigureLayer Layer, PixelPicture Picture, double Opacity)> _ready = [];
    private List<(FigureLayer Layer, Matrix Matrix)> _drawn = [];

    static FigurePart() => AffectsRender<FigurePart>(Stage.ScaleProperty);

    private double Scale => Bounds.Width / FigureView.CanvasWidth;

    /// <summary>Shows how somebody looks now, and over it how they looked before, as far as that is still seen.</summary>
    public void Show(FigureLook now, FigureLook before, double opacityBefore)
    {
        var shown = layers.Where(layer => skeleton?.IsShown(layer.Slot) ?? layer.Slot != "lids")
            .Select(layer => (now.Of(layer), before.Of(layer))).ToList();
        if (shown.SequenceEqual(_shown) && (opacityBefore == _opacityBefore || shown.TrueForAll(layer => layer.Item1 == layer.Item2)))
            return;
        (_shown, _opacityBefore) = (shown, opacityBefore);
        InvalidateVisual();
    }

    /// <summary>Whether any of it is so many pixels away from where the skeleton has it.</summary>
    public bool IsBehind(double pixels) => _drawn.Exists(drawn => skeleton?.HasMoved(
        drawn.Layer.Slot, ToRect(drawn.Layer.Place), drawn.Matrix, pixels / (Scale * Stage.PixelsPerUnit(this))) == true);

    public override void Render(DrawingContext context)
    {
        // A new look is seen when all its pictures are ready, some frames later.
        if (FindPictures() is { } pictures)
            _ready = pictures;
        _drawn = [.. _ready.Select(picture => (picture.Layer, skeleton?.MatrixOf(picture.Layer.Slot) ?? Matrix.Identity))];
        var toControl = Matrix.CreateScale(figure.IsMirrored ? -Scale : Scale, Scale) * Matrix.CreateTranslation(figure.IsMirrored ? Bounds.Width : 0, 0);
        _group.Draw(context, [.. _ready.Zip(_drawn, (ready, drawn) =>
            new PlacedPicture(ready.Picture, ToPlace(ready.Picture.Size, ready.Layer.Place) * drawn.Matrix * toControl, ready.Opacity))]);
    }

    private static Rect ToRect(Placement place) => new(place.x, place.y, place.width, place.height);

    private static Matrix ToPlace(PixelSize picture, Placement place) =>
        Matrix.CreateScale(place.width / (double)picture.Width, place.height / (double)picture.Height) * Matrix.CreateTranslation(place.x, place.y);

    /// <summary>Arms go over quickly, in the middle of the gesture: nobody should be seen with three.</summary>
    private static double InPassing(double opacity) => Math.Clamp((opacity - 0.35) / 0.3, 0, 1);

    /// <summary>What is shown now, from back to front; null while some of it is being made.</summary>
    private List<(FigureLayer Layer, PixelPicture Picture, double Opacity)>? FindPictures()
    {
        var pictures = new List<(FigureLayer Layer, PixelPicture Picture, double Opacity)>();
        var areReady = true;
        foreach (var (now, before) in _shown)
        {
            Add(now, 1);
            if (before != now)
                Add(before, now.Slot == FigureLayer.Face ? _opacityBefore : InPassing(_opacityBefore));
        }
        return areReady ? pictures : null;

        void Add(FigureLayer layer, double opacity)
        {
            if (layer.Picture == null || opacity == 0)
                return;
            if (Fit(layer.Picture, layer.Place) is { } picture)
                pictures.Add((layer, picture, opacity));
            else
                areReady = false;
        }
    }

    private PixelPicture? Fit(Sprite picture, Placement place) => picture.FittedPixels(
        PixelSize.FromSize(ToRect(place).Size, Scale * Stage.PixelsPerUnit(this)), this.Tweens().Loop, InvalidateVisual);
}
