using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;
using Storylamp.Engine.Bundles;
using Storylamp.Engine.Controls;
using Storylamp.Engine.Loop;
using Storylamp.Engine.Skeletons;
using Storylamp.Game.Content;

namespace Storylamp.Game.StoryView;

/// <summary>
/// A person, as wide as the control. Who has a skeleton breathes, looks about and blinks; a new expression fades in over
/// the old one.
/// </summary>
public sealed class FigureView : Control
{
    public const double CanvasWidth = 900;

    private readonly object _faceFade = new();
    private List<FigureLayer> _layers = [];
    private Skeleton? _skeleton;
    private Sprite? _face;
    private Sprite? _previousFace;
    private double _previousFaceOpacity;

    public FigureView()
    {
        IsHitTestVisible = false;
        this.EachFrame(Animate);
    }

    public CommonCharacterAsset? Character { get; private set; }

    public string Expression { get; private set; } = "";

    /// <summary>Shows somebody, with the same face as before when it is the same person.</summary>
    public void Show(CommonCharacterAsset? character, PlayerOutfitAsset? outfit = null, PlayerHaircutAsset? haircut = null)
    {
        _layers = character == null ? [] : FigureLayer.Of(character, outfit, haircut);
        if (character != Character)
        {
            Character = character;
            _skeleton = character?.skeletonData is { } data ? new Skeleton(data) : null;
            Expression = "";
            SetExpression("neutral", isTweened: false);
        }
        InvalidateVisual();
    }

    public void SetExpression(string expression, bool isTweened)
    {
        if (Character is not { facialExpressionSprites.Length: > 0 } || expression == Expression)
            return;
        Expression = expression;
        if (_skeleton?.Play(expression) == false)
            Ovrix.LogError($"Character {Character.storyNameId} doesn't have animated expression \"{expression}\"");
        var face = Character.GetSpriteForFacialExpression(expression) ?? _face;
        (_previousFace, _face) = (isTweened ? _face : null, face);
        if (Motion.GetTweens(this) is { } tweens)
        {
            tweens.Kill(_faceFade);
            if (isTweened)
            {
                tweens.Between(1, 0, AnimationSettings.Story.expressionFadeDuration, FadePreviousFace)
                    .On(_faceFade).OnComplete(() => _previousFace = null);
            }
        }
        InvalidateVisual();
    }

    public override void Render(DrawingContext context)
    {
        var scale = Bounds.Width / CanvasWidth;
        foreach (var layer in _layers)
        {
            if (_skeleton?.IsShown(layer.Slot) ?? layer.Slot != "lids")
                Draw(context, layer, scale);
        }
    }

    private void Draw(DrawingContext context, FigureLayer layer, double scale)
    {
        using var transform = context.PushTransform((_skeleton?.MatrixOf(layer.Slot) ?? Matrix.Identity) * Matrix.CreateScale(scale, scale));
        var picture = layer.Slot == FigureLayer.Face ? _face ?? layer.Picture : layer.Picture;
        DrawPicture(context, picture, layer.Place, scale);
        if (layer.Slot != FigureLayer.Face || _previousFace == null)
            return;
        using var opacity = context.PushOpacity(_previousFaceOpacity);
        DrawPicture(context, _previousFace, layer.Place, scale);
    }

    private void DrawPicture(DrawingContext context, Sprite picture, Placement place, double scale)
    {
        var size = PixelSize.FromSize(new Size(place.width, place.height), scale * Stage.PixelsPerUnit(this));
        var fitted = picture.Fitted(size, this.Tweens().Loop, InvalidateVisual);
        context.DrawImage((IImage?)fitted ?? picture, new Rect(place.x, place.y, place.width, place.height));
    }

    private void FadePreviousFace(double opacity)
    {
        _previousFaceOpacity = opacity;
        InvalidateVisual();
    }

    private void Animate(FrameLoop loop)
    {
        if (_skeleton == null)
            return;
        _skeleton.Update((float)loop.DeltaTime);
        InvalidateVisual();
    }
}
