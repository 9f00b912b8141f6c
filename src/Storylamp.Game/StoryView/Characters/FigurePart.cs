using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;
using Storylamp.Engine.Controls;
using Storylamp.Engine.Pictures;
using Storylamp.Engine.Skeletons;
using Storylamp.Game.Content;

namespace Storylamp.Game.StoryView;

/// <summary>
/// Layers of a figure that are drawn together, each where the skeleton has it. What changes while hands move does so at once,
/// when they are fastest: one sees a movement, as in a drawn film, where two pictures over each other would be four arms.
/// </summary>
internal sealed class FigurePart(FigureView figure, Skeleton? skeleton) : Control
{
    private readonly PictureGroup _group = new();
    private List<FigureLayer> _shown = [];
    private List<Seen> _ready = [];
    private List<(FigureLayer Layer, Matrix Matrix, FigureBend Bend)> _drawn = [];

    /// <summary>What was drawn last, from back to front.</summary>
    public IReadOnlyList<PlacedPicture> Pictures { get; private set; } = [];

    static FigurePart() => AffectsRender<FigurePart>(Stage.ScaleProperty);

    /// <summary>From back to front. Other clothes are put on when all their pictures are ready.</summary>
    public List<FigureLayer> Layers { get; set; } = [];

    /// <summary>Whether its pictures have been ready once, in these clothes or those before.</summary>
    public bool IsSeen => _ready.Count > 0;

    /// <summary>Who has not been seen yet has no bounds, but pictures that are to be made.</summary>
    private double Scale => (figure.Width > 0 ? figure.Width : figure.Bounds.Width) / FigureView.CanvasWidth;

    /// <param name="look">How somebody looks.</param>
    /// <param name="areEyesShut">Whether they are, whatever the skeleton has them do; null as it does.</param>
    public void Show(FigureLook look, bool? areEyesShut)
    {
        var shown = Layers.Where(layer => (layer.Slot == FigureLayer.Lids ? areEyesShut : null) ?? (skeleton?.IsShown(layer.Slot) ?? layer.Slot != FigureLayer.Lids))
            .Select(look.Of).ToList();
        if (shown.SequenceEqual(_shown))
            return;
        _shown = shown;
        InvalidateVisual();
    }

    /// <summary>Has the pictures made of how somebody is about to look.</summary>
    public void Prepare(FigureLook look) => Prepare(look, figure.Sharpness, figure.IsMirrored);

    /// <summary>The same for where they will stand then.</summary>
    public void Prepare(FigureLook look, double sharpness, bool isMirrored)
    {
        foreach (var layer in Layers.Select(look.Of))
            Fit(layer, sharpness, isMirrored);
    }

    /// <summary>Whether the pictures are made of how somebody is about to look.</summary>
    public bool IsReady(FigureLook look) =>
        Layers.Select(look.Of).All(layer => layer.Picture == null || Fit(layer, figure.Sharpness, figure.IsMirrored) is not null);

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
        return figure.Pianist?.IsBehind(units) == true || skeleton != null && _drawn.Exists(drawn => skeleton.HasMoved(drawn.Layer.Slot, ToRect(drawn.Layer.Place), drawn.Matrix, units)
            || FigureBend.Of(drawn.Layer, skeleton).HasMoved(drawn.Bend, units));
    }

    public override void Render(DrawingContext context)
    {
        // A new look is seen when all its pictures are ready, some frames later. Who turns round is lit anew in the middle of it.
        _ready = ((figure.IsTurningAway ? null : FindPictures()) ?? _ready).ConvertAll(seen => seen with { Sunk = figure.SunkOf(seen.Layer) });
        figure.Pianist?.Draw();
        _drawn = _ready.ConvertAll(seen => (seen.Layer, MatrixOf(seen.Layer), FigureBend.Of(seen.Layer, skeleton)));
        var toControl = Matrix.CreateScale(Scale * figure.Facing, Scale) * Matrix.CreateTranslation(Bounds.Width * (1 - figure.Facing) / 2, 0);
        Pictures = [.. _ready.SelectMany(seen => Place(seen, toControl))];
        _group.Draw(context, Pictures, figure.Shade);
    }

    private static Rect ToRect(Placement place) => new(place.x, place.y, place.width, place.height);

    private static Matrix ToPlace(PixelSize picture, Placement place) =>
        Matrix.CreateScale(place.width / (double)picture.Width, place.height / (double)picture.Height) * Matrix.CreateTranslation(place.x, place.y);

    private Matrix MatrixOf(FigureLayer layer) => skeleton?.MatrixOf(layer.Slot) ?? Matrix.Identity;

    private IEnumerable<PlacedPicture> Place(Seen seen, Matrix toControl)
    {
        var picture = new PlacedPicture(seen.Picture, ToPlace(seen.Picture.Size, seen.Layer.Place), 1).With(seen.Layer.IsOfHead ? figure.Turns : []);
        return figure.Pianist is { } pianist && seen.Layer.Slot is FigureLayer.Body or FigureLayer.Outfit
            ? pianist.Bent(picture, MatrixOf(seen.Layer), toControl)
            : (FigureBend.Of(seen.Layer, skeleton) with { Sunk = seen.Sunk }).Bent(picture, Pose(seen.Layer) * MatrixOf(seen.Layer) * toControl);
    }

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
    private List<Seen>? FindPictures()
    {
        var pictures = _shown.Where(layer => layer.Picture != null).Select(layer => new Seen(layer, Fit(layer, figure.Sharpness, figure.IsMirrored)!, 0)).ToList();
        return pictures.TrueForAll(picture => picture.Picture is not null) ? pictures : null;
    }

    private PixelPicture? Fit(FigureLayer layer, double sharpness, bool isMirrored)
    {
        var usual = Scale * Stage.PixelsPerUnit(this);
        // They are painted no finer than their canvas.
        var pixels = Math.Min(usual * sharpness, Math.Max(usual, 1));
        return layer.Picture?.Fitted(
            PixelSize.FromSize(ToRect(layer.Place).Size, pixels), this.Tweens().Loop, InvalidateVisual, figure.LightOn(isMirrored)?.On(layer.Place, pixels, layer.HasEdges));
    }

    /// <param name="Layer">What it is.</param>
    /// <param name="Picture">As large as it is seen.</param>
    /// <param name="Sunk">How much lower hands are than painted.</param>
    private readonly record struct Seen(FigureLayer Layer, PixelPicture Picture, double Sunk);
}
