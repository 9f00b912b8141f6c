using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;
using Storylamp.Engine.Controls;
using Storylamp.Engine.Skeletons;

namespace Storylamp.Game.StoryView;

/// <summary>
/// The layers of a figure that lie upon one another and move as one. They are kept as a picture, which is moved as a whole
/// and drawn anew only when something else of it is seen.
/// </summary>
internal sealed class FigurePart : Decorator
{
    private readonly List<FigureLayer> _layers;
    private readonly Skeleton? _skeleton;
    private readonly MatrixTransform _place = new();
    private List<(FigureLayer Now, FigureLayer Before)> _shown = [];
    private double _opacityBefore;
    private Rect _area;
    private Matrix _drawn;
    private double _drawnScale;
    private bool _isMirrored;

    public FigurePart(List<FigureLayer> layers, Skeleton? skeleton)
    {
        (_layers, _skeleton) = (layers, skeleton);
        RenderTransformOrigin = RelativePoint.TopLeft;
        RenderTransform = _place;
        // A kept picture follows what changes within the control, not what the control itself draws.
        Child = new Layers(this);
        // A mouth is so small that it costs less than the copy would; and it fades alone, with nothing to see through.
        RenderOptions.SetRequiresFullOpacityHandling(this, !IsMouth);
        KeptPicture.SetGlides(this, true);
        KeptPicture.SetIsKept(this, !IsMouth);
    }

    /// <summary>Whether the part is nothing but an open mouth.</summary>
    public bool IsMouth => _layers[0].Slot == FigureLayer.Mouth;

    /// <summary>Shows how somebody looks now, and over it how they looked before, as far as that is still seen.</summary>
    public void Show(FigureLook now, FigureLook before, double opacityBefore)
    {
        var shown = _layers.Where(layer => _skeleton?.IsShown(layer.Slot) ?? layer.Slot != "lids")
            .Select(layer => (now.Of(layer), before.Of(layer))).ToList();
        if (shown.SequenceEqual(_shown) && (opacityBefore == _opacityBefore || shown.TrueForAll(layer => layer.Item1 == layer.Item2)))
            return;
        (_shown, _opacityBefore) = (shown, opacityBefore);
        _area = _shown.Aggregate(default(Rect), (area, layer) => area.Union(AreaOf(layer.Now)).Union(AreaOf(layer.Before)));
        Child!.InvalidateVisual();
    }

    /// <summary>Whether it is so many pixels away from where the skeleton has it.</summary>
    public bool IsBehind(double pixels) =>
        _drawnScale > 0 && _skeleton?.HasMoved(_layers[0].Slot, _area, _drawn, pixels / (_drawnScale * Stage.PixelsPerUnit(this))) == true;

    /// <summary>Goes where the skeleton has it.</summary>
    /// <param name="scale">How many units the control has for one of the figure's canvas.</param>
    /// <param name="isMirrored">Whether left is right. The kept picture is so, since turning it round takes long.</param>
    public void Move(double scale, bool isMirrored)
    {
        if (scale <= 0)
            return;
        if (isMirrored != _isMirrored)
            Child!.InvalidateVisual();
        (_drawn, _drawnScale, _isMirrored) = (_skeleton?.MatrixOf(_layers[0].Slot) ?? Matrix.Identity, scale, isMirrored);
        var fromCanvas = Matrix.CreateScale(scale, scale) * Mirror(scale);
        _place.Matrix = fromCanvas.Invert() * _drawn * fromCanvas;
    }

    private Matrix Mirror(double scale) => _isMirrored ? new Matrix(-1, 0, 0, 1, FigureView.CanvasWidth * scale, 0) : Matrix.Identity;

    private static Rect AreaOf(FigureLayer layer) =>
        layer.Picture == null ? default : new Rect(layer.Place.x, layer.Place.y, layer.Place.width, layer.Place.height);

    private void Draw(DrawingContext context)
    {
        using var mirror = context.PushTransform(Mirror(Bounds.Width / FigureView.CanvasWidth));
        foreach (var (now, before) in _shown)
        {
            Draw(context, now);
            if (before == now)
                continue;
            using var opacity = context.PushOpacity(now.Slot == FigureLayer.Face ? _opacityBefore : InPassing(_opacityBefore));
            Draw(context, before);
        }
    }

    /// <summary>Arms go over quickly, in the middle of the gesture: nobody should be seen with three.</summary>
    private static double InPassing(double opacity) => Math.Clamp((opacity - 0.35) / 0.3, 0, 1);

    private void Draw(DrawingContext context, FigureLayer layer)
    {
        var (_, picture, place) = layer;
        if (picture == null)
            return;
        var scale = Bounds.Width / FigureView.CanvasWidth;
        var size = PixelSize.FromSize(new Size(place.width, place.height), scale * Stage.PixelsPerUnit(this));
        var fitted = picture.Fitted(size, this.Tweens().Loop, Child!.InvalidateVisual);
        context.DrawImage((IImage?)fitted ?? picture, new Rect(place.x, place.y, place.width, place.height) * scale);
    }

    private sealed class Layers(FigurePart part) : Control
    {
        public override void Render(DrawingContext context) => part.Draw(context);
    }
}
