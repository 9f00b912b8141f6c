namespace Storylamp.Game.Story;

/// <summary>
/// Asks for a name; the mediator "NameInput". The name comes as the body of "ApplyInputFieldReturnValueCommand".
/// </summary>
public interface INameInput
{
    const string MediatorName = "NameInput";

    void Show(string caption, string defaultName);

    void Close(Action? onComplete = null);
}
