using Avalonia;
using Avalonia.Controls;
using Storylamp.Engine.Controls;
using Storylamp.Engine.Loop;
using Storylamp.Engine.Skeletons;
using Storylamp.Game.Content;

namespace Storylamp.Game.StoryView;

/// <summary>
/// A person, as wide as the control. Who has a skeleton breathes, looks about and blinks. The old expression fades away
/// over the new one, and so does the way somebody stood with it.
/// </summary>
public sealed class FigureView : Panel
{
    public const double CanvasWidth = 900;

    /// <summary>In pixels. A smaller one cannot be seen, but would draw the whole stage anew.</summary>
    private const double SeenMovement = 0.25;

    private static readonly Size _canvas = new(CanvasWidth, 1200);

    private readonly object _fade = new();
    private List<FigureLayer> _layers = [];
    private Skeleton? _skeleton;
    private FigureLook _look;
    private FigureLook _previousLook;
    private double _previousOpacity;

    public FigureView()
    {
        IsHitTestVisible = false;
        this.EachFrame(Animate);
    }

    public CommonCharacterAsset? Character { get; private set; }

    public string Expression { get; private set; } = "";

    private IEnumerable<FigurePart> Parts => Children.OfType<FigurePart>();

    private double Scale => Bounds.Width / CanvasWidth;

    /// <summary>Shows somebody, with the same face as before when it is the same person.</summary>
    public void Show(CommonCharacterAsset? character, PlayerOutfitAsset? outfit = null, PlayerHaircutAsset? haircut = null)
    {
        var layers = character == null ? [] : FigureLayer.Of(character, outfit, haircut);
        if (character == Character && layers.SequenceEqual(_layers))
            return;
        _layers = layers;
        if (character != Character)
        {
            Character = character;
            _skeleton = character?.skeletonData is { } data ? new Skeleton(data) : null;
            Expression = "";
            _look = _previousLook = new FigureLook(character!, null, null, "");
            SetExpression("neutral", isTweened: false);
        }
        Children.Clear();
        Children.AddRange(JoinLayers().Select(part => new FigurePart(part, _skeleton)));
        Draw();
    }

    public void SetExpression(string expression, bool isTweened)
    {
        if (Character is not { facialExpressionSprites.Length: > 0 } || expression == Expression)
            return;
        Expression = expression;
        if (_skeleton?.Play(expression) == false)
            Ovrix.LogError($"Character {Character.storyNameId} doesn't have animated expression \"{expression}\"");
        var look = new FigureLook(Character, Character.GetSpriteForFacialExpression(expression) ?? _look.Face,
            Character.FindPoseForFacialExpression(expression), expression);
        (_previousLook, _previousOpacity, _look) = (isTweened ? _look : look, 1, look);
        if (Motion.GetTweens(this) is { } tweens)
        {
            tweens.Kill(_fade);
            if (isTweened)
            {
                tweens.Between(1, 0, AnimationSettings.Story.expressionFadeDuration, FadePreviousLook)
                    .On(_fade).OnComplete(() => _previousLook = _look);
            }
        }
        Draw();
    }

    protected override Size ArrangeOverride(Size finalSize)
    {
        var size = base.ArrangeOverride(finalSize);
        foreach (var part in Parts)
            part.Move(size.Width / CanvasWidth);
        return size;
    }

    /// <summary>From back to front, those together that move as one.</summary>
    private List<List<FigureLayer>> JoinLayers()
    {
        var parts = new List<List<FigureLayer>>();
        foreach (var layer in _layers)
        {
            if (parts.Count == 0 || _skeleton?.MoveAsOne(parts[^1][0].Slot, layer.Slot) == false)
                parts.Add([]);
            parts[^1].Add(layer);
        }
        return parts;
    }

    private void Draw()
    {
        _skeleton?.MarkDrawn();
        foreach (var part in Parts)
        {
            part.Show(_look, _previousLook, _previousOpacity);
            part.Move(Scale);
        }
    }

    private void FadePreviousLook(double opacity)
    {
        _previousOpacity = opacity;
        Draw();
    }

    private void Animate(FrameLoop loop)
    {
        if (_skeleton == null)
            return;
        _skeleton.Update((float)loop.DeltaTime);
        if (_skeleton.HasMoved(_canvas, SeenMovement / (Scale * Stage.PixelsPerUnit(this))))
            Draw();
    }
}
