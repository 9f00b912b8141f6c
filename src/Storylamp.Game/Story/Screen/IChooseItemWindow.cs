namespace Storylamp.Game.Story;

/// <summary>Shows choices as items; the mediator "ChooseItemWindowMediator". The item taken comes as "ChoiceSelected".</summary>
public interface IChooseItemWindow
{
    const string MediatorName = "ChooseItemWindowMediator";

    bool isCurrentlyActive { get; }

    /// <summary>Opens the window, still without items.</summary>
    void Show(string caption);

    /// <summary>Shows the items that the answers name; false when it has no place for so many.</summary>
    bool TryShowChoices(ChoicesCmdDataVO choices);

    /// <summary>Lets the player choose again after a choice that could not be paid.</summary>
    void SetClickable(bool isClickable);

    /// <param name="selectedChoiceIndex">The item that goes last; -1 for none.</param>
    /// <param name="onComplete">Runs when the window is gone.</param>
    void Hide(int selectedChoiceIndex, Action? onComplete = null);

    /// <summary>Makes room for the player's closet, which brings the window back when it closes.</summary>
    void TemporarilyFadeOut(Action? onComplete = null);
}
