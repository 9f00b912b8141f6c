using Storylamp.Game.Localization;
using Storylamp.Game.Story;
using Storylamp.Game.Ui;

namespace Storylamp.Game.StoryView;

/// <summary>Asks for a name and hands it over once.</summary>
public sealed class NameInputMediator : Mediator, INameInput
{
    public const string Name = INameInput.MediatorName;

    private readonly NameInputWindow _window;
    private bool _isAsking;

    public NameInputMediator(NameInputWindow window, IFacade facade)
        : base(Name, facade)
    {
        _window = window;
        window.NameEntered += () => HandOver(window.InputField.Text);
        window.Confirmed += () => HandOver(window.InputField.Text is { Length: > 0 } typed ? typed : window.InputField.PlaceholderText);
    }

    public override void OnRemove() => _window.Destroy();

    public void Show(string caption, string defaultName)
    {
        _window.Caption.SetText(caption.ToUpperUsingCurrentCulture(facade));
        _window.InputField.PlaceholderText = defaultName;
        _window.InputField.Text = "";
        _window.FadeIn(() => _isAsking = true);
    }

    public void Close(Action? onComplete = null) => _window.FadeOut(onComplete);

    private void HandOver(string? name)
    {
        if (!_isAsking || string.IsNullOrEmpty(name))
            return;
        _isAsking = false;
        _window.IsHitTestVisible = false;
        facade.GetPlayerPlaythroughProgressProxy().SetLastEngagedBook(facade.GetCurrentChapterManifestProxy().manifest.GetFullId());
        SendNotification(ApplyInputFieldReturnValueCommand.Name, name);
    }
}
