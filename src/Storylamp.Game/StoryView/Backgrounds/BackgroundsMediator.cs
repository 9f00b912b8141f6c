/*
 * Puts the places of a chapter on the story's canvas and lets the rest of the game steer them
 * through the facade, under the name that IStoryBackgrounds gives. One BackdropView is shared by
 * three: the canvas shows it, Backgrounds decides what it shows, and Front is built on it. Calls
 * that change or ask for a place go straight on to Backgrounds, while readiness and darkness are
 * read from the view itself. Backgrounds asks back through the delegates it gets in the
 * constructor, for the player's looks, for descriptions and for a pending continue.
 */
using Avalonia;
using Storylamp.Engine.Controls;
using Storylamp.Game.Books;
using Storylamp.Game.Content;
using Storylamp.Game.Story;
using Storylamp.Game.Ui;

namespace Storylamp.Game.StoryView;

/// <summary>Gives the chapter its places. They lie behind every window and go with the mediator.</summary>
public sealed class BackgroundsMediator : Mediator, IStoryBackgrounds
{
    public const string Name = IStoryBackgrounds.MediatorName;

    private readonly BackdropView _backdrop = new();
    private readonly Backgrounds _backgrounds;

    public BackgroundsMediator(IFacade facade, Company people)
        : base(Name, facade)
    {
        Front = new BackdropFront(_backdrop);
        // The proxy is looked up anew at each question, so it may be registered or removed after
        // this mediator is made; while there is none, the answer is false.
        _backgrounds = new Backgrounds(_backdrop, people, LookOf, Describe, () => facade.FindDelayedContinueProxy()?.isContinuePending == true);
        // Children of a canvas are drawn in their order, so index 0 puts the backdrop beneath what
        // is there already and what is added at the end later.
        facade.host.Canvas.Children.Insert(0, _backdrop);
    }

    public PlaceChange Coming => _backgrounds.Coming;

    public bool IsReady => _backdrop.IsWhole;

    public double Darkness => _backdrop.SeenDarkness;

    public bool HasPeople => _backgrounds.HasPeople;

    public double Seat => _backgrounds.Seat;

    /// <summary>Where the faces are seen of those who are painted there.</summary>
    public IEnumerable<Rect> Faces => _backgrounds.Faces;

    /// <summary>What lies over the people of the place.</summary>
    public BackdropFront Front { get; }

    public override void OnRemove() => _backdrop.Destroy();

    public void AddBackgroundViewsFromSet(BackgroundSet set) => _backgrounds.AddBackgroundViewsFromSet(set);

    public string? GetCurrentBackgroundName() => _backgrounds.GetCurrentBackgroundName();

    public PlaceLight? GetCurrentLight() => _backgrounds.GetCurrentLight();

    public PlaceChange GetChangeTo(string backgroundName) => _backgrounds.GetChangeTo(backgroundName);

    public void SetOutFor(string backgroundName) => _backgrounds.SetOutFor(backgroundName);

    public void FadeTo(string backgroundName, Action? onComplete = null) => _backgrounds.FadeTo(backgroundName, onComplete);

    public void PanTo(string backgroundName, Action? onComplete = null) => _backgrounds.PanTo(backgroundName, onComplete);

    public void SmallPanWith(CharacterType speaker) => _backgrounds.SmallPanWith(speaker);

    public void MoveCloser() => _backgrounds.MoveCloser();

    public void ComeNear(bool isSoft) => _backgrounds.ComeNear(isSoft);

    public void Focus(bool isOnPeople) => _backgrounds.Focus(isOnPeople);

    public void Reveal() => _backgrounds.Reveal();

    public void Cut() => _backgrounds.Cut();

    public void Film(DialogueLineCmdData line, string? person, string? quote = null) => _backgrounds.Film(line, person, quote);

    public void Speak() => _backgrounds.Speak();

    public void FallSilent() => _backgrounds.FallSilent();

    public void Shake() => _backgrounds.Shake();

    /// <summary>Lets the heroine of a painted place wear what the player has chosen.</summary>
    public void DressHeroine() => _backgrounds.DressHeroine();

    private void Describe(string view)
    {
        // Without the proxy for names nothing is announced, and the place is still shown.
        if (facade.FindDisplayNamesMappingProxy() is { } names)
            _backdrop.AnnounceWithNext(names.GetDescriptionOf(view));
    }

    /// <summary>
    /// Reads the player's data at each call, so a changed choice counts from the next question on.
    /// Any kind other than phenotype and haircut gets the outfit, an unknown one too.
    /// </summary>
    private string LookOf(string kind)
    {
        var player = facade.GetPlayerOverallDataProxy().playerData;
        return kind switch
        {
            PlayerOverallDataVO.NameOfPhenotype => player.phenotype,
            PlayerOverallDataVO.NameOfHaircut => player.haircut,
            _ => player.outfit,
        };
    }
}
