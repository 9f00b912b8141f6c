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
/// A person, as wide as the control. Who has a skeleton breathes, looks about and blinks. The old expression fades away
/// over the new one, and so does the way somebody stood with it.
/// </summary>
public sealed class FigureView : Control
{
    public const double CanvasWidth = 900;

    /// <summary>In pixels. A smaller one cannot be seen, but would draw the whole stage anew.</summary>
    private const double SeenMovement = 0.25;

    private static readonly Size _canvas = new(CanvasWidth, 1200);

    private readonly object _fade = new();
    private List<FigureLayer> _layers = [];
    private Skeleton? _skeleton;
    private Look _look;
    private Look? _previousLook;
    private double _previousOpacity;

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
        var look = new Look(Character.GetSpriteForFacialExpression(expression) ?? _look.Face, Character.FindPoseForFacialExpression(expression), expression);
        (_previousLook, _look) = (isTweened ? _look : null, look);
        if (Motion.GetTweens(this) is { } tweens)
        {
            tweens.Kill(_fade);
            if (isTweened)
            {
                tweens.Between(1, 0, AnimationSettings.Story.expressionFadeDuration, FadePreviousLook)
                    .On(_fade).OnComplete(() => _previousLook = null);
            }
        }
        InvalidateVisual();
    }

    public override void Render(DrawingContext context)
    {
        _skeleton?.MarkDrawn();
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
        var now = _look.Of(layer, Character!);
        DrawPicture(context, now);
        if (_previousLook is not { } previous || previous.Of(layer, Character!) == now)
            return;
        using var opacity = context.PushOpacity(_previousOpacity);
        DrawPicture(context, previous.Of(layer, Character!));
    }

    private void DrawPicture(DrawingContext context, FigureLayer layer)
    {
        var (_, picture, place) = layer;
        if (picture == null)
            return;
        var size = PixelSize.FromSize(new Size(place.width, place.height), PixelsPerUnit());
        var fitted = picture.Fitted(size, this.Tweens().Loop, InvalidateVisual);
        context.DrawImage((IImage?)fitted ?? picture, new Rect(place.x, place.y, place.width, place.height));
    }

    /// <summary>How large a unit of the figure's canvas is seen.</summary>
    private double PixelsPerUnit() => Bounds.Width / CanvasWidth * Stage.PixelsPerUnit(this);

    private void FadePreviousLook(double opacity)
    {
        _previousOpacity = opacity;
        InvalidateVisual();
    }

    private void Animate(FrameLoop loop)
    {
        if (_skeleton == null)
            return;
        _skeleton.Update((float)loop.DeltaTime);
        if (_skeleton.HasMoved(_canvas, SeenMovement / PixelsPerUnit()))
            InvalidateVisual();
    }

    /// <summary>What changes with an expression. The usual pose has no picture of its own.</summary>
    private readonly record struct Look(Sprite? Face, Sprite? Pose, string Expression)
    {
        public FigureLayer Of(FigureLayer layer, CommonCharacterAsset character) => layer.Slot switch
        {
            FigureLayer.Face when Face != null => layer with { Picture = Face },
            FigureLayer.Body when Pose != null => layer with { Picture = Pose, Place = character.posePosition },
            _ => layer.Arm == null ? layer : layer.ForArm(Expression),
        };
    }
}
