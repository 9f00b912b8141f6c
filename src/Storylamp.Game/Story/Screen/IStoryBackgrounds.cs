using Storylamp.Game.Content;

namespace Storylamp.Game.Story;

/// <summary>
/// What lies behind the story; the mediator "BackgroundsMediator". Names are compared ignoring case. Each completion runs,
/// also for a view that does not exist.
/// </summary>
public interface IStoryBackgrounds
{
    const string MediatorName = "BackgroundsMediator";

    /// <summary>How the place comes that is not wholly seen yet.</summary>
    PlaceChange Coming { get; }

    /// <summary>Whether all of the place can be drawn.</summary>
    bool IsReady { get; }

    /// <summary>How dark it is to the eye: from 0 to 1, where nothing is seen.</summary>
    double Darkness { get; }

    /// <summary>Whether people are drawn on the place's picture already.</summary>
    bool HasPeople { get; }

    /// <summary>How many units lower people are there than where they stand, because they sit.</summary>
    double Seat { get; }

    void AddBackgroundViewsFromSet(BackgroundSet set);

    string? GetCurrentBackgroundName();

    /// <summary>How the place lights who speaks, with its lamp where the stage has it.</summary>
    PlaceLight? GetCurrentLight();

    /// <summary>How what is seen now will go when the story fades to another view.</summary>
    PlaceChange GetChangeTo(string backgroundName);

    /// <summary>Begins to look towards the view that comes next, while the last words go.</summary>
    void SetOutFor(string backgroundName);

    void FadeTo(string backgroundName, Action? onComplete = null);

    void PanTo(string backgroundName, Action? onComplete = null);

    /// <summary>Moves a little to the side of a new speaker.</summary>
    void SmallPanWith(CharacterType speaker);

    /// <summary>Moves slowly closer to who speaks.</summary>
    void MoveCloser();

    /// <summary>Is seen behind somebody who is looked at from near.</summary>
    void ComeNear(bool isSoft);

    /// <summary>Goes out of focus behind people whom one looks at, or comes back into it.</summary>
    void Focus(bool isOnPeople);

    /// <summary>Is seen from now on, if it waited for its people to come with a cut.</summary>
    void Reveal();

    /// <summary>Is at once where it is going behind people.</summary>
    void Cut();

    /// <summary>Films people in a full picture while a line is said there: all of them, or from near whom it strikes.</summary>
    /// <param name="line">What is said.</param>
    /// <param name="person">Who says it or is told of, in lower case; null for nobody, or for several.</param>
    /// <param name="quote">What they say where a narrator quotes them; null for nothing.</param>
    void Film(DialogueLineCmdData line, string? person, string? quote = null);

    /// <summary>Has mouths move there: the words of the line are seen now.</summary>
    void Speak();

    /// <summary>Has them rest: the words are gone.</summary>
    void FallSilent();

    /// <summary>Is shaken for a moment, as whoever sees it.</summary>
    void Shake();
}
