using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;
using Storylamp.Engine.Controls;
using Storylamp.Engine.Pictures;
using Storylamp.Engine.Skeletons;
using Storylamp.Game.Content;

namespace Storylamp.Game.StoryView;

/// <summary>Layers of a figure that are drawn together, each where the skeleton has it.</summary>
internal sealed class FigurePart(FigureView figure, Skeleton? skeleton) : Control
{
    private readonly PictureGroup _group = new();
    private List<FigureLayer> _shown = [];
    private List<(FigureLayer Layer, PixelPicture Picture)> _ready = [];
    private List<(FigureLayer Layer, Matrix Matrix, FigureBend Bend)> _drawn = [];

    static FigurePart() => AffectsRender<FigurePart>(Stage.ScaleProperty);

    /// <summary>From back to front. Other clothes are put on when all their pictures are ready.</summary>
    public List<FigureLayer> Layers { get; set; } = [];

    /// <summary>Whether its pictures have been ready once, in these clothes or those before.</summary>
    public bool IsSeen => _ready.Count > 0;

    private double Scale => figure.Bounds.Width / FigureView.CanvasWidth;

    /// <param name="look">How somebody looks.</param>
    /// <param name="areEyesShut">Whether they are, whatever the skeleton has them do.</param>
    public void Show(FigureLook look, bool areEyesShut)
    {
        var shown = Layers.Where(layer => layer.Slot == FigureLayer.Lids && areEyesShut || (skeleton?.IsShown(layer.Slot) ?? layer.Slot != FigureLayer.Lids))
            .Select(look.Of).ToList();
        if (shown.SequenceEqual(_shown))
            return;
        _shown = shown;
        InvalidateVisual();
    }

    /// <summary>Has the pictures made of how somebody is about to look.</summary>
    public void Prepare(FigureLook look)
    {
        foreach (var layer in Layers.Select(look.Of))
            Fit(layer);
    }

    /// <summary>Shows nothing until the pictures of that look are ready.</summary>
    public void BeginAnew(FigureLook look)
    {
        _ready = [];
        Prepare(look);
        InvalidateVisual();
    }

    /// <summary>Whether any of it is so many pixels away from where the skeleton has it.</summary>
    public bool IsBehind(double pixels)
    {
        var units = pixels / (Scale * Stage.PixelsPerUnit(this));
        return skeleton != null && _drawn.Exists(drawn => skeleton.HasMoved(drawn.Layer.Slot, ToRect(drawn.Layer.Place), drawn.Matrix, units)
            || FigureBend.Of(drawn.Layer, skeleton).HasMoved(drawn.Bend, units));
    }

    public override void Render(DrawingContext context)
    {
        // A new look is seen when all its pictures are ready, some frames later.
        if (FindPictures() is { } pictures)
            _ready = pictures;
        _drawn = [.. _ready.Select(picture => (picture.Layer, skeleton?.MatrixOf(picture.Layer.Slot) ?? Matrix.Identity, FigureBend.Of(picture.Layer, skeleton)))];
        var toControl = Matrix.CreateScale(Scale * figure.Facing, Scale) * Matrix.CreateTranslation(Bounds.Width * (1 - figure.Facing) / 2, 0);
        _group.Draw(context, [.. _ready.Zip(_drawn, (ready, drawn) => (drawn.Bend with { Sunk = figure.SunkOf(ready.Layer) }).Bent(
            new PlacedPicture(ready.Picture, ToPlace(ready.Picture.Size, ready.Layer.Place), 1), Pose(ready.Layer) * drawn.Matrix * toControl)).SelectMany(strips => strips)], figure.Shade);
    }

    private static Rect ToRect(Placement place) => new(place.x, place.y, place.width, place.height);

    private static Matrix ToPlace(PixelSize picture, Placement place) =>
        Matrix.CreateScale(place.width / (double)picture.Width, place.height / (double)picture.Height) * Matrix.CreateTranslation(place.x, place.y);

    /// <summary>Opens the mouth, and draws the arms in, as far as the figure does.</summary>
    private Matrix Pose(FigureLayer layer)
    {
        if (layer.Slot == FigureLayer.Mouth)
            return figure.Mouth.On(layer.Place, figure.Expression);
        // The trunk goes with the arms, or it would be seen behind the shoulders.
        if (figure.Gathered == 0 || layer.Slot is not (FigureLayer.Body or FigureLayer.Outfit))
            return Matrix.Identity;
        var width = 1 - (0.07 * figure.Gathered);
        return new Matrix(width, 0, 0, 1, FigureView.CanvasWidth / 2 * (1 - width), 14 * figure.Gathered);
    }

    /// <summary>What is shown now, from back to front; null while some of it is being made.</summary>
    private List<(FigureLayer Layer, PixelPicture Picture)>? FindPictures()
    {
        var pictures = _shown.Where(layer => layer.Picture != null).Select(layer => (Layer: layer, Picture: Fit(layer)!)).ToList();
        return pictures.TrueForAll(picture => picture.Picture is not null) ? pictures : null;
    }

    private PixelPicture? Fit(FigureLayer layer)
    {
        var usual = Scale * Stage.PixelsPerUnit(this);
        // They are painted no finer than their canvas.
        var pixels = Math.Min(usual * figure.Sharpness, Math.Max(usual, 1));
        return layer.Picture?.Fitted(
            PixelSize.FromSize(ToRect(layer.Place).Size, pixels), this.Tweens().Loop, InvalidateVisual, figure.Light?.On(layer.Place, pixels, layer.HasEdges));
    }
}
