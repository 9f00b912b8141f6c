using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Storylamp.Engine.Controls;
using Storylamp.Engine.Tweens;
using Storylamp.Game.Books;
using Storylamp.Game.Content;
using Storylamp.Game.Localization;
using Storylamp.Game.Story;
using Storylamp.Game.Ui;

namespace Storylamp.Game.StoryView;

/// <summary>
/// Somebody on the stage: their figure and their words. The heroine comes from the left and all others from the right, unless
/// the view is inverted. Who has spoken steps back and listens. A narrator has words only.
/// </summary>
public sealed partial class CommonSceneCharacterBehaviour : UserControl
{
    private const double SecondsToStepBack = 0.3;
    private const double SecondsToStepForward = 0.32;

    /// <summary>How far from the middle nobody is seen any more.</summary>
    private const double Beyond = 1080;

    /// <summary>Where the words end, so that they leave free what people do with their hands, and the picture that is told of.</summary>
    private const double Foot = 1700;

    private const int InFront = 100;

    private readonly AnimationSettings _settings = AnimationSettings.Story;
    private string _feeling = "neutral";
    private bool _isListening;
    private Action? _onArrival;

    public CommonSceneCharacterBehaviour() => InitializeComponent();

    public CommonCharacterAsset? character => Figure.Character;

    /// <summary>What they say; it lies over all people.</summary>
    public SpeechPanel Speech { get; } = new()
    {
        Width = 972, VerticalAlignment = VerticalAlignment.Top, Margin = new Thickness(0, 1140, 0, 0), Opacity = 0, IsVisible = false,
    };

    /// <summary>The light of what they feel; it lies behind all people.</summary>
    public ExpressionBackground Mood { get; } = new() { Width = 1040, Height = 1040, VerticalAlignment = VerticalAlignment.Top, Margin = new Thickness(0, 360, 0, 0), IsHitTestVisible = false };

    /// <summary>Whether they are in the picture, or on the way there.</summary>
    public bool IsOnStage { get; private set; }

    /// <summary>Whether they came from the left.</summary>
    public bool IsOnTheLeft { get; private set; }

    /// <summary>Where they stand, or go with their next line.</summary>
    public StagePlace Place { get; set; }

    /// <summary>What they hold, as soon as they speak or listen; empty for nothing.</summary>
    public string Thing { get => Figure.Thing; set => Figure.Thing = value; }

    /// <summary>How they look while they listen, whatever is said; null as it comes.</summary>
    public string? Face { get; set; }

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

    private double SpeakingX => IsOnTheLeft ? -StagePlace.Aside : StagePlace.Aside;

    /// <summary>Nobody comes into a place that is not to be seen yet.</summary>
    private double SecondsInTheDark => GameView.GetFacade(this)?.GetStoryBackgrounds().SecondsInTheDark ?? 0;

    private Gait Gait => Gait.With(_feeling);

    /// <summary>Everybody comes and goes on the side where they stand, and looks where they walk.</summary>
    private StagePlace PlaceOutside
    {
        get
        {
            var isLeft = Place.X == 0 ? IsOnTheLeft : Place.X < 0;
            return new(isLeft ? -Beyond : Beyond, Gait.Scale, !isLeft) { Rise = -Gait.Depth };
        }
    }

    public void SetCharacter(CommonCharacterAsset? asset, PlayerOutfitAsset? outfit = null, PlayerHaircutAsset? haircut = null) =>
        Figure.Show(asset, outfit, haircut);

    /// <param name="light">How the place lights them, as the stage sees it.</param>
    public void SetViewInverted(bool isInverted, PlaceLight? light)
    {
        IsOnTheLeft = character?.characterType == CharacterType.Player != isInverted;
        Figure.Light = light == null ? null : ToCanvas(light);
        Speech.Classes.Set("left", IsOnTheLeft);
        Speech.Classes.Set("player", character?.characterType == CharacterType.Player);
        Speech.Classes.Set("narrator", character?.characterType == CharacterType.Narrator);
    }

    /// <summary>Takes on the look of who is about to come in and speak, so that its pictures can be made.</summary>
    public void GetReady(DialogueLineCmdData line)
    {
        Figure.Words = line.dialogueLine;
        var expression = line.instantEmotion ? line.facialExpression : "neutral";
        GetReady(expression, expression);
    }

    /// <summary>The same for who comes in and listens, as they did before.</summary>
    public void GetReady(PersonVO person)
    {
        (Thing, Face, _isListening) = (person.thing, person.isFaceGiven ? person.face : null, !person.hasJustSpoken);
        GetReady(person.face, "neutral");
    }

    /// <summary>How they are now.</summary>
    /// <param name="othersSince">How many others have spoken since they did.</param>
    public PersonVO Remember(int othersSince) => new()
    {
        name = character!.storyNameId,
        thing = Thing,
        face = Figure.Expression,
        isFaceGiven = Face != null,
        hasJustSpoken = !_isListening,
        othersSince = othersSince,
    };

    /// <summary>Says a line, after coming forward if need be.</summary>
    public void SetLineAndExpression(DialogueLineCmdData line, string name, Action onWritten)
    {
        Speech.SetName(name, name.ToUpperUsingCurrentCulture(GameView.GetFacade(this)!));
        Speech.SetMessage(line.dialogueLine);
        Figure.Words = line.dialogueLine;
        _feeling = line.facialExpression;
        var isThere = IsOnStage && !_isListening;
        if (isThere && _onArrival == null)
        {
            Begin(line, "speaks", onWritten);
            tweens.MoveXTo(MainMovingPart, Place.X, _settings.closerDuration).Ease(Ease.InOutSine);
            return;
        }
        _onArrival = () => Begin(line, "hears", onWritten);
        if (!isThere)
            StepForward();
    }

    /// <summary>Comes in from the side.</summary>
    public Tween FadeIn()
    {
        ZIndex = InFront;
        Mood.SetExpression(Figure.Expression, isTweened: true);
        return WalkIn(Gait.Seconds, Gait.Coming);
    }

    public Tween FadeOutPortrait() => WalkOut(0);

    /// <summary>Says nothing any more.</summary>
    /// <returns>How many seconds it takes until the words are gone.</returns>
    public double FallSilent()
    {
        _onArrival = null;
        Figure.Say("");
        var wasSaid = Speech.Opacity > 0;
        var fold = Speech.Fold();
        return wasSaid ? fold.Duration : 0;
    }

    /// <summary>Leaves the picture.</summary>
    /// <param name="delay">When.</param>
    /// <returns>How many seconds it takes.</returns>
    public double Leave(double delay)
    {
        (IsOnStage, _isListening, Thing, Face) = (false, false, "", null);
        return WalkOut(delay).Duration;
    }

    /// <summary>Steps back, if need be, and listens.</summary>
    /// <param name="place">Where to.</param>
    /// <param name="delay">When.</param>
    /// <param name="isTold">Whether the narrator speaks.</param>
    /// <returns>How many seconds others wait for it.</returns>
    public double Listen(StagePlace place, double delay, bool isTold)
    {
        var hasSpoken = !_isListening;
        _isListening = true;
        // The face of what they have said stays for an answer, and as long as nobody but the narrator speaks; not their hands. A surprise is over.
        var keepsFace = (hasSpoken || isTold) && Figure.Expression != "surprised";
        Figure.Words = "";
        Figure.SetExpression(Face ?? (keepsFace ? Figure.Expression : "neutral"), isTweened: IsOnStage, "neutral");
        Mood.SetExpression("neutral", isTweened: true);
        if (IsOnStage && place == Place && !hasSpoken)
            return 0;
        Place = place;
        if (!IsOnStage)
        {
            _feeling = Figure.Expression;
            ZIndex = ZIndexOf(place);
            WalkIn(Gait.Seconds, Ease.OutSine, delay);
            return 0;
        }
        WalkTo(place, SecondsToStepBack, Ease.InOutSine, () =>
        {
            ZIndex = ZIndexOf(place);
            Figure.IsMirrored = place.LooksRight;
        }, delay);
        // The next one comes while they still step back.
        return hasSpoken ? SecondsToStepBack / 3 : 0;
    }

    /// <summary>Takes in what somebody has said to them.</summary>
    public void Hear() => Figure.Gesture("hears");

    /// <summary>Is startled by what strikes somebody else.</summary>
    public void Start() => Figure.Gesture("becomes_surprised", 0.6f);

    /// <summary>Gets at once to where the view is going, and on to what follows there.</summary>
    public void FinishMoving()
    {
        tweens.Complete(MainMovingPart);
        tweens.Complete(Speech);
    }

    /// <summary>Moves the words up, until the next line.</summary>
    public void LiftSpeech(double distance) =>
        tweens.MoveYTo(Speech, -distance, _settings.buttonFadeDuration).Ease(Ease.InOutSine);

    private void GetReady(string face, string stance)
    {
        // People are drawn as they look to the left.
        Figure.IsMirrored = IsOnTheLeft;
        Figure.SetExpression(face, isTweened: false, stance);
        // Who is called back on the way out stays in sight.
        if (!IsVisible)
            Figure.BeginAnew();
    }

    private void StepForward()
    {
        var isComing = !IsOnStage;
        _isListening = false;
        var way = isComing ? FadeIn() : WalkTo(Place, SecondsToStepForward, Ease.OutSine, () => Figure.IsMirrored = Place.LooksRight);
        ZIndex = InFront;
        way.OnComplete(() =>
        {
            var arrive = _onArrival;
            _onArrival = null;
            arrive?.Invoke();
        });
    }

    private PlaceLight ToCanvas(PlaceLight light)
    {
        var scale = MainMovingPart.Width / FigureView.CanvasWidth;
        var x = (light.x - SpeakingX) / scale;
        return light.At((float)(FigureView.CanvasWidth / 2 + (IsOnTheLeft ? -x : x)), (float)((light.y + BackgroundView.PictureHeight / 2 - MainMovingPart.Height) / scale));
    }

    /// <summary>Says the line. Who does not change their expression has a small gesture all the same.</summary>
    private void Begin(DialogueLineCmdData line, string gesture, Action onWritten)
    {
        var (expression, instantEmotion) = (line.facialExpression, line.instantEmotion);
        if (instantEmotion)
            Figure.Gesture("becomes_" + expression);
        else if (expression == Figure.Expression)
            Figure.Gesture(gesture);
        Figure.SetExpression(expression, !instantEmotion);
        Pose.Of(Mood).X = Place.X;
        Mood.SetExpression(character?.characterType == CharacterType.Narrator ? "neutral" : expression, !instantEmotion);
        var scale = Place.Scale * (instantEmotion ? _settings.closerSpeaker : 1);
        if (Pose.Of(MainMovingPart).Scale != scale)
            tweens.ScaleTo(MainMovingPart, scale, _settings.closerDuration).Ease(Ease.InOutSine);
        Speech.Unfold(onWritten).OnComplete(() => Figure.Say(Speech.Words));
        PlaceSpeech();
    }

    private void PlaceSpeech() => Pose.Of(Speech).Y = HasChoices ? 0 : Math.Max(Foot - BottomOfSpeech, 0);

    private Tween WalkIn(double seconds, Easing easing, double delay = 0)
    {
        IsOnStage = true;
        if (!IsVisible)
        {
            // They may have other clothes or another light than when they left.
            Figure.BeginAnew();
            IsVisible = true;
            var (pose, place) = (Pose.Of(MainMovingPart), PlaceOutside);
            (pose.X, pose.Y, pose.Scale, Figure.Brightness) = (place.X, -place.Rise, place.Scale, Place.Brightness);
        }
        return WalkTo(Place, seconds, easing, () => Figure.ComeIn(Place.LooksRight), SecondsInTheDark + delay);
    }

    private Tween WalkOut(double delay)
    {
        Mood.SetExpression("neutral", isTweened: true);
        return WalkTo(PlaceOutside, Gait.SecondsToLeave, Ease.InQuad, Figure.Leave, delay).OnComplete(() => IsVisible = false);
    }

    private static int ZIndexOf(StagePlace place) => (int)(place.Scale * InFront);

    /// <summary>People come and go whole, in steps: whoever faded would be seen through.</summary>
    private Tween WalkTo(StagePlace place, double seconds, Easing easing, Action begin, double delay = 0)
    {
        tweens.Kill(MainMovingPart);
        var move = tweens.Sequence();
        move.On(MainMovingPart);
        // Without a figure there is nothing to wait for.
        var hasFigure = character?.bodySprite != null;
        var pose = Pose.Of(MainMovingPart);
        var y = -place.Rise;
        var (fromX, fromY, fromScale, fromBrightness) = (pose.X, pose.Y, pose.Scale, Figure.Brightness);
        return move.AppendInterval(hasFigure ? delay : 0).AppendCallback(begin).Append(
            tweens.Between(0, 1, hasFigure ? seconds : 0, share =>
            {
                // Several people move at once; one sees it in who comes forward.
                if (_isListening && share < 1 && !SharedFrames.Include(tweens.Loop))
                    return;
                pose.X = double.Lerp(fromX, place.X, share);
                // In front of others, one sees where the pictures of people end who are raised: who comes forward is soon lower.
                pose.Y = double.Lerp(fromY, y, y < fromY ? share : Math.Pow(share, 0.8)) + Gait.DipAt(share, Math.Abs(place.X - fromX));
                pose.Scale = double.Lerp(fromScale, place.Scale, share);
                Figure.Brightness = double.Lerp(fromBrightness, place.Brightness, share);
            }).Ease(easing));
    }
}
