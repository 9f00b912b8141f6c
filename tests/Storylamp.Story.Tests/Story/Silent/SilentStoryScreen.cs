/*
 * Stands in for the screen with the lines and choices of a story. Lines are recorded on the stage,
 * choices are left there for the reader to answer, and the people present are kept here. Its fades
 * call back at once; only a leaving character can take time.
 */
using Storylamp.Game.Books;
using Storylamp.Game.Content;
using Storylamp.Game.Story;

namespace Storylamp.Game.Tests.Story.Silent;

internal sealed class SilentStoryScreen(SilentStage stage, IFacade facade) : Mediator(IStoryScreen.MediatorName, facade), IStoryScreen
{
    public List<CommonCharacterAsset> characters { get; } = [];

    public List<PersonVO> people { get; set; } = [];

    public bool isTurned { get; set; }

    /// <summary>
    /// SilentStage registers no backgrounds of its own, so they come into being with this screen.
    /// </summary>
    public override void OnRegister() => facade.RegisterMediator(new SilentBackgrounds(stage, facade));

    public void AddPictures(BackgroundSet set)
    {
    }

    public void SetActive(bool isActive)
    {
    }

    public void SetDialogueLine(DialogueLineCmdData line, string displayName)
    {
        // Anyone but the heroine must have a loaded asset before speaking, or the test fails.
        if (!line.isHeroine)
            Assert.Contains(characters, character => character.storyNameId == line.characterName);
        // Speaking makes a person present. A new list replaces the old one, so a list that was
        // read earlier stays as it was.
        if (!people.Exists(person => person.name == line.characterName))
            people = [.. people, new PersonVO { name = line.characterName }];
        stage.Show($"{displayName}: {line.dialogueLine}");
    }

    public void SetPendingChoices(List<InkChoiceVO> choices) => stage.Choices = choices;

    public void HideChoicesPanel(int selectedChoiceIndex) => stage.Choices = [];

    public void SetChoicesClickable(bool isClickable) => stage.Show("[choices] clickable again");

    public void HideCurrentCharacterIfPresent(Action? onComplete = null, bool isForGood = false, PlaceChange change = default)
    {
        // Happens before any wait, so people is already empty while the last speaker is still
        // leaving.
        if (isForGood)
            people = [];
        if (stage.SecondsToLeave > 0)
            facade.host.Tweens.Call(stage.SecondsToLeave, () => onComplete?.Invoke());
        else
            onComplete?.Invoke();
    }

    public void TemporarilyFadeOut(Action? onComplete = null) => onComplete?.Invoke();

    public void FadeWholeWindow(bool isActive, bool stayClickable, Action? onComplete = null) => onComplete?.Invoke();
}
