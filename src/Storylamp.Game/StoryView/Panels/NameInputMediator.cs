/*
 * Opens the name window and sends the chosen name on as a notification. Show starts a round by
 * clearing _nameSelected; a typed name, a confirmation or a tap beside the window leads to
 * HandOver, which ends the round by setting it.
 */
using Storylamp.Game.Localization;
using Storylamp.Game.Story;
using Storylamp.Game.Ui;

namespace Storylamp.Game.StoryView;

/// <summary>Asks for a name and hands it over once.</summary>
public sealed class NameInputMediator : Mediator, INameInput
{
    public const string Name = INameInput.MediatorName;

    /// <summary>Who taps on so soon has not seen that there is something to choose.</summary>
    private const double ReadingSeconds = 3;

    private readonly NameInputWindow _window;
    private bool _nameSelected = true;
    /// <summary>
    /// Infinity stands for a window that has not finished fading in: the elapsed time is then
    /// negative infinity, and Take refuses even a wait of 0.
    /// </summary>
    private double _shownAt = double.PositiveInfinity;

    public NameInputMediator(NameInputWindow window, IFacade facade)
        : base(Name, facade)
    {
        _window = window;
        // Passes the text without falling back on the default name, so HandOver ignores an empty
        // field.
        window.NameEntered += () => HandOver(window.InputField.Text);
        window.Confirmed += () => Take(secondsToSee: 0);
    }

    public override void OnRemove() => _window.Destroy();

    public void Show(string caption, string defaultName)
    {
        (_nameSelected, _shownAt) = (false, double.PositiveInfinity);
        _window.Caption.SetText(caption.ToUpperUsingCurrentCulture(facade));
        _window.InputField.PlaceholderText = defaultName;
        _window.InputField.Text = "";
        _window.FadeIn(() => _shownAt = facade.host.Loop.UnscaledTime);
    }

    public void Close(Action? onComplete = null) => _window.FadeOut(onComplete);

    /// <summary>Called for a tap beside the window, which may have missed the field.</summary>
    public void OnCancelNameEntering()
    {
        if (!_window.LeaveHalfName())
            Take(ReadingSeconds);
    }

    private void Take(double secondsToSee)
    {
        // Shown at second 20, a tap beside the window at 22 is ignored and one at 23 counts. An
        // empty field yields the default name.
        if (facade.host.Loop.UnscaledTime - _shownAt >= secondsToSee)
            HandOver(_window.InputField.Text is { Length: > 0 } typed ? typed : _window.InputField.PlaceholderText);
    }

    private void HandOver(string? name)
    {
        if (_nameSelected || string.IsNullOrEmpty(name))
            return;
        _nameSelected = true;
        // Stops input without closing the window; the next FadeIn switches it on again.
        _window.IsHitTestVisible = false;
        facade.GetPlayerPlaythroughProgressProxy().SetLastEngagedBook(facade.GetCurrentChapterManifestProxy().manifest.GetFullId());
        SendNotification(ApplyInputFieldReturnValueCommand.Name, name);
    }
}
