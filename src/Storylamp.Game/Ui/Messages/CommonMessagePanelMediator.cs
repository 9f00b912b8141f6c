using Storylamp.Game.Localization;

namespace Storylamp.Game.Ui;

/// <summary>
/// The shared message panel. It shows one message at a time, the newest. One that the player can close comes back until they have
/// done so, whatever took its place, unless it only answers a tap on a page that is gone; one that only lets them wait is over then,
/// and its callback dropped. Texts given by key are in the player's language.
/// </summary>
public class CommonMessagePanelMediator(CommonMessagePanel panel, IFacade facade) : UIWindowMediator(Name, facade)
{
    public const string Name = "CommonMessagePanelMediator";

    /// <summary>What the player has still to read, the latest last.</summary>
    private readonly List<Message> _unread = [];

    private Message? _shown;
    private bool _forceClose;

    public CommonMessagePanel panel { get; } = panel;

    private CurrentClosableWindowStackProxy windowStack => facade.GetCurrentClosableWindowStackProxy();

    public virtual void ShowMessage(
        string? message, bool isCloseButtonActive, Action? onShown = null, Action? onClosed = null, bool addToStack = false) =>
        Open(new Message(message, null, isCloseButtonActive, addToStack, onClosed), isCloseButtonActive, onShown);

    public virtual void ShowMessageFromKey(
        string messageKey, bool isCloseButtonActive, Action? onShown = null, Action? onClosed = null, bool addToStack = false) =>
        ShowMessage(messageKey.ToLocalized(facade), isCloseButtonActive, onShown, onClosed, addToStack);

    public virtual void ShowMessageWithTitle(
        string? message, string? title, bool isCloseButtonActive, Action? onClosed = null, Action? onShown = null, bool isAnswer = false) =>
        Open(new Message(title, message, isCloseButtonActive, IsOnStack: true, onClosed, isAnswer), isCloseButtonActive, onShown);

    public virtual void ShowMessageWithTitleFromKey(
        string messageKey, bool isCloseButtonActive, string titleKey, Action? onClosed = null, bool isAnswer = false) =>
        ShowMessageWithTitle(
            messageKey.ToLocalized(facade), titleKey.ToLocalized(facade), isCloseButtonActive, onClosed, isAnswer: isAnswer);

    /// <summary>The player can close this message once it has fully appeared.</summary>
    public virtual void ShowClosableLocalizedMessage(
        string messageKey, Action? onShown = null, Action? onClosed = null, bool addToStack = false) =>
        Open(new Message(messageKey.ToLocalized(facade), null, IsClosable: true, addToStack, onClosed), isCloseButtonActive: false, onShown);

    /// <inheritdoc cref="ShowClosableLocalizedMessage"/>
    public virtual void ShowClosableLocalizedMessageWithTitle(
        string titleKey, string messageKey, Action? onShown = null, Action? onClosed = null) =>
        Open(
            new Message(titleKey.ToLocalized(facade), messageKey.ToLocalized(facade), IsClosable: true, IsOnStack: true, onClosed),
            isCloseButtonActive: false, onShown);

    /// <summary>
    /// Takes the message away, as with the page below it, without telling whoever waits for its end. What the player has not read
    /// yet comes back, but for answers.
    /// </summary>
    public void ForceHidePanel()
    {
        PutAside();
        _unread.RemoveAll(message => message.IsAnswer);
        ForceClose(null, withAnimation: true);
    }

    public void CloseButtonPressed(Action? onComplete = null) => ForceClose(onComplete, withAnimation: true);

    public void CloseIfActive(Action? onComplete, bool withAnimation)
    {
        if (panel.IsVisible)
            ForceClose(onComplete, withAnimation);
        else
            onComplete?.Invoke();
    }

    public void ForceClose(Action? onComplete, bool withAnimation)
    {
        _forceClose = true;
        CloseWithAnimation(onComplete, withAnimation);
    }

    public override void Close(Action? onComplete = null) => CloseWithAnimation(onComplete, withAnimation: true);

    public override void Abandon() => ForceHidePanel();

    public override bool CanCloseNow() => _forceClose || panel.closeButton!.IsVisible;

    public override bool HasAnotherCloseButton() => panel.closeButton != null;

    public void SetCloseButtonActive(bool isActive) => panel.closeButton!.IsVisible = isActive;

    public void PutOnTop() => panel.PutOnTop();

    public void OnBackPressed()
    {
        if (_shown is { IsOnStack: true })
            SendNotification(ApplicationEvents.BackAreaPressed);
    }

    public override void OnRemove() => panel.Destroy();

    private void Open(Message message, bool isCloseButtonActive, Action? onShown = null)
    {
        PutAside();
        // What is told again need not be read twice.
        _unread.Remove(message);
        _shown = message;
        _forceClose = false;
        panel.SetMessage(message.Text);
        panel.title.SetText(message.Title);
        panel.warningContent.IsVisible = true;
        panel.waitingContent.IsVisible = false;
        SetCloseButtonActive(isCloseButtonActive);
        if (message.IsOnStack)
            windowStack.AddWindowToStack(this);
        panel.closableWindow.FadeIn(() =>
        {
            if (message.IsClosable)
                SetCloseButtonActive(true);
            onShown?.Invoke();
        });
        PutOnTop();
        panel.Announce(message.Text == null ? message.Title ?? "" : $"{message.Title}\n{message.Text}");
    }

    private void PutAside()
    {
        if (_shown is { IsClosable: true })
            _unread.Add(_shown);
        _shown = null;
    }

    private void CloseWithAnimation(Action? onComplete, bool withAnimation)
    {
        windowStack.RemoveWindowFromStack(this);
        // Taken first: the callback may open the next message, which brings a callback of its own.
        var closed = _shown;
        _shown = null;
        panel.closableWindow.FadeOut(!withAnimation, () =>
        {
            onComplete?.Invoke();
            if (_shown == null && _unread.LastOrDefault() is { } unread)
                Open(unread, isCloseButtonActive: false);
        });
        closed?.OnClosed?.Invoke();
    }

    /// <param name="Title">Stands alone where there is no text.</param>
    /// <param name="Text">What is told below the title.</param>
    /// <param name="IsClosable">Whether the player can close it, at once or when it has appeared.</param>
    /// <param name="IsOnStack">Whether "back" closes it, too.</param>
    /// <param name="OnClosed">Called at its end.</param>
    /// <param name="IsAnswer">Whether it only says what came of a tap, which concerns nobody once that page is gone.</param>
    private sealed record Message(string? Title, string? Text, bool IsClosable, bool IsOnStack, Action? OnClosed, bool IsAnswer = false);
}
