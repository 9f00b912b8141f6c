using Avalonia;
using Avalonia.Controls;
using Avalonia.Input;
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
    /// <summary>Where the words end, so that they leave free what people do with their hands, and the picture that is told of.</summary>
    private const double Foot = 1700;

    private const int InFront = 100;

    private const double Quiet = 0.95;

    /// <summary>And how bright who cannot be seen any more.</summary>
    private const double Night = -1;

    /// <summary>The share of their way after which little is left to be seen of who goes out of the picture.</summary>
    private const double NearlyGone = 0.7;

    /// <summary>How much lower people come in than they stand, so that nobody is seen to end at the waist before it is dark down there.</summary>
    private const double Lower = 90;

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

    /// <summary>Whether somebody stands between them and the side that they come from: nobody walks past a face.</summary>
    public bool ComesBehindOthers { get; set; }

    /// <summary>Where they stand, or go with their next line.</summary>
    public StagePlace Place
    {
        get;
        set
        {
            field = value;
            // Who will be seen sharply is so from the beginning; nobody gets soft before one looks away from them.
            if (value.Sharpness >= 1)
                Figure.Sharpness = value.Sharpness;
        }
    }

    /// <summary>What they hold, as soon as they speak or listen; empty for nothing.</summary>
    public string Thing { get => Figure.Thing; set => Figure.Thing = value; }

    /// <summary>How they look while they listen, whatever is said; null as it comes.</summary>
    public string? Face { get; set; }

    /// <summary>Whether the last line was theirs.</summary>
    public bool HasJustSpoken => !_isListening;

    /// <summary>How many lines ago one looked at them from near.</summary>
    public int LinesSinceClose { get; set; } = new PersonVO().linesSinceClose;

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
            // The first answer is what the keyboard comes to then.
            KeyboardNavigation.SetIsTabStop(Speech, !value);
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
            return Place.Outside(isLeft) with { Scale = Place.Scale * Gait.Scale, LooksRight = !isLeft, Rise = Place.Rise - Lower - Gait.Depth };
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
        if (!Place.IsInPicture)
            return;
        Figure.Words = line.dialogueLine;
        // Who was only out of the picture feels it already. Hands rise with the words.
        GetReady(line.instantEmotion || IsOnStage ? line.facialExpression : "neutral", "neutral");
    }

    /// <summary>The same for who comes in and listens, as they did before.</summary>
    public void GetReady(PersonVO person)
    {
        (Thing, Face, _isListening, LinesSinceClose) = (person.thing, person.isFaceGiven ? person.face : null, !person.hasJustSpoken, person.linesSinceClose);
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
        linesSinceClose = LinesSinceClose,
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
            Frame(Place).OnComplete(() => ComeCloser(line));
            return;
        }
        _onArrival = () =>
        {
            Begin(line, "hears", onWritten);
            ComeCloser(line);
        };
        if (!isThere)
            StepForward();
    }

    /// <summary>Comes in from the side.</summary>
    public Tween FadeIn()
    {
        ZIndex = ComesBehindOthers ? 0 : InFront;
        if (Place.IsInPicture)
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
        TakeLeave();
        return IsVisible ? WalkOut(delay).Duration : 0;
    }

    /// <summary>Stays until it is dark there, and is gone then.</summary>
    /// <param name="seconds">How long it takes to get dark.</param>
    /// <param name="delay">When that begins.</param>
    public void GetDark(double seconds, double delay)
    {
        TakeLeave();
        Mood.SetExpression("neutral", isTweened: true);
        tweens.Kill(MainMovingPart);
        var dusk = tweens.Sequence().AppendInterval(delay).Append(tweens.To(() => Figure.Brightness, value => Figure.Brightness = value, Night, seconds));
        dusk.AppendCallback(() => IsVisible = false).On(MainMovingPart);
    }

    /// <summary>Listens, in the picture or out of it.</summary>
    /// <param name="place">Where.</param>
    /// <param name="delay">When they begin to.</param>
    /// <param name="isTold">Whether the narrator speaks.</param>
    public void Listen(StagePlace place, double delay, bool isTold)
    {
        var hasSpoken = HasJustSpoken;
        // Who says nothing never stands in the brightest light.
        place = place with { Brightness = Math.Min(place.Brightness, Quiet) };
        var isElsewhere = !IsOnStage || hasSpoken || place != Place;
        (Place, _isListening) = (place, true);
        // The face of what they have said stays for an answer, and as long as nobody but the narrator speaks; not their hands. A surprise is over.
        var keepsFace = (hasSpoken || isTold) && Figure.Expression != "surprised";
        Figure.Words = "";
        Figure.SetExpression(Face ?? (keepsFace ? Figure.Expression : "neutral"), isTweened: IsOnStage, "neutral");
        Mood.SetExpression("neutral", isTweened: true);
        if (!isElsewhere)
            return;
        if (IsOnStage)
            Frame(place, delay);
        else if (place.IsInPicture)
            WalkInToListen(delay);
        IsOnStage = true;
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

    private void TakeLeave() =>
        (IsOnStage, _isListening, Thing, Face, LinesSinceClose) = (false, false, "", null, new PersonVO().linesSinceClose);

    private void GetReady(string face, string stance)
    {
        // People are drawn as they look to the left.
        Figure.IsMirrored = IsOnTheLeft;
        Figure.SetExpression(face, isTweened: false, stance);
        // Who is called back on the way out stays in sight.
        if (!IsVisible)
            Figure.BeginAnew();
    }

    private void WalkInToListen(double delay)
    {
        _feeling = Figure.Expression;
        ZIndex = ComesBehindOthers ? 0 : ZIndexOf(Place);
        WalkIn(Gait.Seconds, Ease.OutSine, delay);
    }

    private void StepForward()
    {
        _isListening = false;
        var way = IsOnStage ? Frame(Place) : FadeIn();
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
        if (Place.IsInPicture)
            Act(line.facialExpression, line.instantEmotion, gesture);
        Speech.Unfold(onWritten).OnComplete(() => Figure.Say(Speech.Words));
        PlaceSpeech();
    }

    private void Act(string expression, bool instantEmotion, string gesture)
    {
        if (instantEmotion)
            Figure.Gesture("becomes_" + expression);
        else if (expression == Figure.Expression)
            Figure.Gesture(gesture);
        Figure.SetExpression(expression, !instantEmotion || expression == Figure.Expression);
        Pose.Of(Mood).X = Place.X;
        Mood.SetExpression(character?.characterType == CharacterType.Narrator ? "neutral" : expression, !instantEmotion);
    }

    private void PlaceSpeech() => Pose.Of(Speech).Y = HasChoices ? 0 : Math.Max(Foot - BottomOfSpeech, 0);

    private Tween WalkIn(double seconds, Easing easing, double delay = 0)
    {
        IsOnStage = true;
        if (character?.isSeated == true && Place.IsInPicture)
            return FadeSeated(1, SecondsInTheDark + delay);
        if (Place.IsInPicture)
            Appear(PlaceOutside);
        return WalkTo(Place, seconds, easing, () => Figure.ComeIn(Place.LooksRight), SecondsInTheDark + delay);
    }

    private Tween WalkOut(double delay)
    {
        Mood.SetExpression("neutral", isTweened: true);
        if (character?.isSeated == true)
            return FadeSeated(0, delay);
        return WalkTo(PlaceOutside, Gait.SecondsToLeave, Ease.InQuad, Figure.Leave, delay).OnComplete(() => IsVisible = false);
    }

    /// <summary>Who sits at something large is there or not: no piano rolls in with them.</summary>
    private Tween FadeSeated(double opacity, double delay)
    {
        tweens.Kill(MainMovingPart);
        if (!IsVisible)
            MainMovingPart.Opacity = 0;
        if (opacity > 0)
            Appear(Place);
        var fade = tweens.Sequence();
        fade.On(MainMovingPart);
        return fade.AppendInterval(delay).Append(tweens.FadeTo(MainMovingPart, opacity, _settings.shotDuration)).OnComplete(() => (IsVisible, MainMovingPart.Opacity) = (opacity > 0, 1));
    }

    /// <summary>Is seen at another place, or no longer: one looks in another way at who stands still.</summary>
    private Tween Frame(StagePlace place, double delay = 0)
    {
        if (place.IsInPicture)
            Appear(place.Outside(place.X == 0 ? IsOnTheLeft : place.X < 0));
        return WalkTo(place, _settings.shotDuration, Ease.InOutSine, () =>
        {
            ZIndex = _isListening ? ZIndexOf(place) : InFront;
            Figure.IsMirrored = place.LooksRight;
        }, delay, isOnFoot: false).OnComplete(() => IsVisible = place.IsInPicture);
    }

    /// <summary>Is there from now on, if they were not to be seen.</summary>
    private void Appear(StagePlace place)
    {
        if (IsVisible)
            return;
        // They may have other clothes or another light than when they left.
        Figure.BeginAnew();
        IsVisible = true;
        var pose = Pose.Of(MainMovingPart);
        (pose.X, pose.Y, pose.Scale, Figure.Brightness) = (place.X, -place.Rise, place.Scale, place.Brightness);
    }

    /// <summary>Grows slowly while they say what strikes them.</summary>
    private void ComeCloser(DialogueLineCmdData line)
    {
        if (line.instantEmotion)
            tweens.ScaleTo(MainMovingPart, Place.Scale * _settings.closerSpeaker, _settings.closerDuration).Ease(Ease.InOutSine);
    }

    private static int ZIndexOf(StagePlace place) => (int)(place.Scale * InFront);

    /// <summary>People come and go whole, in steps: whoever faded would be seen through.</summary>
    private Tween WalkTo(StagePlace place, double seconds, Easing easing, Action begin, double delay = 0, bool isOnFoot = true)
    {
        tweens.Kill(MainMovingPart);
        MainMovingPart.Opacity = 1;
        var move = tweens.Sequence();
        move.On(MainMovingPart);
        // Where nobody is seen there is nothing to wait for.
        var hasFigure = character?.bodySprite != null && (IsVisible || place.IsInPicture);
        var pose = Pose.Of(MainMovingPart);
        var y = -place.Rise;
        var (fromX, fromY, fromScale, fromBrightness) = (pose.X, pose.Y, pose.Scale, Figure.Brightness);
        return move.AppendInterval(hasFigure ? delay : 0).AppendCallback(begin).Append(
            tweens.Between(0, 1, hasFigure ? seconds : 0, share =>
            {
                // Several people move at once, and the place with them; one sees it in who comes in.
                if ((_isListening || !isOnFoot) && share < 1 && !SharedFrames.Include(tweens.Loop))
                    return;
                pose.X = double.Lerp(fromX, place.X, share);
                pose.Y = double.Lerp(fromY, y, isOnFoot ? share * share : share) + (isOnFoot ? Gait.DipAt(share, Math.Abs(place.X - fromX)) : 0);
                pose.Scale = double.Lerp(fromScale, place.Scale, share);
                Figure.Brightness = double.Lerp(fromBrightness, place.Brightness, share);
                if (share > NearlyGone)
                    Figure.Sharpness = place.Sharpness;
            }).Ease(easing));
    }
}
