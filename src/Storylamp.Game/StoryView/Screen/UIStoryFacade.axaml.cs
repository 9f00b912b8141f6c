using Avalonia;
using Avalonia.Controls;
using Avalonia.Interactivity;
using Storylamp.Engine.Controls;
using Storylamp.Game.Books;
using Storylamp.Game.Content;
using Storylamp.Game.Economy;
using Storylamp.Game.Localization;
using Storylamp.Game.Story;
using Storylamp.Game.Ui;

namespace Storylamp.Game.StoryView;

/// <summary>The screen on which a chapter is played: who speaks, and what can be answered.</summary>
[WindowTemplate("UIStory")]
public sealed partial class UIStoryFacade : UIWindow
{
    /// <summary>Sent with the speaker's side when one looks elsewhere with a line.</summary>
    public const string SmallPanBgCommand = Story.SmallPanBgCommand.Name;

    public const string DisplayingChoices = "DisplayingChoices";

    private const double TopWithoutSpeech = 800;
    private const double FadeDuration = 0.3;

    /// <summary>How often a line looks for the pictures of its people, and how long it waits for them at most.</summary>
    private const double Glance = 0.01;
    private const double Patience = 0.5;

    private readonly object _turn = new();
    private readonly StageMemory _memory = new();
    private List<PersonVO>? _awaited;
    private IStoryBackgrounds? _places;
    private CommonSceneCharacterBehaviour? _characterOnStage;
    private bool _isCurrentlyInCharacterTransition;
    private bool _isSpeakerOnTheWay;
    private bool _isUnseen;
    private bool _mayWait;
    private IReadOnlyList<InkChoiceVO>? _pendingChoices;

    public UIStoryFacade()
    {
        InitializeComponent();
        Moods.Children.AddRange(People.Views.Select(view => view.Mood));
        Speeches.Children.AddRange(People.Views.Select(view => view.Speech));
        this.EachFrame(_ => DarkenPeople());
        AddHandler(PointerPressedEvent, (_, _) => ChoicePanel.WaitForPause(), RoutingStrategies.Tunnel);
    }

    /// <summary>Everybody who may speak, the heroine left out.</summary>
    public List<CommonCharacterAsset> characters => People.Cast;

    /// <summary>Who is in the picture, from left to right. Those who are named here come in with the next line.</summary>
    public List<PersonVO> people { get => _awaited ?? People.Present; set => _awaited = value; }

    /// <summary>Where the words begin that are read, or were read last.</summary>
    public double TopOfWords => (_characterOnStage ?? People.Narrator).TopOfSpeech;

    private double GapAboveAnswers => GameView.GetFacade(this)!.GetChoiceTimer().IsTimerPrepared ? ChoiceTimer.Height : StoryChoicePanel.Gap;

    private DiscountType? Discount => GameView.GetFacade(this)!.GetDiscountsProxy().GetDiscountType(ContentType.StoryChoice);

    private DisplayNamesMappingProxy? Names => GameView.GetFacade(this)?.FindDisplayNamesMappingProxy();

    public override IMediator GetMediator(IFacade facade) => new UIStoryMediator(this, facade);

    /// <summary>An answer is.</summary>
    public override bool isForGood => ChoicePanel.IsAsking;

    /// <summary>Reads on, unless an answer is wanted.</summary>
    public override bool Confirm()
    {
        if (ChoicePanel.IsAsking)
            return false;
        EmptyTapZone.ReadOn(this);
        return true;
    }

    public override Button? FindChoice(int index) => ChoicePanel.ShownButtons.ElementAtOrDefault(index)?.Choice;

    public override void Reveal() => EmptyTapZone.BringMenus(this);

    /// <summary>The heroine as she looks now.</summary>
    public void SetPlayer(FullPlayerAsset? phenotype, PlayerOutfitAsset? outfit, PlayerHaircutAsset? haircut) =>
        People.Player.SetCharacter(phenotype, outfit, haircut);

    /// <summary>Gives the screen what the places have before their people.</summary>
    public void SetFront(Control front) => Front.Child = front;

    /// <summary>Learns where people are in full pictures.</summary>
    public void AddPictures(BackgroundSet set) => _memory.Learn(set);

    /// <summary>Shows a line; false when nobody is known by the name.</summary>
    public bool SetDialogueLine(DialogueLineCmdData line, string displayName)
    {
        var asset = FindCharacter(line.characterName);
        if (asset == null)
        {
            Ovrix.LogError("Can't find character with name " + line.characterName);
            // A saved chapter begins with a line of before, whose speaker may have another name now.
            asset = characters.Find(character => character.characterType == CharacterType.Narrator);
        }
        if (asset == null)
            return false;
        _isCurrentlyInCharacterTransition = _isSpeakerOnTheWay = true;
        var places = _places = GameView.GetFacade(this)!.GetStoryBackgrounds();
        // In a full picture people listen as they are painted.
        var isAlone = line.isAlone || line.isSeenAlone || places.HasPeople;
        var listeners = places.HasPeople || line.listeners == null ? [] : line.listeners.Select(FindListener).OfType<CommonCharacterAsset>().ToList();
        var before = people;
        var isNewPlace = _memory.Enter(places.GetCurrentBackgroundName());
        // Whom one sees first in a place was there before, as was who has been seen there; only others come in. So does who is
        // told of, without the heroine, where the place was told of first.
        var isComing = asset.characterType == CharacterType.Narrator && listeners.Count > 0 && listeners.TrueForAll(person => person.characterType == CharacterType.Npc);
        _isUnseen = isNewPlace || (_isUnseen && !isComing && !People.Views.Any(view => view.IsSeen));
        People.HasNewPlace = isNewPlace;
        var seenBefore = _memory.PeopleHere;
        // So was everybody when one looks elsewhere, and who does not come but only makes a face.
        var acting = new List<CommonCharacterAsset>();
        People.WasThere = person => _isUnseen || line.isAlone || acting.Contains(person) || seenBefore.Contains(DialogueLineCmdData.PersonOf(person.storyNameId));
        if (!places.HasPeople)
        {
            _memory.Remember(listeners.Append(asset));
            acting.AddRange(_memory.FindActing(line).Except(before.Select(person => DialogueLineCmdData.PersonOf(person.name)))
                .Select(FindAsLastSeen).OfType<CommonCharacterAsset>().Except(listeners));
            listeners.AddRange(acting);
        }
        // A piano stands where it is painted.
        People.IsTurned = _memory.IsHeroineOnTheRight(places.HasPeople ? places.GetCurrentBackgroundName() : null)
            ?? (People.IsTurned && !listeners.Append(asset).Any(person => person.isSeated));
        var isInverted = People.IsInverted(asset, line.isInverted);
        People.Await(
            from person in _awaited ?? [] let awaited = FindCharacter(person.name) where awaited != null && !HasGone(awaited) select (awaited, person),
            places.GetCurrentLight());
        foreach (var listener in listeners.Where(listener => listener != asset))
            People.Join(listener, places.GetCurrentLight());
        _awaited = line.isSeenAlone ? before.FindAll(person => !line.isAlone && !line.IsWithout(person.name)) : null;
        _mayWait = true;
        var quoted = asset.characterType != CharacterType.Narrator || Names is not { } names ? default : (
            from name in names.names.names.Keys let words = names.FindQuoteOf(line.dialogueLine, name)
            where words != null select (Person: DialogueLineCmdData.PersonOf(name), Words: words)).FirstOrDefault();
        var view = People.ViewOf(asset);
        var side = SideOf(asset, isInverted);
        var hasOtherSide = view.IsOnStage && view.IsOnTheLeft != (side == CharacterType.Player);
        var silence = view == _characterOnStage && !hasOtherSide ? 0 : _characterOnStage?.FallSilent() ?? 0;
        if (hasOtherSide)
            silence += People.Dismiss(view, silence);
        else
            GetReady();
        TakeTurn(silence, () =>
        {
            if (hasOtherSide)
                GetReady();
            LookWhenReady(Patience);
        });
        return true;

        bool HasGone(CommonCharacterAsset person) => !listeners.Contains(person)
            && (isAlone || line.IsWithout(person.storyNameId));

        bool IsMeant(CommonCharacterAsset person) => line.Moves(person.storyNameId)
            || Names?.IsNamedIn(line.dialogueLine, person.storyNameId) == true;

        void GetReady()
        {
            if (view != People.Player)
                view.SetCharacter(asset);
            view.SetViewInverted(isInverted, places.GetCurrentLight());
            People.Change(line, view);
            People.IsPainted = places.HasPeople;
            // Their pictures are made while the last words go.
            People.Gather(line, view, HasGone, IsMeant);
            if (places.HasPeople)
                places.Film(line, quoted.Person ?? FindSubject(), quoted.Words);
        }

        // All of it is there at once after a cut.
        void LookWhenReady(double patience)
        {
            if (_mayWait && patience > 0 && !(People.IsReady && (places.IsReady || !places.Coming.IsCut)))
                TakeTurn(Glance, () => LookWhenReady(patience - Glance));
            else
                TakeTurn(Look(), Speak);
        }

        double Look()
        {
            // Whose pictures took long may find the place seen already, and come softly then.
            var coming = places.Coming;
            foreach (var person in People.Views)
                person.Dawn = coming;
            places.Reveal();
            SeatPeople(places.Seat);
            var wasEmpty = !People.IsSeen;
            var wait = People.Show(view);
            if (!People.IsSeenAsBefore)
                Send(SmallPanBgCommand, side);
            // Who was there before one saw them would pop up in a place that is seen as before.
            if (!places.HasPeople && !People.IsSeenAsBefore && (People.IsNear || (People.IsCut && wasEmpty)))
                places.ComeNear(isSoft: People.Shot != Shot.Wide);
            // A word in passing of the narrator's leaves the lens as it is.
            if (!places.HasPeople && (People.Shot == Shot.Wide || People.IsNear || asset.characterType != CharacterType.Narrator))
                places.Focus(isOnPeople: People.Shot != Shot.Wide);
            DarkenPeople();
            if (People.IsCut || coming.IsCut)
            {
                if (!places.HasPeople)
                    places.Cut();
                this.Tweens().Complete(ChoicePanel);
            }
            // Nothing is said in the dark.
            return Math.Max(wait, places.Coming is { Dissolves: false, Seconds: var seconds } ? seconds / 2 : 0);
        }

        // What strikes somebody at once is a turn of the story: one looks closer, and a shock shakes the place.
        void Strike()
        {
            places.MoveCloser();
            if (line.facialExpression is not ("surprised" or "angry"))
                return;
            places.Shake();
            People.Start(view);
        }

        // Who speaks, or who alone is told of.
        string? FindSubject() => asset.characterType != CharacterType.Narrator ? DialogueLineCmdData.PersonOf(line.characterName)
            : characters.FindAll(IsMeant).Select(person => DialogueLineCmdData.PersonOf(person.storyNameId)).Distinct().ToList() is [var one] ? one : null;

        void Speak()
        {
            _characterOnStage = view;
            view.RoomForAnswers = _pendingChoices == null ? 0 : MeasureAnswers(_pendingChoices);
            view.SetLineAndExpression(line, displayName, Begin, OnFadeInAndWritingFinished);
            _isSpeakerOnTheWay = false;
            DarkenPeople();
            if (line.instantEmotion)
                Strike();
            if (_pendingChoices is { } choices)
                TellChoices(choices);
        }

        void Begin()
        {
            places.Speak();
            People.Follow(view, line);
            if (quoted.Person != null)
                People.Quote(quoted.Person, quoted.Words);
        }
    }

    /// <summary>Shows the choices now, or as soon as the line is written.</summary>
    public void SetPendingChoices(IReadOnlyList<InkChoiceVO> choices)
    {
        if (_isCurrentlyInCharacterTransition)
            _pendingChoices = choices;
        else
            ShowChoices(choices);
        if (_isSpeakerOnTheWay)
            return;
        if (_isCurrentlyInCharacterTransition)
            _characterOnStage!.RoomForAnswers = MeasureAnswers(choices);
        TellChoices(choices);
    }

    /// <summary>Whoever asked has heard the answer.</summary>
    public void HideChoices(int selectedChoiceIndex)
    {
        ChoicePanel.HideChoices(selectedChoiceIndex);
        _characterOnStage?.Hear();
    }

    /// <summary>Has everybody leave who is in the picture, until the next line or for good.</summary>
    public void HideCurrentCharacterIfPresent(Action? onComplete = null, bool isForGood = false, PlaceChange change = default)
    {
        var tweens = this.Tweens();
        tweens.Kill(_turn);
        var silence = _characterOnStage?.FallSilent() ?? 0;
        _places?.FallSilent();
        (_characterOnStage, _awaited) = (null, isForGood ? null : people);
        var end = People.GoWithPlace(change, silence);
        if (change.Seconds == 0)
            _places?.Reveal();
        // A place begins to go with them; anything else waits until they have gone.
        var seconds = change.Seconds > 0 ? silence : Math.Max(silence, end);
        if (seconds > 0)
            tweens.Call(seconds, () => onComplete?.Invoke());
        else
            onComplete?.Invoke();
    }

    /// <summary>Lets the speaker go for a while. A line that has only begun goes on when they are back.</summary>
    public void TemporarilyFadeOut(Action? onComplete = null)
    {
        // First one looks at who is there, and then the speaker begins.
        _mayWait = false;
        this.Tweens().Complete(_turn);
        this.Tweens().Complete(_turn);
        _characterOnStage?.FinishMoving();
        _characterOnStage?.Speech.SetShown(false);
        After(_characterOnStage?.FadeOutPortrait(), onComplete);
    }

    public void FadeInAfterTemporaryFadeOut(Action? onComplete = null)
    {
        _characterOnStage?.Speech.SetShown(true);
        After(_characterOnStage?.FadeIn(), onComplete);
    }

    public void FadeWholeWindow(bool isActive, bool stayClickable, Action? onComplete = null)
    {
        var tweens = this.Tweens();
        tweens.Kill(Scene);
        tweens.FadeTo(Scene, isActive ? 1 : 0, FadeDuration).OnComplete(() =>
        {
            IsHitTestVisible = stayClickable;
            onComplete?.Invoke();
        });
    }

    private static CharacterType SideOf(CommonCharacterAsset asset, bool showInverted) => asset.characterType switch
    {
        CharacterType.Npc when showInverted => CharacterType.Player,
        CharacterType.Player when showInverted => CharacterType.Npc,
        var side => side,
    };

    private static void After(Storylamp.Engine.Tweens.Tween? tween, Action? onComplete)
    {
        if (tween == null)
            onComplete?.Invoke();
        else if (onComplete != null)
            tween.OnComplete(onComplete);
    }

    /// <summary>People get light together with their place. Who goes with one gets dark by themselves.</summary>
    private void DarkenPeople()
    {
        foreach (var view in People.Views.Where(view => view.IsSeen))
            view.Darkness = _places?.Darkness ?? 0;
    }

    /// <summary>Has people sit or stand up; those who are not seen yet do at once.</summary>
    private void SeatPeople(double depth)
    {
        this.Tweens().Kill(People);
        this.Tweens().MoveYTo(People, depth, People.Views.Any(view => view.IsVisible) ? FadeDuration : 0);
    }

    private CommonCharacterAsset? FindCharacter(string name) =>
        name == DialogueLineCmdData.Heroine ? People.Player.character : characters.Find(character => character.storyNameId == name);

    private CommonCharacterAsset? FindListener(string called)
    {
        string[] everybody = [DialogueLineCmdData.Heroine, .. characters.Select(character => character.storyNameId)];
        return DialogueLineCmdData.FindCalled(called, everybody) is [var name, ..] ? FindCharacter(name) : null;
    }

    private CommonCharacterAsset? FindAsLastSeen(string person) =>
        person == DialogueLineCmdData.PersonOf(DialogueLineCmdData.Heroine) ? People.Player.character : _memory.FindAsLastSeen(person, characters);

    /// <summary>What follows in this line, once those before are out of its way. Only the last line counts.</summary>
    private void TakeTurn(double seconds, Action next)
    {
        this.Tweens().Kill(_turn);
        if (seconds > 0)
            this.Tweens().Call(seconds, next).On(_turn);
        else
            next();
    }

    private void OnFadeInAndWritingFinished()
    {
        _isCurrentlyInCharacterTransition = false;
        People.Hear(_characterOnStage!);
        if (_pendingChoices is not { } choices)
            return;
        _pendingChoices = null;
        ShowChoices(choices);
        Send(DisplayingChoices);
    }

    /// <summary>For who hears the screen: the answers belong to the line, and are told with it before they are seen.</summary>
    private void TellChoices(IReadOnlyList<InkChoiceVO> choices)
    {
        var facade = GameView.GetFacade(this)!;
        // First, since who knows them listens otherwise. They run when all has been read out.
        if (facade.GetChoiceTimer() is { IsTimerPrepared: true } timer)
            this.Announce("Seconds".ToAmount(facade, (int)timer.GetTimerDuration()));
        foreach (var (index, choice) in choices.Index())
            this.Announce($"{index + 1}: {SpokenChoice.Of(choice, Discount, facade)}");
    }

    /// <summary>How much room they take under the line, once they come.</summary>
    private double MeasureAnswers(IReadOnlyList<InkChoiceVO> choices) => GapAboveAnswers + NextChoices.Prepare(choices, Discount);

    private void ShowChoices(IReadOnlyList<InkChoiceVO> choices)
    {
        var facade = GameView.GetFacade(this)!;
        var room = GapAboveAnswers + ChoicePanel.Prepare(choices, Discount);
        _characterOnStage?.RoomForAnswers = room;
        var top = (_characterOnStage?.BottomOfSpeech ?? TopWithoutSpeech) + GapAboveAnswers;
        ChoicePanel.Margin = new Thickness(0, top, 0, 0);
        ChoiceTimer.Margin = new Thickness(0, top - ChoiceTimer.Height, 0, 0);
        ChoicePanel.Show(facade.GetChoiceTimer().IsTimerPrepared ? facade.GetChoiceTimerMediator().StartTimer : null);
    }

    private void Send(string name, object? body = null) => GameView.GetFacade(this)?.SendNotification(name, body);
}
