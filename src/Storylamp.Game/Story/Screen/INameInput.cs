namespace Storylamp.Game.Story;

/// <summary>
/// Asks for a name; the mediator "NameInput". The name comes as the body of "ApplyInputFieldReturnValueCommand".
/// </summary>
public interface INameInput
{
    const string MediatorName = "NameInput";

    void Show(string caption, string defaultName);

    void Close(Action? onComplete = null);

    /// <summary>The player tapped beside the field: what is typed counts, or else the default name.</summary>
    void OnCancelNameEntering();
}
