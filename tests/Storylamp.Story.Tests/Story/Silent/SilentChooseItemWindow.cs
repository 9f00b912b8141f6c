/*
 * Stands in for the window in which an item is chosen, and hands its choices to the stage.
 */
using Storylamp.Game.Story;

namespace Storylamp.Game.Tests.Story.Silent;

internal sealed class SilentChooseItemWindow(SilentStage stage, IFacade facade)
    : Mediator(IChooseItemWindow.MediatorName, facade), IChooseItemWindow
{
    public bool isCurrentlyActive { get; private set; }

    public void Show(string caption)
    {
        isCurrentlyActive = true;
        stage.Show("[items] " + caption);
    }

    public bool TryShowChoices(ChoicesCmdDataVO choices)
    {
        // The story screen fills the same list, so StoryReader.Choose answers both in one way.
        stage.Choices = choices.choices;
        return true;
    }

    public void SetClickable(bool isClickable)
    {
    }

    public void Hide(int selectedChoiceIndex, Action? onComplete = null)
    {
        // Cleared before the callback, so that what follows already finds the window closed.
        isCurrentlyActive = false;
        onComplete?.Invoke();
    }

    public void TemporarilyFadeOut(Action? onComplete = null) => onComplete?.Invoke();
}
