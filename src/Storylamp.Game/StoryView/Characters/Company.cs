using Avalonia;
using Avalonia.Controls;
using Storylamp.Engine.Controls;
using Storylamp.Engine.Tweens;
using Storylamp.Game.Books;
using Storylamp.Game.Content;
using Storylamp.Game.Story;

namespace Storylamp.Game.StoryView;

/// <summary>The people in the picture: whoever speaks stands in front, and the others listen.</summary>
public sealed class Company : Panel
{
    private const int MostPeople = 5;

    /// <summary>How many of them fit into the picture: those who spoke last.</summary>
    private const int MostSeen = 3;

    /// <summary>How much later than the one before them somebody comes who listens: nobody walks in step, or before the speaker.</summary>
    private const double SecondsBetweenListeners = 0.16;

    /// <summary>How much earlier one sees the room that is left for somebody, or others leave, than they come who speak.</summary>
    private const double HeadStart = 0.12;

    /// <summary>How much later than the one before them somebody takes in what is said.</summary>
    private const double SecondsBetweenReactions = 0.18;

    private readonly List<CommonSceneCharacterBehaviour> _present = [];
    private readonly List<CommonSceneCharacterBehaviour> _lastSpeakers = [];

    /// <summary>Who has been there, as they stood from the middle outwards: so they stand again when all come back.</summary>
    private readonly List<string> _row = [];

    /// <summary>Who leaves as soon as the last line is gone.</summary>
    private readonly List<CommonSceneCharacterBehaviour> _leaving = [];

    /// <summary>What one still sees of those who were there before a cut.</summary>
    private readonly List<Control> _kept = [];

    // More than are there: some may leave while others come.
    private readonly CommonSceneCharacterBehaviour[] _others = [.. Enumerable.Range(0, MostPeople + 3).Select(_ => new CommonSceneCharacterBehaviour())];

    /// <summary>Who was there when the shot was chosen in which one sees them now.</summary>
    private readonly List<CommonSceneCharacterBehaviour> _framed = [];

    /// <summary>How one will look at them when the last words have gone, null if the camera rests, and where they stand then.</summary>
    private Shot? _nextShot;
    private StagePlace[] _places = [];

    /// <summary>Whether the last line has struck somebody, and the camera has come closer.</summary>
    private bool _isStruck;

    private int _heard;
    private bool _hasNewcomer;

    public Company() => Children.AddRange([Player, .. _others, Narrator]);

    /// <summary>Everybody who may be there but the heroine.</summary>
    public List<CommonCharacterAsset> Cast { get; } = [];

    public CommonSceneCharacterBehaviour Player { get; } = new();

    public CommonSceneCharacterBehaviour Narrator { get; } = new();

    public IEnumerable<CommonSceneCharacterBehaviour> Views => Children.OfType<CommonSceneCharacterBehaviour>();

    /// <summary>Whether people are painted in the place already: then everybody speaks there, and nobody stands before it.</summary>
    public bool IsPainted { get; set; }

    /// <summary>
    /// Whether the heroine stands to the right of the others: so they were seen last in a full picture, and nobody changes
    /// sides in the dark.
    /// </summary>
    public bool IsTurned { get; set; }

    /// <summary>Whether the next line is the first in a place, and its people come with the light.</summary>
    public bool HasNewPlace { get; set; }

    /// <summary>Who was there before one sees them, and has no way to go.</summary>
    public Predicate<CommonCharacterAsset> WasThere { get; set; } = _ => false;

    /// <summary>Whether the last change was a cut.</summary>
    public bool IsCut { get; private set; }

    /// <summary>Whether one sees anybody.</summary>
    public bool IsSeen => IsHeld || Array.Exists(_others, view => view.IsSeen) || Player.IsSeen;

    /// <summary>Where the faces of all are whom one sees.</summary>
    public IEnumerable<Rect> Faces => _present.Where(view => view.IsSeen).Select(view => view.Place.Face.Translate(new Vector(0, Pose.Of(this).Y)));

    /// <summary>Whether one still sees those who were there before a cut.</summary>
    private bool IsHeld => _kept.Count > 0;

    /// <summary>Whether everybody can be drawn who will be seen with the next line.</summary>
    public bool IsReady => _present.Zip(_places).All(one => !one.Second.IsInPicture || one.First.IsReady);

    /// <summary>How one looks at them now.</summary>
    public Shot Shot { get; private set; }

    /// <summary>Whether one sees them with the line as before, and so their place.</summary>
    public bool IsSeenAsBefore { get; private set; }

    /// <summary>Whether the camera has come near to some of them, and so to their place.</summary>
    public bool IsNear { get; private set; }

    /// <summary>Who is there, from left to right.</summary>
    public List<PersonVO> Present => _present.ConvertAll(view => view.Remember(_lastSpeakers.IndexOf(view)));

    /// <summary>The view of somebody, who may be in the picture already.</summary>
    public CommonSceneCharacterBehaviour ViewOf(CommonCharacterAsset asset) => asset.characterType switch
    {
        CharacterType.Player => Player,
        CharacterType.Npc => Array.Find(_others, view => view.character == asset && (view.IsVisible || _present.Contains(view)))
            ?? Array.Find(_others, view => !view.IsVisible && !_present.Contains(view)) ?? Array.Find(_others, view => !_present.Contains(view))!,
        _ => Narrator,
    };

    /// <summary>Has those be there again with the next line who were <see cref="Present"/>.</summary>
    public void Await(IEnumerable<(CommonCharacterAsset Asset, PersonVO Person)> people, PlaceLight? light)
    {
        List<(CommonSceneCharacterBehaviour View, int OthersSince)> back = [];
        foreach (var (asset, person) in people)
        {
            if (GetReady(asset, person, light) is not { } view)
                continue;
            view.IsThereAlready = true;
            _present.Add(view);
            if (PlaceInRow(view) < 0)
                _row.Insert(view.IsOnTheLeft ? 0 : _row.Count, PersonOf(asset));
            back.Add((view, person.othersSince));
        }
        _lastSpeakers.AddRange(back.OrderBy(one => one.OthersSince).Select(one => one.View));
    }

    /// <summary>Has somebody listen from the next line on, as if they had just spoken.</summary>
    public void Join(CommonCharacterAsset asset, PlaceLight? light)
    {
        if (GetReady(asset, new PersonVO { isInverted = IsInverted(asset, isInverted: false) }, light) is { } newcomer)
            Place(newcomer);
        var view = ViewOf(asset);
        _lastSpeakers.Remove(view);
        _lastSpeakers.Insert(0, view);
    }

    /// <summary>Has people take things into their hands, and look as the line says. Who speaks lays down what they held before.</summary>
    /// <param name="line">What is about to be said.</param>
    /// <param name="speaker">Who says it.</param>
    public void Change(DialogueLineCmdData line, CommonSceneCharacterBehaviour speaker)
    {
        speaker.Face = null;
        foreach (var view in _present.Union([speaker]))
        {
            var (person, held) = (PersonOf(view.character!), view.Held);
            view.Thing = line.things?.GetValueOrDefault(person) ?? (view == speaker ? "" : view.Thing);
            view.HasNewThing = view.IsSeen && view.Held != held;
            view.HasNewFace = line.faces?.ContainsKey(person) == true;
            view.Face = line.faces?.GetValueOrDefault(person) ?? view.Face;
            view.Heard = line.dialogueLine;
        }
    }

    /// <summary>Decides who is there for a line, and how one looks at them. It is seen with <see cref="Show"/>.</summary>
    /// <param name="line">What is about to be said.</param>
    /// <param name="speaker">Who says it.</param>
    /// <param name="hasGone">Whether one of the others leaves.</param>
    /// <param name="isMeant">Whether the line is about one of them.</param>
    public void Gather(DialogueLineCmdData line, CommonSceneCharacterBehaviour speaker, Predicate<CommonCharacterAsset> hasGone, Predicate<CommonCharacterAsset> isMeant)
    {
        _lastSpeakers.Remove(speaker);
        var most = speaker == Narrator ? MostPeople : MostPeople - 1;
        // Nobody is seen twice, in other clothes.
        var others = _lastSpeakers.Where(view => !hasGone(view.character!)).Prepend(speaker)
            .DistinctBy(view => PersonOf(view.character!)).Skip(1).Take(most).ToList();
        _leaving.AddRange(_lastSpeakers.Except(others));
        _leaving.ForEach(view => view.IsSentAway = line.IsWithout(view.character!.storyNameId));
        _lastSpeakers.RemoveAll(_leaving.Contains);
        _present.RemoveAll(_leaving.Contains);
        if (speaker != Narrator)
        {
            _lastSpeakers.Insert(0, speaker);
            if (!_present.Contains(speaker))
                Place(speaker);
        }
        _nextShot = null;
        _places = IsPainted ? [.. _present.Select(view => view.Place.Outside(view.IsOnTheLeft))] : LookAt(line, speaker, isMeant);
        (IsSeenAsBefore, _isStruck) = (_nextShot == null && !_isStruck, line.instantEmotion);
        foreach (var (view, place) in _present.Zip(_places))
            view.GetReady(place, view == speaker ? line : null);
    }

    /// <summary>
    /// Looks at who is there. It is a cut where the camera plainly comes nearer or steps back, and where somebody is seen, or not any
    /// more, who does not walk: nobody looks like a ghost. Who stays makes room in sight for who comes, and closes the gap of whom the
    /// story sends away.
    /// </summary>
    /// <param name="speaker">Who is about to speak.</param>
    /// <returns>How many seconds they wait for those who make room.</returns>
    public double Show(CommonSceneCharacterBehaviour speaker)
    {
        var isJoined = _present.Exists(view => view.IsSeen);
        var leaving = _leaving.FindAll(view => view.IsSeen);
        var hasNewcomer = isJoined && !IsPainted && _present.Exists(view => view is { IsOnStage: false, IsThereAlready: false });
        var isWalk = leaving.Count > 0 && _present.TrueForAll(view => view.IsOnStage) && leaving.TrueForAll(view => view.IsSentAway);
        // One waits for who goes, unless there is somebody else to look at.
        var isWaiting = isWalk && isJoined && (speaker == Narrator || speaker.IsSeen);
        isWalk = isWaiting || (isWalk && !isJoined);
        var (shotBefore, wasNear) = (Shot, IsNear);
        if (!isWaiting)
            Shot = _nextShot ?? Shot;
        else
            _places = [.. _present.Select(view => view.Place with { Brightness = view == speaker ? 1 : view.Place.Brightness })];
        IsNear = Shot is Shot.Close or Shot.Hands or Shot.Answer || (Shot == Shot.Pair && Array.Exists(_places, place => !place.IsInPicture));
        var staying = _present.Zip(_places).Where(one => one.First.IsOnStage).Select(one => (From: one.First.Place, To: one.Second)).ToList();
        // One looks at others of them than before.
        var looksElsewhere = staying.Exists(one => one.From.IsInPicture != one.To.IsInPicture);
        var hasOthers = looksElsewhere || (leaving.Count > 0 && !isWalk)
            || (!HasNewPlace && _present.Zip(_places).Any(one => one.First is { IsOnStage: false, IsThereAlready: true } && one.Second.IsInPicture));
        // Who walks in never does so after a cut that looks at the others from little further or nearer.
        var isFramedAlike = !wasNear && !IsNear && !looksElsewhere && staying.Exists(one => one.From.IsInPicture && one.To.IsInPicture)
            && (hasNewcomer || (!hasOthers && shotBefore == Shot.Wide == (Shot == Shot.Wide)));
        IsCut = !IsPainted && !isFramedAlike && (hasOthers || !StagePlace.IsOneView(staying));
        _framed.Clear();
        if (!isWaiting)
            _framed.AddRange(_present);
        foreach (var view in _leaving)
        {
            view.IsBehindOthers = !HasFreeWay(view);
            if (IsCut)
                view.Go(isCut: true);
            else
                view.Leave();
        }
        _leaving.Clear();
        var coming = 0;
        foreach (var (index, (view, place)) in _present.Zip(_places).Index())
        {
            view.IsBehindOthers = view != _present[view.IsOnTheLeft ? 0 : ^1];
            // Nobody walks into a picture that shows them alone.
            view.IsThereAlready |= IsCut && Shot is Shot.Close or Shot.Hands;
            view.IsBetweenOthers = _places.Take(index).Any(other => other.IsInPicture) && _places.Skip(index + 1).Any(other => other.IsInPicture);
            // Who joins those whom one sees comes over the edge, or softly between them while they make room.
            if (isJoined && !HasNewPlace && !IsCut && view is { IsOnStage: false, IsThereAlready: true })
                (view.IsThereAlready, view.Dawn) = (view.IsBetweenOthers, new PlaceChange(AnimationSettings.Story.shotDuration, Dissolves: true));
            // Nobody turns round only because another one speaks, in sight or from one shot to the next.
            var seen = view.IsOnStage && view != speaker && view.IsBetweenOthers ? place with { LooksRight = view.Place.LooksRight } : place;
            if (view == speaker)
                view.ComeForward(seen, IsCut);
            else
                view.Listen(seen, view.IsOnStage ? 0 : ++coming * SecondsBetweenListeners, speaker == Narrator, IsCut);
        }
        return hasNewcomer || isWalk ? HeadStart : 0;
    }

    /// <summary>Has everybody hear what is being said, do what it tells, and make the face that it is reason for when the words come to it.</summary>
    /// <param name="speaker">Who says it.</param>
    /// <param name="line">What they say.</param>
    public void Follow(CommonSceneCharacterBehaviour speaker, DialogueLineCmdData line)
    {
        foreach (var view in _present)
        {
            if (ToldMovement.Find(line, view.character!.storyNameId) is { } movement)
                view.Act(movement);
        }
        var seconds = new SpokenLine(speaker.Speech.Words, "neutral").Point;
        foreach (var (index, view) in _present.FindAll(view => view != speaker).Index())
            view.React(seconds + (index * SecondsBetweenReactions));
    }

    /// <summary>Has somebody say what the narrator quotes.</summary>
    public void Quote(string person, string words) => _present.Find(view => PersonOf(view.character!) == person)?.Quote(words);

    /// <summary>Has whoever spoke before take in what has been said, every other time; what the narrator tells, each in turn.</summary>
    /// <param name="speaker">Who has said it.</param>
    public void Hear(CommonSceneCharacterBehaviour speaker)
    {
        _heard++;
        if (_heard % 2 == 0 && _lastSpeakers.Where(view => view != speaker).ToList() is [_, ..] listeners)
            listeners[speaker == Narrator ? _heard / 2 % listeners.Count : 0].Hear();
    }

    /// <summary>Has everybody start but who speaks.</summary>
    public void Start(CommonSceneCharacterBehaviour speaker)
    {
        foreach (var (index, view) in _present.FindAll(view => view != speaker).Index())
            view.Start((index + 1) * SecondsBetweenReactions);
    }

    /// <summary>Whether somebody stands on the other side than others in their role do, and one who is asked to do so on the usual one.</summary>
    /// <param name="person">Who it is.</param>
    /// <param name="isInverted">Whether the story wants them on the other side.</param>
    public bool IsInverted(CommonCharacterAsset person, bool isInverted) => isInverted != (IsTurned && person.characterType != CharacterType.Narrator);

    /// <summary>Has everybody go with their place, or at once where it stays.</summary>
    /// <param name="change">How it goes; the default if it stays.</param>
    /// <param name="delay">When that begins.</param>
    /// <returns>How many seconds it takes.</returns>
    public double GoWithPlace(PlaceChange change, double delay)
    {
        var isSeen = IsSeen;
        // After a cut, nobody is still on the way out of the last place.
        List<CommonSceneCharacterBehaviour> going = [.. _present.Concat(_leaving).Union(Views.Where(view => change.IsCut && view.IsSeen))];
        foreach (var view in going)
        {
            if (change.IsCut)
                Hold(view);
            else if (change is { Dissolves: false, Seconds: > 0 })
                view.GetDark(change.Seconds, delay);
            else
                Dissolve(view, delay, change.Seconds);
        }
        _leaving.Clear();
        _framed.Clear();
        _present.Clear();
        _lastSpeakers.Clear();
        return isSeen ? delay + change.Seconds : 0;
    }

    /// <summary>Takes away at once who was there before a cut, with the light of what they felt.</summary>
    public void LetGo()
    {
        if (!IsHeld)
            return;
        Children.RemoveAll(_kept);
        _kept.Clear();
        foreach (var view in Views)
            view.Mood.Cut();
    }

    /// <summary>Has somebody leave who comes back from the other side.</summary>
    public double Dismiss(CommonSceneCharacterBehaviour view, double delay)
    {
        _present.Remove(view);
        _leaving.Remove(view);
        _lastSpeakers.Remove(view);
        return view.Leave(delay, isAwaited: true);
    }

    /// <summary>Chooses the shot for a line.</summary>
    /// <returns>Where everybody stands in it.</returns>
    private StagePlace[] LookAt(DialogueLineCmdData line, CommonSceneCharacterBehaviour speaker, Predicate<CommonCharacterAsset> isMeant)
    {
        _present.ForEach(view => view.LinesSinceClose++);
        var seen = _present.FindAll(_lastSpeakers.Take(MostSeen).Contains);
        var meant = seen.FindAll(view => view != speaker && isMeant(view.character!));
        // Whom they name, or else who spoke last, whoever makes a face at it.
        var partner = meant.Find(view => !line.Moves(view.character!.storyNameId)) ?? _lastSpeakers.Find(view => view != speaker);
        (_nextShot, var subject) = new ShotChoice(
            line, speaker == Narrator ? null : speaker, seen, meant, partner, _hasNewcomer, _leaving.Exists(view => view.IsSentAway),
            _framed.SequenceEqual(_present) ? Shot : null).Choose();
        _hasNewcomer = false;
        if (_nextShot is Shot.Close or Shot.Hands)
            subject!.LinesSinceClose = 0;
        var places = StagePlace.Of(_nextShot ?? Shot.Group, [.. seen.Select(view => view.IsOnTheLeft)], seen.IndexOf(subject!), seen.IndexOf((partner == subject ? _lastSpeakers.Find(view => view != subject) : partner)!));
        // Where the camera rests, only the light goes to who speaks.
        return [.. _present.Select(view => seen.IndexOf(view) is >= 0 and var place
            ? _nextShot == null ? view.Place with { Brightness = places[place].Brightness }
            : places[place].IsInPicture || !view.IsOnStage ? places[place] : places[place] with { LooksRight = view.Place.LooksRight }
            : view.Place.Outside(view.IsOnTheLeft))];
    }

    /// <summary>Gives somebody a place in the row: where they stood, or at its end if they come in.</summary>
    private void Place(CommonSceneCharacterBehaviour newcomer)
    {
        _leaving.Remove(newcomer);
        newcomer.IsThereAlready = WasThere(newcomer.character!);
        var person = PersonOf(newcomer.character!);
        if (!newcomer.IsThereAlready || !_row.Contains(person))
        {
            _row.Remove(person);
            _row.Insert(_row.FindLastIndex(name => _present.Exists(view => PersonOf(view.character!) == name)) + 1, person);
        }
        var next = newcomer.IsOnTheLeft
            ? _present.FindIndex(view => !view.IsOnTheLeft || PlaceInRow(view) < PlaceInRow(newcomer))
            : _present.FindIndex(view => !view.IsOnTheLeft && PlaceInRow(view) > PlaceInRow(newcomer));
        _present.Insert(next < 0 ? _present.Count : next, newcomer);
        _hasNewcomer = true;
    }

    /// <summary>The same in all clothes.</summary>
    private int PlaceInRow(CommonSceneCharacterBehaviour view) => _row.IndexOf(PersonOf(view.character!));

    /// <summary>Whether nobody who stays is between somebody and the edge of the picture.</summary>
    private bool HasFreeWay(CommonSceneCharacterBehaviour view) =>
        _present.TrueForAll(other => !other.IsSeen || (view.GoesToTheLeft ? other.Place.X > view.Place.X : other.Place.X < view.Place.X));

    /// <summary>The view of somebody who comes in; null when they are there.</summary>
    private CommonSceneCharacterBehaviour? GetReady(CommonCharacterAsset asset, PersonVO person, PlaceLight? light)
    {
        var view = ViewOf(asset);
        if (_present.Contains(view))
            return null;
        if (view != Player)
            view.SetCharacter(asset);
        view.SetViewInverted(person.isInverted, light);
        view.GetReady(person);
        return view;
    }

    private static string PersonOf(CommonCharacterAsset character) => DialogueLineCmdData.PersonOf(character.storyNameId);

    /// <summary>Has somebody go softly, who may be somewhere else at once.</summary>
    private void Dissolve(CommonSceneCharacterBehaviour view, double delay, double seconds)
    {
        if (Replace(view) is { } kept)
            this.Tweens().FadeTo(kept, 0, seconds).After(delay).OnComplete(() => Children.Remove(kept));
    }

    /// <summary>Has somebody go with the next cut, who may be somewhere else then.</summary>
    private void Hold(CommonSceneCharacterBehaviour view)
    {
        if (Replace(view) is { } kept)
            _kept.Add(kept);
    }

    /// <summary>Has somebody go, and leaves what one sees of them, if one does.</summary>
    private Control? Replace(CommonSceneCharacterBehaviour view)
    {
        var kept = view.IsSeen ? view.Keep() : null;
        if (kept != null)
            Children.Add(kept);
        view.Go(isCut: false);
        return kept;
    }
}
