using Avalonia.Controls;
using Storylamp.Engine.Controls;
using Storylamp.Engine.Tweens;
using Storylamp.Game.Content;
using Storylamp.Game.Localization;
using Storylamp.Game.Ui;

namespace Storylamp.Game.StoryView;

/// <summary>
/// Somebody who speaks: their figure and their words. The heroine stands on the left and all others on the right, unless
/// the view is inverted. A narrator has words only.
/// </summary>
public sealed partial class CommonSceneCharacterBehaviour : UserControl
{
    private const double Aside = 120;
    private const double SlideDistance = 90;

    private readonly AnimationSettings _settings = AnimationSettings.Story;
    private bool _isOnTheLeft;

    public CommonSceneCharacterBehaviour() => InitializeComponent();

    public CommonCharacterAsset? character => Figure.Character;

    public bool IsOnStage { get; private set; }

    /// <summary>Where the words end on the stage.</summary>
    public double BottomOfSpeech => Speech.Margin.Top + Speech.UnfoldedHeight;

    private Tweener tweens => this.Tweens();

    /// <summary>The point of the stage where somebody stands.</summary>
    private double FadeInX => _isOnTheLeft ? -Aside : Aside;

    private double FadeOutX => _isOnTheLeft ? -Aside - SlideDistance : Aside + SlideDistance;

    public void SetCharacter(CommonCharacterAsset? asset, PlayerOutfitAsset? outfit = null, PlayerHaircutAsset? haircut = null) =>
        Figure.Show(asset, outfit, haircut);

    public void SetViewInverted(bool isInverted)
    {
        _isOnTheLeft = character?.characterType == CharacterType.Player != isInverted;
        // People are drawn as they look to the left.
        Pose.Of(Figure).ScaleX = _isOnTheLeft ? -1 : 1;
        Speech.Classes.Set("left", _isOnTheLeft);
        Speech.Classes.Set("player", character?.characterType == CharacterType.Player);
        Speech.Classes.Set("narrator", character?.characterType == CharacterType.Narrator);
    }

    /// <summary>Says a line, after coming in if need be.</summary>
    public void SetLineAndExpression(string name, string line, string expression, bool instantEmotion, Action onWritten)
    {
        Speech.SetName(name, name.ToUpperUsingCurrentCulture(GameView.GetFacade(this)!));
        Speech.SetMessage(line);
        Pose.Of(Speech).Y = 0;
        if (IsOnStage)
        {
            SetExpression(expression, !instantEmotion);
            Speech.Unfold(onWritten);
            return;
        }
        IsOnStage = true;
        SetExpression(instantEmotion ? expression : "neutral", isTweened: false);
        FadeIn().OnComplete(() =>
        {
            Speech.Unfold(onWritten);
            SetExpression(expression, isTweened: true);
        });
    }

    /// <summary>Comes in from the side.</summary>
    public Tween FadeIn()
    {
        tweens.Kill(MainMovingPart);
        IsVisible = true;
        var pose = Pose.Of(MainMovingPart);
        (pose.X, pose.Scale, MainMovingPart.Opacity) = (FadeOutX, _settings.portraitStartScale, 0);
        return MoveTo(FadeInX, 1, 1);
    }

    /// <summary>Folds the speech and leaves.</summary>
    public void FadeOut(Action? onComplete = null)
    {
        IsOnStage = false;
        var fold = Speech.Fold();
        fold.OnComplete(() => FadeOutPortrait().OnComplete(() => onComplete?.Invoke()));
    }

    public Tween FadeOutPortrait()
    {
        tweens.Kill(MainMovingPart);
        return MoveTo(FadeOutX, _settings.portraitStartScale, 0).OnComplete(() => IsVisible = false);
    }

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

    private void SetExpression(string expression, bool isTweened)
    {
        Figure.SetExpression(expression, isTweened);
        if (character?.characterType != CharacterType.Narrator)
            Mood.SetExpression(expression, isTweened);
    }

    private Tween MoveTo(double x, double scale, double opacity)
    {
        // Without a figure there is nothing to wait for.
        var duration = character?.bodySprite == null ? 0 : _settings.portraitAnimationDuration;
        var move = tweens.Sequence();
        move.On(MainMovingPart);
        move.Append(tweens.MoveXTo(MainMovingPart, x, duration).Ease(Ease.OutSine));
        move.Join(tweens.FadeTo(MainMovingPart, opacity, duration));
        move.Join(tweens.ScaleTo(MainMovingPart, scale, duration));
        return move;
    }
}
