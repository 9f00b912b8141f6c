/*
 * Stands in for the field in which a name is entered, and records its caption and suggestion.
 */
using Storylamp.Game.Story;

namespace Storylamp.Game.Tests.Story.Silent;

internal sealed class SilentNameInput(SilentStage stage, IFacade facade) : Mediator(INameInput.MediatorName, facade), INameInput
{
    private string _defaultName = "";

    public void Show(string caption, string defaultName)
    {
        // Kept because cancelling answers with the suggested name, just as if it had been entered.
        _defaultName = defaultName;
        stage.Show($"[name] {caption} ({defaultName})");
    }

    public void Close(Action? onComplete = null) => onComplete?.Invoke();

    public void OnCancelNameEntering() => SendNotification(ApplyInputFieldReturnValueCommand.Name, _defaultName);
}
