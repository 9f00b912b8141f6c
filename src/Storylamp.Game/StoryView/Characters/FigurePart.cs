using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;
using Storylamp.Engine.Controls;
using Storylamp.Engine.Pictures;
using Storylamp.Engine.Skeletons;
using Storylamp.Game.Content;

namespace Storylamp.Game.StoryView;

/// <summary>
/// Layers of a figure that are drawn together, each where the skeleton has it. What changes while hands move comes over what
/// was there before, which then goes: it takes so little time that one sees it as a movement.
/// </summary>
internal sealed class FigurePart(FigureView figure, Skeleton? skeleton) : Control
{
    /// <summary>How long it takes from one picture to the next: on the way, and where hands arrive.</summary>
    private const double SecondsOnTheWay = 0.1;
    private const double SecondsToArrive = 0.2;

    private readonly PictureGroup _group = new();
    private List<(int Height, FigureLayer Layer)> _shown = [];
    private List<Seen> _ready = [];
    private List<Seen> _going = [];
    private List<PixelPicture> _coming = [];
    private double _blendsSince;
    private double _secondsToBlend = SecondsToArrive;
    private List<(FigureLayer Layer, Matrix Matrix, FigureBend Bend)> _drawn = [];

    static FigurePart() => AffectsRender<FigurePart>(Stage.ScaleProperty);

    /// <summary>From back to front. Other clothes are put on when all their pictures are ready.</summary>
    public List<FigureLayer> Layers { get; set; } = [];

    /// <summary>Whether its pictures have been ready once, in these clothes or those before.</summary>
    public bool IsSeen => _ready.Count > 0;

    /// <summary>Until the end of a change has been drawn.</summary>
    private bool IsBlending => _going.Count > 0;

    /// <summary>How much of the last change is done.</summary>
    private double Blended => (this.Tweens().Loop.Time - _blendsSince) / _secondsToBlend;

    private double Scale => figure.Bounds.Width / FigureView.CanvasWidth;

    /// <param name="look">How somebody looks.</param>
    /// <param name="areEyesShut">Whether they are, whatever the skeleton has them do.</param>
    public void Show(FigureLook look, bool areEyesShut)
    {
        var shown = Layers.Index().Where(layer => layer.Item.Slot == FigureLayer.Lids && areEyesShut || (skeleton?.IsShown(layer.Item.Slot) ?? layer.Item.Slot != FigureLayer.Lids))
            .Select(layer => (layer.Index, look.Of(layer.Item))).ToList();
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
        (_ready, _going, _coming) = ([], [], []);
        Prepare(look);
        InvalidateVisual();
    }

    /// <summary>Whether any of it is so many pixels away from where the skeleton has it.</summary>
    public bool IsBehind(double pixels)
    {
        var units = pixels / (Scale * Stage.PixelsPerUnit(this));
        return IsBlending || figure.Pianist?.IsBehind(units) == true || skeleton != null && _drawn.Exists(drawn => skeleton.HasMoved(drawn.Layer.Slot, ToRect(drawn.Layer.Place), drawn.Matrix, units)
            || FigureBend.Of(drawn.Layer, skeleton).HasMoved(drawn.Bend, units));
    }

    public override void Render(DrawingContext context)
    {
        // A new look is seen when all its pictures are ready, some frames later.
        if (FindPictures() is { } pictures)
        {
            Blend(pictures);
            _ready = pictures;
        }
        _ready = _ready.ConvertAll(seen => seen with { Sunk = figure.SunkOf(seen.Layer) });
        figure.Pianist?.Draw();
        _drawn = _ready.ConvertAll(seen => (seen.Layer, MatrixOf(seen.Layer), FigureBend.Of(seen.Layer, skeleton)));
        var blended = Blended;
        if (IsBlending && blended >= 1)
            (_going, _coming) = ([], []);
        var all = IsBlending
            ? _going.Select(seen => (Seen: seen, Opacity: Math.Min(2 - (2 * blended), 1)))
                .Concat(_ready.Select(seen => (Seen: seen, Opacity: _coming.Contains(seen.Picture) ? Math.Min(2 * blended, 1) : 1))).OrderBy(one => one.Seen.Height)
            : _ready.Select(seen => (Seen: seen, Opacity: 1.0));
        var toControl = Matrix.CreateScale(Scale * figure.Facing, Scale) * Matrix.CreateTranslation(Bounds.Width * (1 - figure.Facing) / 2, 0);
        _group.Draw(context, [.. all.SelectMany(one => Place(one.Seen, one.Opacity, toControl))], figure.Shade);
    }

    private static Rect ToRect(Placement place) => new(place.x, place.y, place.width, place.height);

    private static Matrix ToPlace(PixelSize picture, Placement place) =>
        Matrix.CreateScale(place.width / (double)picture.Width, place.height / (double)picture.Height) * Matrix.CreateTranslation(place.x, place.y);

    private Matrix MatrixOf(FigureLayer layer) => skeleton?.MatrixOf(layer.Slot) ?? Matrix.Identity;

    private IEnumerable<PlacedPicture> Place(Seen seen, double opacity, Matrix toControl)
    {
        var picture = new PlacedPicture(seen.Picture, ToPlace(seen.Picture.Size, seen.Layer.Place), opacity);
        return figure.Pianist is { } pianist && seen.Layer.Slot is FigureLayer.Body or FigureLayer.Outfit
            ? pianist.Bent(picture, MatrixOf(seen.Layer), toControl)
            : (FigureBend.Of(seen.Layer, skeleton) with { Sunk = seen.Sunk }).Bent(picture, Pose(seen.Layer) * MatrixOf(seen.Layer) * toControl);
    }

    /// <summary>Begins to show other pictures. Eyes and mouths open and close at once.</summary>
    private void Blend(List<Seen> pictures)
    {
        if (!figure.IsChanging)
            return;
        var coming = New(pictures, _ready);
        var going = New(_ready, pictures);
        if (coming.Count == 0 || going.Count == 0)
            return;
        (_coming, _going, _blendsSince) = (coming.ConvertAll(seen => seen.Picture), going, this.Tweens().Loop.Time);
        _secondsToBlend = figure.IsArriving ? SecondsToArrive : SecondsOnTheWay;

        static List<Seen> New(List<Seen> some, List<Seen> others) => some.FindAll(seen =>
            seen.Layer.Slot is not (FigureLayer.Lids or FigureLayer.Mouth) && !others.Exists(other => other.Picture == seen.Picture));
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
        var pictures = _shown.Where(shown => shown.Layer.Picture != null).Select(shown => new Seen(shown.Height, shown.Layer, Fit(shown.Layer)!, 0)).ToList();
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

    /// <param name="Height">The lowest layer has 0.</param>
    /// <param name="Layer">What it is.</param>
    /// <param name="Picture">As large as it is seen.</param>
    /// <param name="Sunk">How much lower hands are than painted.</param>
    private readonly record struct Seen(int Height, FigureLayer Layer, PixelPicture Picture, double Sunk);
}
