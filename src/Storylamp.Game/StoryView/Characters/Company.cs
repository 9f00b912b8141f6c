using Avalonia.Controls;
using Storylamp.Game.Books;
using Storylamp.Game.Content;
using Storylamp.Game.Story;

namespace Storylamp.Game.StoryView;

/// <summary>The people in the picture: whoever speaks stands in front, and the others listen.</summary>
public sealed class Company : Panel
{
    private const int MostPeople = 3;

    /// <summary>How much later than the one before them somebody comes who listens: nobody walks in step, or before the speaker.</summary>
    private const double SecondsBetweenListeners = 0.16;

    /// <summary>How much earlier the others make room, or leave, than somebody comes who speaks.</summary>
    private const double HeadStart = 0.12;

    /// <summary>How much later than the one before them somebody takes in what is said.</summary>
    private const double SecondsBetweenReactions = 0.18;

    private readonly List<CommonSceneCharacterBehaviour> _present = [];
    private readonly List<CommonSceneCharacterBehaviour> _lastSpeakers = [];

    // Twice as many as can be seen beside one another: all may leave while others come.
    private readonly CommonSceneCharacterBehaviour[] _others = [.. Enumerable.Range(0, 2 * MostPeople).Select(_ => new CommonSceneCharacterBehaviour())];

    private int _heard;
    private bool _hasNewcomer;

    public Company() => Children.AddRange([Player, .. _others, Narrator]);

    /// <summary>Everybody who may be there but the heroine. In this order they stand beside one another, whoever comes first.</summary>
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

    /// <summary>How one looks at them now.</summary>
    public Shot Shot { get; private set; }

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
            _present.Add(view);
            back.Add((view, person.othersSince));
        }
        _lastSpeakers.AddRange(back.OrderBy(one => one.OthersSince).Select(one => one.View));
    }

    /// <summary>Has somebody listen from the next line on, as if they had just spoken.</summary>
    public void Join(CommonCharacterAsset asset, PlaceLight? light)
    {
        if (GetReady(asset, new PersonVO { isInverted = IsInverted(asset, isInverted: false) }, light) is { } newcomer)
        {
            Place(newcomer);
            _hasNewcomer = true;
        }
        var view = ViewOf(asset);
        _lastSpeakers.Remove(view);
        _lastSpeakers.Insert(0, view);
    }

    /// <summary>Has people take things into their hands, and look as the line says. Who speaks lays down what they held before.</summary>
    /// <param name="line">What is about to be said.</param>
    /// <param name="speaker">Who says it.</param>
    public void Change(DialogueLineCmdData line, CommonSceneCharacterBehaviour speaker)
    {
        (speaker.Thing, speaker.Face) = ("", null);
        foreach (var view in _present.Union([speaker]))
        {
            var person = PersonOf(view.character!);
            view.Thing = line.things?.GetValueOrDefault(person) ?? view.Thing;
            view.HasNewFace = line.faces?.ContainsKey(person) == true;
            view.Face = line.faces?.GetValueOrDefault(person) ?? view.Face;
        }
    }

    /// <summary>Has everybody else make room for who is about to speak.</summary>
    /// <param name="line">What is about to be said.</param>
    /// <param name="speaker">Who says it.</param>
    /// <param name="hasGone">Whether one of the others leaves.</param>
    /// <param name="isMeant">Whether the line is about one of them.</param>
    /// <param name="delay">When they begin to.</param>
    /// <returns>How many seconds the speaker waits for it.</returns>
    public double MakeRoomFor(DialogueLineCmdData line, CommonSceneCharacterBehaviour speaker, Predicate<CommonCharacterAsset> hasGone, Predicate<CommonCharacterAsset> isMeant, double delay)
    {
        _lastSpeakers.Remove(speaker);
        var most = speaker == Narrator ? MostPeople : MostPeople - 1;
        // Nobody is seen twice, in other clothes.
        var others = _lastSpeakers.Where(view => !hasGone(view.character!)).Prepend(speaker)
            .DistinctBy(view => PersonOf(view.character!)).Skip(1).Take(most);
        // Nobody waits until who has spoken is out of sight.
        var seconds = Dismiss([.. _lastSpeakers.Except(others)], delay) > 0 ? HeadStart : 0;
        if (speaker != Narrator)
        {
            _lastSpeakers.Insert(0, speaker);
            if (!_present.Contains(speaker))
            {
                if (_present.Count > 0 && !IsPainted && !speaker.IsThereAlready)
                    seconds = Math.Max(seconds, HeadStart);
                Place(speaker);
                _hasNewcomer = true;
            }
        }
        var coming = 0;
        var places = IsPainted ? _present.Select(view => view.Place.Outside(view.IsOnTheLeft)) : LookAt(line, speaker, isMeant);
        foreach (var (view, place) in _present.Zip(places))
        {
            view.ComesBehindOthers = view != _present[view.IsOnTheLeft ? 0 : ^1];
            if (view == speaker)
                view.Place = place;
            else
                view.Listen(place, view.IsOnStage ? delay : ++coming * SecondsBetweenListeners, speaker == Narrator);
        }
        return seconds;
    }

    /// <summary>Has everybody hear what is being said, and make the face that it is reason for when the words come to it.</summary>
    /// <param name="speaker">Who says it.</param>
    /// <param name="words">What they say.</param>
    public void Follow(CommonSceneCharacterBehaviour speaker, string words)
    {
        var seconds = new SpokenLine(words, "neutral").Point;
        foreach (var (index, view) in _present.FindAll(view => view != speaker).Index())
            view.React(seconds + (index * SecondsBetweenReactions));
    }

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

    /// <summary>Has everybody leave.</summary>
    /// <param name="delay">When they begin to.</param>
    /// <returns>How many seconds that takes.</returns>
    public double Dismiss(double delay) => Dismiss([.. _present], delay);

    /// <summary>Has everybody go with their place.</summary>
    /// <param name="change">How it goes.</param>
    /// <param name="delay">When that begins.</param>
    public void GoWithPlace(PlaceChange change, double delay)
    {
        _present.ForEach(view => view.GoWithPlace(change, delay));
        _present.Clear();
        _lastSpeakers.Clear();
    }

    /// <summary>Has somebody leave who comes back from the other side.</summary>
    public double Dismiss(CommonSceneCharacterBehaviour view, double delay) => Dismiss([view], delay);

    /// <summary>Chooses the shot for a line.</summary>
    /// <returns>Where everybody stands in it.</returns>
    private StagePlace[] LookAt(DialogueLineCmdData line, CommonSceneCharacterBehaviour speaker, Predicate<CommonCharacterAsset> isMeant)
    {
        _present.ForEach(view => view.LinesSinceClose++);
        var meant = _present.FindAll(view => view != speaker && isMeant(view.character!));
        var partner = meant is [var one] ? one : _lastSpeakers.Find(view => view != speaker);
        (Shot, var subject) = new ShotChoice(line, speaker == Narrator ? null : speaker, _present, meant, partner, _hasNewcomer).Choose();
        _hasNewcomer = false;
        if (Shot is Shot.Close or Shot.Hands)
            subject!.LinesSinceClose = 0;
        return StagePlace.Of(Shot, [.. _present.Select(view => view.IsOnTheLeft)], _present.IndexOf(subject!), _present.IndexOf((partner == subject ? _lastSpeakers.Find(view => view != subject) : partner)!));
    }

    private void Place(CommonSceneCharacterBehaviour newcomer)
    {
        var next = newcomer.IsOnTheLeft
            ? _present.FindIndex(view => !view.IsOnTheLeft || PlaceInCast(view) < PlaceInCast(newcomer))
            : _present.FindIndex(view => !view.IsOnTheLeft && PlaceInCast(view) > PlaceInCast(newcomer));
        _present.Insert(next < 0 ? _present.Count : next, newcomer);
    }

    /// <summary>The same in all clothes.</summary>
    private int PlaceInCast(CommonSceneCharacterBehaviour view) => Cast.FindIndex(other => PersonOf(other) == PersonOf(view.character!));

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

    private double Dismiss(CommonSceneCharacterBehaviour[] views, double delay)
    {
        foreach (var view in views)
        {
            _present.Remove(view);
            _lastSpeakers.Remove(view);
        }
        return views.Select(view => view.Leave(delay)).DefaultIfEmpty().Max();
    }
}
