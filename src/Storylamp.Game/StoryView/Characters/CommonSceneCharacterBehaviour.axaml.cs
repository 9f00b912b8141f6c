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

    /// <summary>How far down answers go, so that the words above them cover no face.</summary>
    private const double FootOfAnswers = 1872;

    /// <summary>How bright somebody is who cannot be seen any more.</summary>
    private const double Night = -1;

    /// <summary>How long people take at least to come with a place, or they would pop up.</summary>
    private const double ShortestDawn = 0.2;

    /// <summary>How much earlier than the body the head turns to the way out.</summary>
    private const double HeadFirst = 0.14;

    /// <summary>The share of the time after which somebody speaks who comes into sight without a way.</summary>
    private const double NearlyThere = 0.75;

    /// <summary>How much lower people are at the edge of the picture than where they stand.</summary>
    private const double Lower = 16;

    /// <summary>How much farther people go with what a line tells than with what they do by themselves: one is to see what one reads.</summary>
    private const float Plainly = 2.1f;

    private readonly AnimationSettings _settings = AnimationSettings.Story;
    private readonly object _reacting = new();
    private string _feeling = "neutral";

    /// <summary>The last way that they went; it may have ended.</summary>
    private Tween? _way;

    /// <summary>The face that they make as soon as they have heard why; null for none.</summary>
    private string? _reaction;
    private bool _isListening;
    private bool _isCut;
    private bool _isOnTheWay;
    private string _gesture = "";
    private bool _isGoing;
    private Action? _onArrival;

    public CommonSceneCharacterBehaviour() => InitializeComponent();

    public CommonCharacterAsset? character => Figure.Character;

    /// <summary>What they say; it lies over all people.</summary>
    public SpeechPanel Speech { get; } = new()
    {
        VerticalAlignment = VerticalAlignment.Top, Margin = new Thickness(0, 1140, 0, 0), Opacity = 0, IsVisible = false,
    };

    /// <summary>The light of what they feel; it lies behind all people.</summary>
    public ExpressionBackground Mood { get; } = new() { Width = 1040, Height = 1040, VerticalAlignment = VerticalAlignment.Top, Margin = new Thickness(0, 360, 0, 0), IsHitTestVisible = false };

    /// <summary>How dark their place is.</summary>
    public double Darkness { set => Figure.Darkness = value; }

    /// <summary>Whether they are in the picture, or on the way there.</summary>
    public bool IsOnStage { get; private set; }

    /// <summary>Whether they came from the left.</summary>
    public bool IsOnTheLeft { get; private set; }

    /// <summary>Whether somebody stands between them and the side on which they come and go: nobody walks past a face.</summary>
    public bool IsBehindOthers { get; set; }

    /// <summary>Whether others are seen on both sides of them.</summary>
    public bool IsBetweenOthers { get; set; }

    /// <summary>Where they stand, or go with their next line.</summary>
    public StagePlace Place
    {
        get;
        set
        {
            field = value;
            Figure.Sharpness = value.Sharpness;
        }
    }

    /// <summary>What they hold, as soon as they speak or listen; empty for nothing.</summary>
    public string Thing { get => Figure.Thing; set => Figure.Thing = value; }

    /// <inheritdoc cref="FigureView.Heard"/>
    public string Heard { set => Figure.Heard = value; }

    /// <summary>The same where one can see it; null for nothing.</summary>
    public string? Held => Figure.Held;

    /// <summary>Whether they take or lay down something with the next line, and one sees them.</summary>
    public bool HasNewThing { get; set; }

    /// <summary>How they look while they listen, whatever is said; null as it comes.</summary>
    public string? Face { get; set; }

    /// <summary>Whether the next line is why they look so.</summary>
    public bool HasNewFace { get; set; }

    /// <summary>Whether they were there before one sees them, and have no way to go.</summary>
    public bool IsThereAlready { get; set; }

    /// <summary>Whether the story has them leave, and one sees them walk.</summary>
    public bool IsSentAway { get; set; }

    /// <summary>How the place comes that they come with.</summary>
    public PlaceChange Dawn { get; set; }

    /// <summary>Whether one sees them, and so where they end. Who gets dark goes with their place.</summary>
    public bool IsSeen => IsVisible && !_isGoing && character?.bodySprite != null;

    /// <summary>Whether they can be drawn as they are about to be seen.</summary>
    public bool IsReady => character?.bodySprite == null || Figure.IsReady;

    /// <summary>Whether the last line was theirs.</summary>
    public bool HasJustSpoken => !_isListening;

    /// <summary>How many lines ago one looked at them from near.</summary>
    public int LinesSinceClose { get; set; } = new PersonVO().linesSinceClose;

    /// <summary>Where the words begin on the stage.</summary>
    public double TopOfSpeech => Speech.Margin.Top + Pose.Of(Speech).Y;

    /// <summary>Where the words end on the stage.</summary>
    public double BottomOfSpeech => TopOfSpeech + Speech.UnfoldedHeight;

    /// <summary>How much room the answers need under the words; 0 where nothing is asked.</summary>
    public double RoomForAnswers
    {
        get;
        set
        {
            field = value;
            PlaceSpeech();
            // The first answer is what the keyboard comes to then.
            KeyboardNavigation.SetIsTabStop(Speech, value == 0);
        }
    }

    private Tweener tweens => this.Tweens();

    private double SpeakingX => IsOnTheLeft ? -StagePlace.Aside : StagePlace.Aside;

    /// <summary>Who is nearer stands before the others, and of two who are as near, who speaks.</summary>
    private int Nearness => (int)(Place.Scale * 100) + (_isListening ? 0 : 1);

    private Gait Gait => Gait.Of(_feeling, character?.storyNameId ?? "");

    /// <summary>Everybody comes and goes on the side where they stand.</summary>
    public bool GoesToTheLeft => Place.X == 0 ? IsOnTheLeft : Place.X < 0;

    /// <summary>Where nothing of them is seen any more, and no further: who came from afar would have to run.</summary>
    private StagePlace PlaceOutside
    {
        get
        {
            var scale = Place.Scale * Gait.Scale;
            var x = (Stage.Units.Width / 2) + (Figure.Reach * MainMovingPart.Width / FigureView.CanvasWidth * scale);
            return Place with { X = GoesToTheLeft ? -x : x, Scale = scale, Rise = Place.Rise - Lower };
        }
    }

    public void SetCharacter(CommonCharacterAsset? asset, PlayerOutfitAsset? outfit = null, PlayerHaircutAsset? haircut = null) =>
        Figure.Show(asset, outfit, haircut);

    /// <param name="light">How the place lights them, as the stage sees it.</param>
    public void SetViewInverted(bool isInverted, PlaceLight? light)
    {
        IsOnTheLeft = character?.characterType == CharacterType.Player != isInverted;
        Figure.Light = light == null ? null : ToCanvas(light);
        Speech.Classes.Set("player", character?.characterType == CharacterType.Player);
        Speech.Classes.Set("narrator", character?.characterType == CharacterType.Narrator);
    }

    /// <summary>Has the pictures made for the place where they are about to be seen. Who comes in takes on their look.</summary>
    /// <param name="place">Where that is.</param>
    /// <param name="line">What they say there; null for who listens.</param>
    public void GetReady(StagePlace place, DialogueLineCmdData? line)
    {
        if (!place.IsInPicture)
            return;
        if (!IsVisible)
        {
            (Figure.Sharpness, Figure.IsMirrored) = (place.Sharpness, place.LooksRight);
            Figure.BeginAnew();
        }
        if (line != null)
            Figure.Prepare(place, line.facialExpression, null, line.dialogueLine);
        else
            Array.ForEach([Figure.Expression, Face ?? "neutral"], face => Figure.Prepare(place, face, "neutral", ""));
        if (line == null || IsVisible)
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
        face = _reaction ?? Figure.Expression,
        isFaceGiven = Face != null,
        hasJustSpoken = !_isListening,
        isInverted = IsOnTheLeft != (character.characterType == CharacterType.Player),
        othersSince = othersSince,
        linesSinceClose = LinesSinceClose,
    };

    /// <summary>Is looked at, since they are about to speak. Who is not there yet comes with their words.</summary>
    /// <param name="place">Where they stand then.</param>
    /// <param name="isCut">Whether one looks at them at once.</param>
    public void ComeForward(StagePlace place, bool isCut)
    {
        // Who has just come looks at whoever is there.
        _gesture = !IsOnStage ? "" : _isListening ? "hears" : "speaks";
        (Place, _isCut, _isListening) = (place, isCut, false);
        if (IsOnStage && (isCut || !_isOnTheWay))
            Frame(place);
        else if (!IsOnStage && IsThereAlready)
            FadeIn();
    }

    /// <summary>Says a line, after coming in if need be.</summary>
    public void SetLineAndExpression(DialogueLineCmdData line, string name, Action onBegun, Action onWritten)
    {
        Speech.SetName(name);
        Speech.SetMessage(line.dialogueLine);
        Figure.Words = line.dialogueLine;
        _feeling = line.facialExpression;
        if (!IsOnStage)
            FadeIn();
        _onArrival = () => Begin(line, _gesture, onBegun, onWritten);
        if (!_isOnTheWay)
            Arrive();
    }

    /// <summary>Comes in from the side.</summary>
    public Sequence FadeIn()
    {
        ZIndex = IsBehindOthers ? 0 : Nearness;
        if (Place.IsInPicture)
            Mood.SetExpression(Figure.Expression, isTweened: true);
        return WalkIn();
    }

    public Tween FadeOutPortrait()
    {
        IsThereAlready = true;
        return FadeThere(0, 0, ShortestDawn);
    }

    /// <summary>Says nothing any more.</summary>
    /// <returns>How many seconds it takes until the words are gone.</returns>
    public double FallSilent()
    {
        _onArrival = null;
        Figure.Say("");
        Mood.SetExpression("neutral", isTweened: true);
        var wasSaid = Speech.Opacity > 0;
        var fold = Speech.Fold();
        return wasSaid ? fold.Duration : 0;
    }

    /// <summary>Walks out of the picture.</summary>
    /// <param name="delay">When.</param>
    /// <param name="isAwaited">Whether the story waits until they are gone.</param>
    /// <returns>How many seconds it takes.</returns>
    public double Leave(double delay = 0, bool isAwaited = false)
    {
        TakeLeave();
        return IsVisible ? WalkOut(delay, isAwaited).Duration : 0;
    }

    /// <summary>Is not there any more.</summary>
    /// <param name="isCut">Whether the light of what they feel goes at once, too.</param>
    public void Go(bool isCut)
    {
        TakeLeave();
        Vanish();
        Mood.SetExpression("neutral", isTweened: !isCut);
    }

    /// <summary>Stays where they are while their place gets dark, and goes with it.</summary>
    /// <param name="seconds">How long it takes.</param>
    /// <param name="delay">When that begins.</param>
    public void GetDark(double seconds, double delay)
    {
        TakeLeave();
        Mood.SetExpression("neutral", isTweened: true);
        Stop();
        var dusk = tweens.Sequence().AppendInterval(delay).Append(tweens.To(() => Figure.Brightness, value => Figure.Brightness = value, Night, seconds));
        dusk.AppendCallback(() => IsVisible = false).On(MainMovingPart);
        _isGoing = true;
    }

    /// <summary>What one sees of them now, where they are. It can go softly while they are somewhere else already.</summary>
    public Control Keep()
    {
        var kept = new Panel
        {
            Width = MainMovingPart.Width, Height = MainMovingPart.Height, Margin = MainMovingPart.Margin, VerticalAlignment = MainMovingPart.VerticalAlignment,
            RenderTransformOrigin = MainMovingPart.RenderTransformOrigin, Opacity = MainMovingPart.Opacity, ZIndex = ZIndex, IsHitTestVisible = false,
            Children = { Figure.Keep() },
        };
        var (from, to) = (Pose.Of(MainMovingPart), Pose.Of(kept));
        (to.X, to.Y, to.ScaleX, to.ScaleY) = (from.X, from.Y, from.ScaleX, from.ScaleY);
        return kept;
    }

    /// <summary>Listens, in the picture or out of it.</summary>
    /// <param name="place">Where.</param>
    /// <param name="delay">When they come, if they do.</param>
    /// <param name="isTold">Whether the narrator speaks.</param>
    /// <param name="isCut">Whether one looks at them at once.</param>
    public void Listen(StagePlace place, double delay, bool isTold, bool isCut)
    {
        var hasSpoken = HasJustSpoken;
        _isCut = isCut;
        // Who says nothing never stands in the brightest light.
        place = place with { Brightness = Math.Min(place.Brightness, StagePlace.Quiet) };
        var isElsewhere = !IsOnStage || hasSpoken || place != Place;
        (Place, _isListening) = (place, true);
        // The face of what they have said stays for an answer, and as long as nobody but the narrator speaks; not their hands. A surprise is over.
        var keepsFace = (hasSpoken || isTold) && Figure.Expression != "surprised";
        tweens.Kill(_reacting);
        _reaction = HasNewFace && IsVisible && place.IsInPicture && Face != Figure.Expression ? Face : null;
        HasNewFace = false;
        Figure.Words = "";
        Figure.SetExpression(_reaction != null || (Face == null && keepsFace) ? Figure.Expression : Face ?? "neutral", isTweened: IsOnStage && !isCut, "neutral");
        Mood.SetExpression("neutral", isTweened: !isCut);
        if (!isElsewhere)
            return;
        if (IsOnStage)
            Frame(place);
        else if (place.IsInPicture)
            WalkInToListen(delay);
        IsOnStage = true;
    }

    /// <summary>Makes the face that the words are reason for, which are about to be read.</summary>
    /// <param name="seconds">When the words come to it.</param>
    public void React(double seconds)
    {
        if (_reaction != null)
            tweens.Call(seconds, React).On(_reacting);
    }

    /// <summary>Does what the words tell, which are about to be read.</summary>
    internal void Act(ToldMovement movement) => tweens.Call(movement.Time, () => Figure.Gesture(movement.Name, Plainly)).On(_reacting);

    /// <summary>Moves their mouth with what others tell of them.</summary>
    public void Quote(string words) => Figure.Say(words);

    /// <summary>Takes in what somebody has said to them.</summary>
    public void Hear() => Figure.Gesture("hears");

    /// <summary>Is startled by what strikes somebody else.</summary>
    public void Start(double delay) => tweens.Call(delay, () => Figure.Gesture("becomes_surprised")).On(_reacting);

    /// <summary>Gets at once to where the view is going, and on to what follows there.</summary>
    public void FinishMoving()
    {
        tweens.Complete(MainMovingPart);
        tweens.Complete(Speech);
    }

    private void TakeLeave()
    {
        tweens.Kill(_reacting);
        (IsOnStage, _isListening, Thing, Face, _reaction, LinesSinceClose) = (false, false, "", null, null, new PersonVO().linesSinceClose);
    }

    private void React()
    {
        if (_reaction is not { } face)
            return;
        _reaction = null;
        Figure.SetExpression(face, isTweened: true, "neutral");
    }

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
        ZIndex = IsBehindOthers ? 0 : Nearness;
        WalkIn(delay);
    }

    private void Arrive()
    {
        _isOnTheWay = false;
        var speak = _onArrival;
        _onArrival = null;
        speak?.Invoke();
    }

    private PlaceLight ToCanvas(PlaceLight light)
    {
        var scale = MainMovingPart.Width / FigureView.CanvasWidth;
        return light.At((float)((FigureView.CanvasWidth / 2) + ((light.x - SpeakingX) / scale)), (float)((light.y + BackgroundView.PictureHeight / 2 - MainMovingPart.Height) / scale));
    }

    /// <summary>Says the line. Who does not change their expression has a small gesture all the same.</summary>
    private void Begin(DialogueLineCmdData line, string gesture, Action onBegun, Action onWritten)
    {
        if (Place.IsInPicture)
            Act(line.facialExpression, line.instantEmotion, gesture);
        if (line.instantEmotion && _way is { IsActive: true })
            _way.OnComplete(ComeCloser);
        else if (line.instantEmotion)
            ComeCloser();
        Speech.Unfold(onWritten).OnComplete(() =>
        {
            Figure.Say(Speech.Words);
            onBegun();
        });
        PlaceSpeech();
    }

    private void Act(string expression, bool instantEmotion, string gesture)
    {
        if (instantEmotion || (_isCut && expression != Figure.Expression))
            Figure.Feel(expression);
        else if (expression == Figure.Expression && gesture.Length > 0)
            Figure.Gesture(gesture);
        // Who goes on in the same way lets their hands sink, or raises them anew.
        var sinksHands = expression == Figure.Expression && gesture == "speaks" && !Figure.HasQuietHands;
        // Hands are up already where a picture begins.
        var isTweened = !instantEmotion && !_isCut;
        Figure.SetExpression(expression, isTweened || expression == Figure.Expression, sinksHands ? FigureView.Resting : null);
        Pose.Of(Mood).X = Place.X;
        Mood.SetExpression(character?.characterType == CharacterType.Narrator ? "neutral" : expression, isTweened);
    }

    private void PlaceSpeech()
    {
        var bottom = Speech.Margin.Top + Speech.UnfoldedHeight + RoomForAnswers;
        Pose.Of(Speech).Y = Math.Max(Foot - bottom, Math.Min(FootOfAnswers - bottom, 0));
    }

    private Sequence WalkIn(double delay = 0)
    {
        IsOnStage = true;
        var isToBeSeen = character?.bodySprite != null && Place.IsInPicture;
        var comesWithLight = IsThereAlready && !IsVisible;
        if (isToBeSeen && comesWithLight)
            return FadeThere(1, 0, _isCut || Dawn.IsCut || Dawn is { Dissolves: false, Seconds: > 0 } ? 0 : Math.Max(Dawn.Seconds, ShortestDawn));
        if (isToBeSeen && !character!.isSeated)
            Appear(PlaceOutside);
        var (gait, isFromTheLeft) = (Gait, GoesToTheLeft);
        var (way, seconds) = isToBeSeen && character!.isSeated
            ? (FadeThere(1, delay, _settings.shotDuration), delay + (_settings.shotDuration * NearlyThere))
            : (MoveTo(Place, gait.Seconds, Gait.Coming, () => Figure.ComeIn(isFromTheLeft, _feeling), delay, gait), delay + gait.SecondsToSpeak);
        _isOnTheWay = true;
        return way.InsertCallback(Math.Min(seconds, way.Duration), () =>
        {
            Figure.IsMirrored = Place.LooksRight;
            Arrive();
        });
    }

    private Tween WalkOut(double delay, bool isAwaited)
    {
        Mood.SetExpression("neutral", isTweened: true);
        if (character?.isSeated == true)
            return FadeThere(0, delay, _settings.shotDuration);
        if (IsBehindOthers)
            ZIndex = 0;
        var (gait, isToTheLeft) = (Gait, GoesToTheLeft);
        Figure.SetExpression(Figure.Expression, isTweened: true, "neutral");
        Figure.Gesture("looks_away");
        return MoveTo(PlaceOutside, gait.SecondsToLeave(isAwaited), Gait.Going, () => Figure.Leave(isToTheLeft), delay + HeadFirst, gait).OnComplete(() => IsVisible = false);
    }

    /// <summary>Is there or not, without a way: as the place that comes or goes, or because no piano rolls in with who plays it.</summary>
    private Sequence FadeThere(double opacity, double delay, double seconds)
    {
        Stop();
        if (!IsVisible)
            MainMovingPart.Opacity = seconds > 0 ? 0 : opacity;
        if (opacity > 0)
        {
            Figure.IsMirrored = Place.LooksRight;
            Appear(Place);
        }
        var fade = tweens.Sequence();
        fade.On(MainMovingPart);
        fade.OnComplete(() => (IsVisible, MainMovingPart.Opacity) = (opacity > 0, 1));
        return fade.AppendInterval(delay).Append(tweens.FadeTo(MainMovingPart, opacity, seconds).Ease(Ease.InOutSine));
    }

    /// <summary>Is seen at another place, or no longer: one looks in another way at who stands still.</summary>
    private Sequence Frame(StagePlace place)
    {
        // Nobody steps past another where all stay.
        if (_isCut || !IsVisible || Pose.Of(MainMovingPart).X != place.X)
            ZIndex = Nearness;
        // Nobody sees who turns round during a cut.
        if (_isCut)
            Vanish();
        Figure.IsMirrored = place.LooksRight;
        // Who comes into sight or gets out of it while others move does so over the edge, or softly between them.
        if (!_isCut && (IsBetweenOthers || character?.isSeated == true) && IsVisible != place.IsInPicture)
            return FadeThere(place.IsInPicture ? 1 : 0, 0, _settings.shotDuration);
        if (place.IsInPicture)
            Appear(_isCut ? place : PlaceOutside);
        var move = MoveTo(place, _isCut ? 0 : _settings.shotDuration, Ease.InOutSine);
        move.OnComplete(() => IsVisible = place.IsInPicture);
        return move;
    }

    /// <summary>Is there from now on, if they were not to be seen.</summary>
    private void Appear(StagePlace place)
    {
        if (IsVisible)
            return;
        IsVisible = true;
        Figure.Appear();
        var pose = Pose.Of(MainMovingPart);
        (pose.X, pose.Y, pose.Scale, Figure.Brightness, Figure.Sharpness) = (place.X, -place.Rise, place.Scale, place.Brightness, place.Sharpness);
    }

    private void Vanish()
    {
        Stop();
        IsVisible = false;
    }

    private void Stop()
    {
        _isOnTheWay = false;
        tweens.Kill(MainMovingPart);
        _isGoing = false;
    }

    /// <summary>Grows slowly while they say what strikes them.</summary>
    private void ComeCloser() =>
        tweens.ScaleTo(MainMovingPart, Place.Scale * _settings.closerSpeaker, _settings.closerDuration).Ease(Ease.InOutSine);

    /// <summary>Gets to another place in the picture, or out of it.</summary>
    /// <param name="place">Where they are then.</param>
    /// <param name="seconds">How long it takes.</param>
    /// <param name="easing">How they set out and arrive.</param>
    /// <param name="begin">What they do when they set out.</param>
    /// <param name="delay">When that is.</param>
    /// <param name="gait">How they walk; null if one only looks in another way.</param>
    private Sequence MoveTo(StagePlace place, double seconds, Easing easing, Action? begin = null, double delay = 0, Gait? gait = null)
    {
        Stop();
        MainMovingPart.Opacity = 1;
        var move = tweens.Sequence();
        _way = move.On(MainMovingPart);
        // Where nobody is seen there is nothing to wait for.
        var hasFigure = character?.bodySprite != null && (IsVisible || place.IsInPicture);
        var pose = Pose.Of(MainMovingPart);
        var y = -place.Rise;
        var (fromX, fromY, fromScale, fromBrightness) = (pose.X, pose.Y, pose.Scale, Figure.Brightness);
        return move.AppendInterval(hasFigure ? delay : 0).AppendCallback(() => begin?.Invoke()).Append(
            tweens.Between(0, 1, hasFigure ? seconds : 0, time =>
            {
                // Several people move at once, and the place with them; one sees it in who comes in.
                if ((_isListening || gait == null) && time < 1 && !SharedFrames.Include(tweens.Loop))
                    return;
                var share = easing(time);
                pose.X = Between(fromX, place.X, gait?.ShareAt(share) ?? share);
                pose.Y = Between(fromY, y, share) - (gait?.RiseAt(time) ?? 0);
                pose.Scale = Between(fromScale, place.Scale, share);
                Figure.Brightness = Between(fromBrightness, place.Brightness, share);
            }).Ease(Ease.Linear));

        // Exactly the same where both are, so that nothing is drawn anew for who stays.
        static double Between(double from, double to, double share) => from + ((to - from) * share);
    }
}
