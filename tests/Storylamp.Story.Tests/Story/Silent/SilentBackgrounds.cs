/*
 * Stands in for the places behind the story. Fading and panning both go through Change, which
 * records the new place on the stage and calls back later, while the calls for camera, people and
 * light do nothing or answer with default values.
 */
using Storylamp.Game.Content;
using Storylamp.Game.Story;

namespace Storylamp.Game.Tests.Story.Silent;

/// <summary>Takes half a second to change, in which nothing else may happen.</summary>
internal sealed class SilentBackgrounds(SilentStage stage, IFacade facade)
    : Mediator(IStoryBackgrounds.MediatorName, facade), IStoryBackgrounds
{
    private readonly List<BackgroundView> _views = [];
    private string? _current;

    public PlaceChange Coming => default;

    public bool IsReady => true;

    public double Darkness => 0;

    public bool HasPeople => false;

    public double Seat => 0;

    /// <summary>
    /// The views of every added set gather in one list that is not emptied, so earlier ones can
    /// still be changed to.
    /// </summary>
    public void AddBackgroundViewsFromSet(BackgroundSet set) => _views.AddRange(set.views);

    public string? GetCurrentBackgroundName() => _current;

    public PlaceLight? GetCurrentLight() => null;

    public PlaceChange GetChangeTo(string backgroundName) => default;

    public void SetOutFor(string backgroundName)
    {
    }

    public void FadeTo(string backgroundName, Action? onComplete = null) => Change(backgroundName, onComplete);

    public void PanTo(string backgroundName, Action? onComplete = null) => Change(backgroundName, onComplete);

    public void Focus(bool isOnPeople)
    {
    }

    public void ComeNear(bool isSoft)
    {
    }

    public void Reveal()
    {
    }

    public void Cut()
    {
    }

    public void Film(DialogueLineCmdData line, string? person, string? quote = null)
    {
    }

    public void Speak()
    {
    }

    public void FallSilent()
    {
    }

    public void MoveCloser()
    {
    }

    public void Shake()
    {
    }

    public void SmallPanWith(CharacterType speaker)
    {
    }

    private void Change(string name, Action? onComplete)
    {
        // The name must be that of a loaded view, or the test fails.
        Assert.Contains(_views, view => view.name == name);
        _current = name;
        stage.Show("[background] " + name);
        // The place and the stage entry are already set when the wait begins; only the callback is
        // delayed, through the game's tweens.
        facade.host.Tweens.Call(0.5, () => onComplete?.Invoke());
    }
}
