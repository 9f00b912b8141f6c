using Avalonia;
using Storylamp.Engine.Controls;
using Storylamp.Engine.Loop;
using Storylamp.Engine.Skeletons;
using Storylamp.Engine.Tweens;
using Storylamp.Game.Books;
using Storylamp.Game.Content;
using Storylamp.Game.Story;

namespace Storylamp.Game.StoryView;

/// <summary>The places of a chapter, and the way from one to the next.</summary>
/// <param name="people">Who stands before them.</param>
/// <param name="lookOf">What the heroine wears now, by the kind of look.</param>
/// <param name="describe">Tells who hears the screen what a view shows that is coming into sight.</param>
/// <param name="goesOn">Whether the story goes on by itself, and maybe to the picture that it stays with.</param>
public sealed class Backgrounds(BackdropView backdrop, Company people, Func<string, string> lookOf, Action<string> describe, Func<bool> goesOn)
{
    /// <summary>How far a head with its hair reaches from the eyes, as a share of its height.</summary>
    private const double HalfHead = 0.8;

    /// <summary>How long a chapter waits for a place that is still being made, and how often it looks for it.</summary>
    private const double Patience = 10;
    private const double Glance = 0.05;

    /// <summary>After how many lines in a full picture the camera begins to drift, and how far towards who speaks, as a share of the way.</summary>
    private const int LinesToDrift = 4;
    private const double Drift = 0.35;

    /// <summary>
    /// For how many lines at least one sees a whole full picture before the camera goes to the face of who speaks there, and how
    /// many lines it shows faces for then.
    /// </summary>
    private const int LinesAtWhole = 2;
    private const int LinesAtFaces = 2;

    /// <summary>How many times as large a face is at most that looks as large as another one.</summary>
    private const double Alike = 1.4;

    /// <summary>How long a cut waits at most for people, once the story goes on: there may be none.</summary>
    private const double LongestHold = 0.5;

    private readonly AnimationSettings _settings = AnimationSettings.Story;
    private readonly object _smallPan = new();
    private readonly object _shake = new();
    private readonly object _approach = new();
    private readonly object _focus = new();
    private readonly object _around = new();
    private readonly List<BackgroundSet> _places = [];
    private BackgroundView? _currentView;

    /// <summary>Where one is. A full picture that shows no place, such as a photograph, leads nowhere else.</summary>
    private BackgroundView? _scene;
    private SkeletonData? _motion;
    private SkeletonData? _handMotion;
    private CharacterType _side = CharacterType.Npc;

    /// <summary>How much of the view is left because the camera has come closer.</summary>
    private double _left = 1;

    private double _seenAt;
    private PlaceChange _coming;

    /// <summary>Whether the camera is near to somebody in a full picture whom something has struck.</summary>
    private bool _isNearStruck;

    /// <summary>How many lines were said in a full picture since its camera moved.</summary>
    private int _linesAtRest;

    /// <summary>Whether people of the full picture that comes with a cut are where one sees somebody now, and as large.</summary>
    private bool _looksAlike;

    /// <summary>How many lines a full picture was seen whole since the camera was last at a face there, and how many faces since then.</summary>
    private int _linesAtWhole;
    private int _linesAtFaces;

    /// <summary>The face that the camera has last gone to there.</summary>
    private PaintedFace? _nearFace;

    /// <summary>What the camera does with the next line, as soon as one sees the picture.</summary>
    private Action? _nextShot;

    /// <summary>How the place comes that is not wholly seen yet.</summary>
    public PlaceChange Coming => _coming with { Seconds = Math.Max(_seenAt - tweens.Loop.Time, 0), IsCut = backdrop.IsHeld };

    public bool HasPeople => _currentView?.layers.Length > 0;

    public double Seat => _currentView?.seat ?? 0;

    /// <summary>Where the faces are seen of those who are painted there.</summary>
    public IEnumerable<Rect> Faces => _currentView is { } view && view.sprite == backdrop.Picture ? view.faces.Select(backdrop.PlaceOf) : [];

    private Tweener tweens => backdrop.Tweens();

    /// <summary>Whether the camera knows whom it looks at there.</summary>
    private bool HasFaces => _currentView?.faces.Length > 0;

    public void AddBackgroundViewsFromSet(BackgroundSet set)
    {
        _places.Add(set);
        _motion ??= set.motion;
        _handMotion ??= set.handMotion;
    }

    public string? GetCurrentBackgroundName() => _currentView?.name;

    public PlaceLight? GetCurrentLight()
    {
        if (_currentView is not { light: { } light, sprite: { } place } view)
            return null;
        var scale = (float)BackdropView.WholeSize / view.size;
        return light.At((light.x - (float)place.Size.Width / 2 - view.x) * scale, ((light.y - BackgroundView.PictureHeight / 2 - view.y) * scale) - view.seat);
    }

    /// <summary>
    /// How what is seen now will go. What belongs together dissolves: the views of one place, and a full picture with what
    /// happens before and after it. People would look like ghosts meanwhile: to them and from them it is a cut.
    /// </summary>
    public PlaceChange GetChangeTo(string backgroundName)
    {
        var isNear = _currentView is { } from && Find(backgroundName) is { } to
            && (to.layers.Length > 0 || AreOfOnePlace(from, to) || (from.layers.Length > 0 && AreOfOnePlace(_scene!, to)));
        var dissolves = isNear && backdrop.SeenDarkness == 0;
        return new PlaceChange(isNear ? _settings.bgGlanceDuration : _settings.bgFadeDuration, dissolves, dissolves && (HasPeople || people.IsSeen || Find(backgroundName)!.layers.Length > 0));
    }

    /// <summary>Gets a view ready while the last words go, and has the camera set out for it if there will be a cut.</summary>
    public void SetOutFor(string backgroundName)
    {
        if (Find(backgroundName) is not { } next)
            return;
        backdrop.Prepare(next, DressAtFirst(next), ClosestSize(next));
        backdrop.Swing.Aim = GetChangeTo(backgroundName).IsCut && FindBetween(next) == null
            ? new Vector(0, LargestFace(next, CameraOn(next).Size) < LargestFace(_currentView!, backdrop.Size) ? -1 : 1)
            : default;
    }

    /// <summary>Shows the place that a cut leads to, and takes away who stood before the last one.</summary>
    public void Reveal()
    {
        backdrop.Reveal();
        people.LetGo();
        TakeShot();
        _looksAlike = false;
    }

    /// <summary>
    /// Goes dark and comes out elsewhere, or dissolves into the next view. The story goes on as soon as that begins to be seen,
    /// so that its people come with it. A fade that is under way ends where it is, without its completion.
    /// </summary>
    public void FadeTo(string backgroundName, Action? onComplete = null)
    {
        if (Find(backgroundName) is not { } view)
        {
            Ovrix.LogError($"{backgroundName} image not found. Nothing to FadeTo");
            onComplete?.Invoke();
            return;
        }
        Stop();
        SetOutFor(backgroundName);
        _coming = GetChangeTo(backgroundName);
        var (duration, dissolves, isCut) = _coming;
        var between = isCut ? FindBetween(view) : null;
        var layers = DressAtFirst(view);
        var fade = tweens.Sequence();
        if (dissolves)
        {
            if (isCut)
                backdrop.Hold(between);
            else
                backdrop.Dissolve(AreOfOnePlace(_currentView!, view) ? duration : 2 * duration);
            Show(view, layers, staysInPlace: between != null);
            backdrop.Darkness = 0;
            fade.AppendCallback(() => GoOnWhenReady(onComplete, Patience)).AppendInterval(duration);
        }
        else
        {
            var isFirst = backdrop.Picture == null;
            if (!isFirst && backdrop.Darkness < 1)
                fade.Append(DarknessTo(1, duration));
            fade.AppendCallback(Reveal).AppendCallback(() => Show(view, layers)).AppendCallback(() => GoOnWhenReady(() =>
            {
                tweens.Call(isFirst ? _settings.bgFirstDelay : 0, () => BrightenWhenStaying(duration)).On(backdrop);
                onComplete?.Invoke();
            }, Patience));
        }
        fade.On(backdrop);
        Enter(view);
    }

    /// <summary>Moves to another view of the same picture; one of another picture comes as in a fade.</summary>
    public void PanTo(string backgroundName, Action? onComplete = null)
    {
        if (Find(backgroundName) is not { } view)
        {
            Ovrix.LogError($"{backgroundName} image not found. Nothing to PanTo");
            onComplete?.Invoke();
            return;
        }
        if (view.sprite != backdrop.Picture)
        {
            FadeTo(backgroundName, onComplete);
            return;
        }
        Stop();
        tweens.Kill(_approach);
        BeginToFilm();
        Enter(view);
        describe(view.name);
        backdrop.Prepare(view, backdrop.Layers, view.size);
        backdrop.Light = view.light;
        backdrop.Front = view.front;
        backdrop.ClosestSize = Math.Min(backdrop.Size, view.size);
        // The story goes on while a new place is still getting brighter.
        DarknessTo(0, _settings.bgFadeDuration).On(backdrop);
        XTo(view.x, _settings.bgPanDuration).Ease(Ease.InOutSine).On(backdrop);
        tweens.To(() => backdrop.Y, y => backdrop.Y = y, view.y, _settings.bgPanDuration).Ease(Ease.InOutSine).On(backdrop);
        tweens.To(() => backdrop.Size, size => backdrop.Size = size, view.size, _settings.bgPanDuration).Ease(Ease.InOutSine)
            .OnComplete(() =>
            {
                backdrop.ClosestSize = null;
                onComplete?.Invoke();
            }).On(backdrop);
    }

    /// <summary>Leans a little to the side of a new speaker, and steps back from what struck the last one.</summary>
    public void SmallPanWith(CharacterType speaker)
    {
        if (HasFaces)
            return;
        if (_left < 1 && _currentView is { } closeView)
        {
            var duration = _left < _settings.closerView ? _settings.shotDuration : _settings.stepBackDuration;
            _left = 1;
            SizeTo(SizeAtRest(closeView), closeView, duration, Ease.InOutSine, SharedFrames.Include);
        }
        if (speaker == _side)
            return;
        _side = speaker;
        if (_currentView is not { } view || speaker is not (CharacterType.Npc or CharacterType.Player))
            return;
        LeanTo(BesideSpeaker(view), _settings.shotDuration);
    }

    /// <summary>Comes slowly closer to who speaks, until the next line.</summary>
    public void MoveCloser()
    {
        if (!HasFaces)
            MoveCloser(_settings.closerView, _settings.closerDuration);
    }

    /// <summary>Shows the heroine as she looks now, if she is painted there.</summary>
    public void DressHeroine()
    {
        if (_currentView is { } view && view.sprite == backdrop.Picture)
            ShowChanges(view);
    }

    /// <summary>The words are seen that somebody says in a full picture.</summary>
    public void Speak() => backdrop.Speak();

    /// <summary>They are gone again.</summary>
    public void FallSilent() => backdrop.FallSilent();

    /// <summary>
    /// Films people in a full picture while a line is said there. The camera rests, since all who talk are in sight, and drifts a
    /// little towards those who are told of for long. In a talk it goes to the faces of who speaks, and back; and it comes near to
    /// whom something strikes, until the next line. All of this begins while the last words go, or when a new picture is <see cref="Reveal">revealed</see>.
    /// </summary>
    public void Film(DialogueLineCmdData line, string? person, string? quote)
    {
        if (_currentView is not { } view || view.sprite != backdrop.Picture)
            return;
        backdrop.Say(quote == null ? line : line with
        {
            characterName = person!, dialogueLine = quote, facialExpression = line.faces?.GetValueOrDefault(person!) ?? backdrop.Faces.GetFeelingOf(person!),
        }, view.layers);
        ShowChanges(view);
        if (!HasFaces)
            return;
        // The pictures of faces are made while one still sees all of them.
        if (_linesAtWhole >= LinesAtWhole - 1 && CloseUp.Find(view, view.faces[0]) is { } next)
            backdrop.Prepare(view, backdrop.Layers, next.Size);
        var face = Array.Find(view.faces, one => one.person == person);
        var isSaid = face != null && (quote != null || DialogueLineCmdData.PersonOf(line.characterName) == person);
        if (backdrop.Swing.Aim != default)
            backdrop.Swing.Aim = backdrop.Swing.Aim.WithX(SideOf(face, view));
        _nextShot = () => Film(view, face, isSaid, line.instantEmotion);
        // A picture that nobody sees yet is made for where the camera begins.
        if (_looksAlike || !backdrop.IsHeld)
            TakeShot();
    }

    /// <summary>Films the next line as it was meant to be.</summary>
    private void TakeShot()
    {
        var shot = _nextShot;
        _nextShot = null;
        shot?.Invoke();
    }

    /// <param name="view">The full picture.</param>
    /// <param name="face">Who speaks there or is told of; null for nobody, or for several.</param>
    /// <param name="isSaid">Whether they speak.</param>
    /// <param name="isStruck">Whether something strikes them.</param>
    private void Film(BackgroundView view, PaintedFace? face, bool isSaid, bool isStruck)
    {
        GoRoundTo(face, view);
        if (isSaid && !isStruck && _linesAtWhole >= LinesAtWhole && _linesAtFaces < LinesAtFaces && CloseUp.Find(view, face!) is { } near)
        {
            _linesAtFaces++;
            // Who goes on speaking is still looked at.
            if (face != _nearFace)
                Go(near, near.Size, _settings.travelDuration, Ease.Travel);
            _nearFace = face;
            return;
        }
        if (_looksAlike && isSaid && CloseUp.Find(view, face!) is { } detail)
        {
            (backdrop.X, backdrop.Y, backdrop.Size) = detail;
            Go(CameraOn(view), detail.Size, _settings.revealDuration, Ease.InOutSine);
        }
        else if (_linesAtFaces > 0)
        {
            (_linesAtWhole, _linesAtFaces, _linesAtRest, _nearFace) = (1, 0, 0, null);
            // In a talk one looks at faces, and at hands when something is told.
            Go(CameraOn(view, isTalk: isSaid), ClosestSize(view), _settings.travelDuration, Ease.Travel);
        }
        _linesAtWhole++;
        if (isStruck)
            Look(1, _settings.lookDuration, SharedFrames.Include);
        else if (_isNearStruck)
            Look(0, _settings.stepBackDuration, SharedFrames.Include);
        else if (++_linesAtRest > LinesToDrift && face != null)
            Look(Drift, _settings.driftDuration, SharedFrames.IncludeSlow);
        _isNearStruck = isStruck;

        void Go((double X, double Y, double Size) to, double paintedFor, double duration, Easing easing)
        {
            var slow = tweens.Loop.Time + (duration / 3);
            LeanTo(to.X, duration, IsDrawn, easing);
            CameraTo(to.Y, to.Size, view, duration, easing, IsDrawn, paintedFor);

            bool IsDrawn(FrameLoop loop) => loop.Time < slow || SharedFrames.Include(loop);
        }

        void Look(double share, double duration, Func<FrameLoop, bool> isDrawn)
        {
            _linesAtRest = 0;
            var (x, y, size) = CameraOn(view, face, share);
            LeanTo(x, duration, isDrawn);
            CameraTo(y, size, view, duration, Ease.InOutSine, isDrawn, share < 1 ? ClosestSize(view) : null);
        }
    }

    /// <summary>Goes round people to see who speaks or is told of: what lies behind them goes past, and comes to rest.</summary>
    private void GoRoundTo(PaintedFace? face, BackgroundView view)
    {
        var end = -SideOf(face, view) * _settings.roundDistance;
        Glide(_around, () => backdrop.GoneRound, around => backdrop.GoneRound = around, end, _settings.roundDuration, _ => true).Ease(Ease.OutCubic);
    }

    /// <summary>On which side of the others somebody is: 1 for the right one.</summary>
    private static int SideOf(PaintedFace? face, BackgroundView view) =>
        // What a picture is about stays in sight.
        face == null || view.keeps.width > 0 ? 0 : Math.Sign(face.x - view.faces.Average(one => one.x));

    /// <summary>Is seen behind somebody who is looked at from near, until the next line.</summary>
    /// <param name="isSoft">Whether the place is out of focus then.</param>
    public void ComeNear(bool isSoft) => MoveCloser(_settings.nearView, _settings.shotDuration, isSoft);

    /// <summary>Goes out of focus behind people whom one looks at, or comes back into it.</summary>
    public void Focus(bool isOnPeople) =>
        Glide(_focus, () => backdrop.Softness, softness => backdrop.Softness = softness, isOnPeople ? 1 : 0, _settings.shotDuration);

    /// <summary>Is at once where the camera is going behind people.</summary>
    public void Cut()
    {
        if (HasFaces)
            return;
        tweens.Complete(_smallPan);
        tweens.Complete(_approach);
        tweens.Complete(_focus);
    }

    /// <summary>Is thrown aside for a moment.</summary>
    public void Shake()
    {
        tweens.Kill(_shake);
        tweens.Between(1, 0, _settings.shakeDuration, left => backdrop.Jolt = Math.Sin(left * 5 * Math.PI) * left * _settings.shakeDistance)
            .Ease(Ease.Linear).On(_shake);
    }

    /// <param name="left">How much of the view.</param>
    /// <param name="duration">In seconds.</param>
    /// <param name="isSoft">Whether its pictures stay as they are from afar: nobody looks at them.</param>
    private void MoveCloser(double left, double duration, bool isSoft = false)
    {
        if (_currentView is not { } view || view.sprite != backdrop.Picture)
            return;
        _left *= left;
        LeanTo(BesideSpeaker(view), duration);
        SizeTo(SizeAtRest(view) * _left, view, duration, Ease.InOutSine, SharedFrames.Include, isSoft ? SizeAtRest(view) : null);
    }

    private void LeanTo(double x, double duration, Func<FrameLoop, bool>? isDrawn = null, Easing? easing = null) =>
        Glide(_smallPan, () => backdrop.X, value => backdrop.X = value, x, duration, isDrawn).Ease(easing ?? Ease.InOutSine);

    /// <summary>Changes what one sees of the place in frames that others are drawn in, too, and ends exactly where it should.</summary>
    private ValueTween Glide(object glide, Func<double> get, Action<double> set, double end, double duration, Func<FrameLoop, bool>? isDrawn = null)
    {
        tweens.Kill(glide);
        var tween = tweens.To(get, Step, end, duration);
        tween.On(glide);
        return tween;

        void Step(double value)
        {
            if (value == end || (isDrawn ?? SharedFrames.Include)(tweens.Loop))
                set(value);
        }
    }

    /// <summary>Forgets how the last view was looked at.</summary>
    private void BeginToFilm() => (_left, _isNearStruck, _linesAtRest, _linesAtWhole, _linesAtFaces, _nearFace, _nextShot) = (1, false, 0, 0, 0, null, null);

    /// <summary>How people get into the next drawing of their talk, while all of them are looked at; null where one cuts.</summary>
    private InBetween? FindBetween(BackgroundView next) =>
        _currentView is { } last && !backdrop.IsHeld && _linesAtFaces == 0 && !_isNearStruck && (AreOfOnePlace(last, next) || last.shows.Intersect(next.shows).Any())
            ? InBetween.Find(last, next)
            : null;

    private void Enter(BackgroundView view)
    {
        _currentView = view;
        if (_scene == null || view.layers.Length == 0 || (view.shows.Length > 0 && !AreOfOnePlace(_scene, view)))
            _scene = view;
    }

    private bool AreOfOnePlace(BackgroundView one, BackgroundView other) =>
        _places.Exists(place => place.views.Contains(one) && place.views.Contains(other)) || one.shows.Contains(other.place) || other.shows.Contains(one.place);

    private static double Distance(double ofSize) => ofSize * BackgroundView.PictureHeight / (2 * BackdropView.WholeSize);

    private double BesideSpeaker(BackgroundView view) => view.x + _side switch
    {
        CharacterType.Npc => Distance(_settings.bgSmallPanDistance),
        CharacterType.Player => -Distance(_settings.bgSmallPanDistance),
        _ => 0,
    };

    private ValueTween XTo(double x, double duration) => tweens.To(() => backdrop.X, value => backdrop.X = value, x, duration);

    private BackgroundView? Find(string name) =>
        _places.SelectMany(place => place.views).FirstOrDefault(view => view.sprite != null && string.Equals(view.name, name, StringComparison.InvariantCultureIgnoreCase));

    /// <summary>Nothing is said, asked or timed before the place can be seen.</summary>
    private void GoOnWhenReady(Action? onComplete, double patience)
    {
        _seenAt = tweens.Loop.Time + _coming.Seconds;
        if (backdrop.IsReady || patience <= 0)
        {
            if (backdrop.IsHeld)
                tweens.Call(LongestHold, Reveal).On(backdrop);
            onComplete?.Invoke();
        }
        else
            tweens.Call(Glance, () => GoOnWhenReady(onComplete, patience - Glance)).On(backdrop);
    }

    /// <summary>Nobody sees a place that the story only passes through.</summary>
    private void BrightenWhenStaying(double duration)
    {
        if (goesOn())
            tweens.Call(Glance, () => BrightenWhenStaying(duration)).On(backdrop);
        else
            DarknessTo(0, duration).On(backdrop);
    }

    private void Stop()
    {
        tweens.Kill(backdrop);
        tweens.Kill(_smallPan);
    }

    /// <summary>The layers with which a view comes: nobody speaks yet.</summary>
    private IReadOnlyList<BackgroundLayer> DressAtFirst(BackgroundView view) => Dress(view, layer => layer.kind == BackgroundLayer.Lids);

    /// <summary>The view's layers with the heroine as she looks now; where that is not drawn, as she looks first.</summary>
    /// <param name="mayAct">Which of the layers for faces that change may be seen soon.</param>
    private IReadOnlyList<BackgroundLayer> Dress(BackgroundView view, Predicate<BackgroundLayer> mayAct)
    {
        var seen = view.layers.Where(IsOfHeroine).GroupBy(layer => layer.kind).ToDictionary(
            kind => kind.Key,
            kind => (kind.FirstOrDefault(layer => layer.look == lookOf(kind.Key)) ?? kind.First()).look);
        var face = seen.GetValueOrDefault(PlayerOverallDataVO.NameOfPhenotype);
        return [.. view.layers.Where(layer => layer.person != "" ? (layer.look == "" || layer.look == face) && mayAct(layer)
            : !IsOfHeroine(layer) || layer.look == seen[layer.kind])];

        static bool IsOfHeroine(BackgroundLayer layer) => layer.person == "" && layer.kind is not ("" or BackgroundLayer.Light);
    }

    /// <summary>Shows what people look like now, and what the heroine has put on since the picture came.</summary>
    private void ShowChanges(BackgroundView view)
    {
        var layers = Dress(view, backdrop.Faces.MayShow);
        if (layers.SequenceEqual(backdrop.Layers))
            return;
        backdrop.Prepare(view, layers, ClosestSize(view));
        backdrop.Layers = layers;
    }

    /// <param name="view">What is to be seen.</param>
    /// <param name="layers">The same of its people.</param>
    /// <param name="staysInPlace">Whether the camera goes on from where it is.</param>
    private void Show(BackgroundView view, IReadOnlyList<BackgroundLayer> layers, bool staysInPlace = false)
    {
        List<Rect> lastFaces = [.. Faces];
        tweens.Kill(_smallPan);
        tweens.Kill(_approach);
        tweens.Kill(_focus);
        (backdrop.ClosestSize, backdrop.Softness) = (null, 0);
        if (view.faces.Length == 0)
        {
            tweens.Kill(_around);
            backdrop.GoneRound = 0;
        }
        BeginToFilm();
        describe(view.name);
        backdrop.Light = view.light;
        backdrop.Begin(view, _motion, _handMotion);
        backdrop.Layers = layers;
        backdrop.Front = view.front;
        var (x, y, size) = CameraOn(view);
        (backdrop.Picture, backdrop.Darkness) = (view.sprite, 1);
        // People would slip aside after each cut.
        if (!staysInPlace)
            (backdrop.X, backdrop.Y, backdrop.Size) = (layers.Count > 0 ? x : x - Distance(_settings.bgArrivalDistance), view.y, view.size);
        // A blow falls while one sees all of them.
        _looksAlike = _coming.IsCut && !staysInPlace && view.blow == 0 && LooksAlike(lastFaces, [.. view.faces.Select(backdrop.PlaceOf)]);
        XTo(x, staysInPlace ? _settings.bgPanDuration : _settings.bgArrivalDuration).Ease(staysInPlace ? Ease.InOutSine : Ease.OutSine).On(_smallPan);
        if (view.blow != 0)
            tweens.Call(LayerMotion.SecondsToBlow, Shake).On(_shake);
        // To people soon, and slowly closer to anything else for as long as it is looked at.
        if (view.faces.Length > 0)
            CameraTo(y, size, view, _settings.settleDuration, Ease.OutCubic, SharedFrames.Include, ClosestSize(view));
        else
            CameraTo(y, size, view, _settings.approachDuration, Ease.OutSine, layers.Count > 0 ? SharedFrames.IncludeSlow : SharedFrames.IncludeSlowest);
    }

    /// <summary>Whether most faces are where others were, and nearly as large. After a cut they would seem to jump, or to become others.</summary>
    private static bool LooksAlike(List<Rect> last, List<Rect> next)
    {
        return next.Count > 0 && 2 * next.Count(face => last.Exists(other => IsNear(face, other))) >= next.Count;

        static bool IsNear(Rect one, Rect other) => ((Vector)(one.Center - other.Center)).Length < one.Height
            && Math.Max(one.Height, other.Height) < Alike * Math.Min(one.Height, other.Height);
    }

    /// <summary>How large a face is on the stage. What shows none is a detail, and nearer than any.</summary>
    private static double LargestFace(BackgroundView view, double size) =>
        view.faces.Select(face => face.height * BackdropView.Magnified(size)).DefaultIfEmpty(double.PositiveInfinity).Max();

    private double SizeAtRest(BackgroundView view) => view.size * (view.layers.Length > 0 ? _settings.approachView : _settings.placeView);

    /// <summary>From how near the camera will look at a place by itself.</summary>
    private double ClosestSize(BackgroundView view) => view.faces.Select(face => CameraOn(view, face, Drift).Size).Append(CameraOn(view).Size).Min();

    /// <summary>Where the camera is on a share of its way from a whole full picture to somebody's face.</summary>
    private (double X, double Y, double Size) CameraOn(BackgroundView view, PaintedFace? face, double share)
    {
        var (whole, near) = (CameraOn(view), CameraOn(view, face));
        return (double.Lerp(whole.X, near.X, share), double.Lerp(whole.Y, near.Y, share), double.Lerp(whole.Size, near.Size, share));
    }

    /// <summary>Where the camera is to show a place as it is looked at for long, or the face of whom something strikes in a full picture.</summary>
    /// <param name="isTalk">Whether everybody's face is looked at from as near as fits, without what hands do.</param>
    private (double X, double Y, double Size) CameraOn(BackgroundView view, PaintedFace? face = null, bool isTalk = false)
    {
        var keeps = view.keeps;
        if (view.faces.Length == 0)
            return keeps.width > 0 ? (view.x, view.y, view.size) : (view.x, YAt(SizeAtRest(view), view), SizeAtRest(view));
        // Whoever is there stays in the picture with the whole head.
        var (left, right) = (view.faces.Min(one => one.x - (one.height * HalfHead)), view.faces.Max(one => one.x + (one.height * HalfHead)));
        var (top, bottom) = (view.faces.Min(one => one.y - (one.height * HalfHead)), view.faces.Max(one => one.y + (one.height * HalfHead)));
        // So does what hands do, above the words, unless something strikes somebody.
        var down = face == null && !isTalk ? view.handsDown : 0;
        if (keeps.width > 0)
        {
            (left, right) = (Math.Min(left, keeps.x), Math.Max(right, keeps.x + keeps.width));
            (top, down) = (Math.Min(top, keeps.y), Math.Max(down, keeps.y + keeps.height));
        }
        var wanted = isTalk ? _settings.magnifiedInTalk : face == null ? _settings.magnifiedAtRest : _settings.struckHeadHeight / face.height;
        double[] limits =
        [
            wanted, Stage.Units.Width / (right - left), _settings.roomForHeads / (bottom - top),
            down > top ? (_settings.roomForHands - _settings.roomAboveHeads) / (down - top) : wanted,
        ];
        var magnified = Math.Clamp(limits.Min(), 1, _settings.mostMagnified);
        var x = face == null ? BackgroundView.PictureWidth / 2 : double.Lerp(face.x, BackgroundView.PictureWidth / 2, _settings.faceAside);
        var y = face?.y ?? (top + bottom) / 2;
        var (width, height) = (Stage.Units.Width / magnified, Stage.Units.Height / magnified);
        x = Within(x - (width / 2), right - width, left, BackgroundView.PictureWidth - width);
        y = Within(y - (_settings.faceHeight / magnified), Math.Max(bottom - (_settings.roomForHeads / magnified), down - (_settings.roomForHands / magnified)), top, BackgroundView.PictureHeight - height);
        return BackdropView.CameraFor(x, y, magnified);

        static double Within(double edge, double least, double most, double room) => Math.Clamp(Math.Max(Math.Min(edge, most), least), 0, room);
    }

    /// <summary>Comes closer or steps back. What lies at the height of people's faces stays there.</summary>
    private void SizeTo(double size, BackgroundView view, double duration, Easing easing, Func<FrameLoop, bool> isDrawn, double? paintedFor = null) =>
        CameraTo(YAt(size, view), size, view, duration, easing, isDrawn, paintedFor);

    private double YAt(double size, BackgroundView view) => view.y + (_settings.approachHeight * (1 - (size / view.size)));

    private void CameraTo(double y, double size, BackgroundView view, double duration, Easing easing, Func<FrameLoop, bool> isDrawn, double? paintedFor = null)
    {
        tweens.Kill(_approach);
        var (fromY, fromSize) = (backdrop.Y, backdrop.Size);
        // A move that was under way has its pictures already.
        backdrop.ClosestSize = paintedFor ?? Math.Min(size, backdrop.ClosestSize ?? fromSize);
        backdrop.Prepare(view, backdrop.Layers, backdrop.ClosestSize.Value);
        tweens.Between(0, 1, duration, share =>
        {
            if (share == 1 || isDrawn(tweens.Loop))
                (backdrop.Y, backdrop.Size) = (double.Lerp(fromY, y, share), double.Lerp(fromSize, size, share));
        }).Ease(easing).OnComplete(() => backdrop.ClosestSize = paintedFor).On(_approach);
    }

    private ValueTween DarknessTo(double darkness, double duration) =>
        tweens.To(() => backdrop.Darkness, value => backdrop.Darkness = value, darkness, duration);
}
