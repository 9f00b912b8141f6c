using Storylamp.Game.Story;

namespace Storylamp.Game.Tests.Story.Silent;

internal sealed class SilentNameInput(SilentStage stage, IFacade facade) : Mediator(INameInput.MediatorName, facade), INameInput
{
    public void Show(string caption, string defaultName) => stage.Show($"[name] {caption} ({defaultName})");

    public void Close(Action? onComplete = null) => onComplete?.Invoke();
}
