using Avalonia.Controls;
using Storylamp.Engine.Controls;
using Storylamp.Engine.Tweens;
using Storylamp.Game.Content;
using Storylamp.Game.Localization;
using Storylamp.Game.Story;
using Storylamp.Game.Ui;

namespace Storylamp.Game.StoryView;

/// <summary>
/// Somebody who speaks: their figure and their words. The heroine stands on the left and all others on the right, unless
/// the view is inverted. A narrator has words only.
/// </summary>
public sealed partial class CommonSceneCharacterBehaviour : UserControl
{
    private const double Aside = 120;

    /// <summary>How far from there nobody is seen any more.</summary>
    private const double Beyond = 960;

    /// <summary>Where the words end, so that they leave free what people do with their hands, and the picture that is told of.</summary>
    private const double Foot = 1700;

    private readonly AnimationSettings _settings = AnimationSettings.Story;
    private bool _isOnTheLeft;
    private string _feeling = "neutral";

    public CommonSceneCharacterBehaviour() => InitializeComponent();

    public CommonCharacterAsset? character => Figure.Character;

    public bool IsOnStage { get; private set; }

    /// <summary>Where the words end on the stage.</summary>
    public double BottomOfSpeech => Speech.Margin.Top + Speech.UnfoldedHeight;

    /// <summary>Set where the line asks something, so that the answers have room under it.</summary>
    public bool HasChoices
    {
        get;
        set
        {
            field = value;
            PlaceSpeech();
        }
    }

    private Tweener tweens => this.Tweens();

    /// <summary>The point of the stage where somebody stands.</summary>
    private double FadeInX => _isOnTheLeft ? -Aside : Aside;

    private double FadeOutX => FadeInX + (_isOnTheLeft ? -Beyond : Beyond);

    /// <summary>Nobody comes into a place that is not to be seen yet.</summary>
    private double SecondsInTheDark => GameView.GetFacade(this)?.GetStoryBackgrounds().SecondsInTheDark ?? 0;

    private Gait Gait => Gait.With(_feeling);

    public void SetCharacter(CommonCharacterAsset? asset, PlayerOutfitAsset? outfit = null, PlayerHaircutAsset? haircut = null) =>
        Figure.Show(asset, outfit, haircut);

    /// <param name="light">How the place lights them, as the stage sees it.</param>
    public void SetViewInverted(bool isInverted, PlaceLight? light)
    {
        _isOnTheLeft = character?.characterType == CharacterType.Player != isInverted;
        // People are drawn as they look to the left.
        Figure.IsMirrored = _isOnTheLeft;
        Figure.Light = light == null ? null : ToCanvas(light);
        Speech.Classes.Set("left", _isOnTheLeft);
        Speech.Classes.Set("player", character?.characterType == CharacterType.Player);
        Speech.Classes.Set("narrator", character?.characterType == CharacterType.Narrator);
        Dusk.IsVisible = character?.characterType != CharacterType.Narrator;
    }

    private PlaceLight ToCanvas(PlaceLight light)
    {
        var scale = MainMovingPart.Width / FigureView.CanvasWidth;
        var x = (light.x - FadeInX) / scale;
        return light.At((float)(FigureView.CanvasWidth / 2 + (_isOnTheLeft ? -x : x)), (float)((light.y + BackgroundView.PictureHeight / 2 - MainMovingPart.Height) / scale));
    }

    /// <summary>Takes on the look of who is about to come in, so that its pictures can be made.</summary>
    public void GetReady(string expression, bool instantEmotion)
    {
        SetExpression(instantEmotion ? expression : "neutral", isTweened: false, expression);
        Figure.BeginAnew();
    }

    /// <summary>Says a line, after coming in if need be.</summary>
    public void SetLineAndExpression(string name, string line, string expression, bool instantEmotion, Action onWritten)
    {
        Speech.SetName(name, name.ToUpperUsingCurrentCulture(GameView.GetFacade(this)!));
        Speech.SetMessage(line);
        _feeling = expression;
        if (IsOnStage)
        {
            Begin(expression, instantEmotion, "speaks", onWritten);
            return;
        }
        IsOnStage = true;
        FadeIn().OnComplete(() => Begin(expression, instantEmotion, "hears", onWritten));
    }

    /// <summary>Comes in from the side.</summary>
    public Tween FadeIn()
    {
        tweens.Kill(MainMovingPart);
        // They may have other clothes or another light than when they left.
        Figure.BeginAnew();
        IsVisible = true;
        var pose = Pose.Of(MainMovingPart);
        (pose.X, pose.Y, pose.Scale) = (FadeOutX, Gait.Depth, Gait.Scale);
        return MoveTo(FadeInX, 0, 1, Gait.Seconds, Gait.Coming, () => Figure.ComeIn(_isOnTheLeft), SecondsInTheDark);
    }

    /// <summary>Folds the speech and leaves.</summary>
    public void FadeOut(Action? onComplete = null)
    {
        IsOnStage = false;
        // Who is still coming says nothing any more.
        tweens.Kill(MainMovingPart);
        Figure.Say("");
        var fold = Speech.Fold();
        fold.OnComplete(() => FadeOutPortrait().OnComplete(() => onComplete?.Invoke()));
    }

    public Tween FadeOutPortrait()
    {
        tweens.Kill(MainMovingPart);
        return MoveTo(FadeOutX, Gait.Depth, Gait.Scale, Gait.SecondsToLeave, Ease.InQuad, Figure.Leave).OnComplete(() => IsVisible = false);
    }

    /// <summary>Takes in what somebody has said to them.</summary>
    public void Hear() => Figure.Gesture("hears");

    /// <summary>Gets at once to where the view is going, and on to what follows there.</summary>
    public void FinishMoving()
    {
        tweens.Complete(Speech);
        tweens.Complete(MainMovingPart);
        tweens.Complete(Speech);
    }

    /// <summary>Moves the words up, until the next line.</summary>
    public void LiftSpeech(double distance) =>
        tweens.MoveYTo(Speech, -distance, _settings.buttonFadeDuration).Ease(Ease.InOutSine);

    public void FadeDialogueTemporarily(bool isActive)
    {
        tweens.Kill(Speech);
        tweens.FadeTo(Speech, isActive ? 1 : 0, _settings.springDialogDuration);
    }

    /// <summary>Says the line. Who does not change their expression has a small gesture all the same.</summary>
    private void Begin(string expression, bool instantEmotion, string gesture, Action onWritten)
    {
        if (instantEmotion)
            Figure.Gesture("becomes_" + expression);
        else if (expression == Figure.Expression)
            Figure.Gesture(gesture);
        SetExpression(expression, !instantEmotion);
        var scale = instantEmotion ? _settings.closerSpeaker : 1;
        if (Pose.Of(MainMovingPart).Scale != scale)
            tweens.ScaleTo(MainMovingPart, scale, _settings.closerDuration).Ease(Ease.InOutSine);
        Speech.Unfold(onWritten).OnComplete(() => Figure.Say(Speech.Words));
        PlaceSpeech();
    }

    private void PlaceSpeech() => Pose.Of(Speech).Y = HasChoices ? 0 : Math.Max(Foot - BottomOfSpeech, 0);

    private void SetExpression(string expression, bool isTweened, string? stance = null)
    {
        Figure.SetExpression(expression, isTweened, stance);
        if (character?.characterType != CharacterType.Narrator)
            Mood.SetExpression(expression, isTweened);
    }

    /// <summary>People come and go whole, in steps: whoever faded would be seen through.</summary>
    private Tween MoveTo(double x, double y, double scale, double seconds, Easing easing, Action begin, double delay = 0)
    {
        var move = tweens.Sequence();
        move.On(MainMovingPart);
        // Without a figure there is nothing to wait for.
        var hasFigure = character?.bodySprite != null;
        var pose = Pose.Of(MainMovingPart);
        var (fromX, fromY, fromScale) = (pose.X, pose.Y, pose.Scale);
        return move.AppendInterval(hasFigure ? delay : 0).AppendCallback(begin).Append(
            tweens.Between(0, 1, hasFigure ? seconds : 0, share =>
            {
                pose.X = double.Lerp(fromX, x, share);
                pose.Y = double.Lerp(fromY, y, share) + Gait.DipAt(share);
                pose.Scale = double.Lerp(fromScale, scale, share);
            }).Ease(easing));
    }
}
