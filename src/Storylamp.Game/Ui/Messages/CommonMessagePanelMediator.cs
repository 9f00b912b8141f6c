using Storylamp.Game.Localization;

namespace Storylamp.Game.Ui;

/// <summary>
/// The shared message panel. It shows one message at a time; a newer one takes the older one's place, whose callback is
/// then dropped. Texts given by key are in the player's language.
/// </summary>
public class CommonMessagePanelMediator(CommonMessagePanel panel, IFacade facade) : UIWindowMediator(Name, facade)
{
    public const string Name = "CommonMessagePanelMediator";

    private Action? _onClosed;
    private bool _forceClose;
    private bool _addedToStack;

    public CommonMessagePanel panel { get; } = panel;

    private CurrentClosableWindowStackProxy windowStack => facade.GetCurrentClosableWindowStackProxy();

    public virtual void ShowMessage(
        string? message, bool isCloseButtonActive, Action? onShown = null, Action? onClosed = null, bool addToStack = false)
    {
        Open(isCloseButtonActive, onShown, onClosed, addToStack);
        panel.title.SetText(message);
        panel.Announce(message ?? "");
    }

    public virtual void ShowMessageFromKey(
        string messageKey, bool isCloseButtonActive, Action? onShown = null, Action? onClosed = null, bool addToStack = false) =>
        ShowMessage(messageKey.ToLocalized(facade), isCloseButtonActive, onShown, onClosed, addToStack);

    public virtual void ShowMessageWithTitle(
        string? message, string? title, bool isCloseButtonActive, Action? onClosed = null, Action? onShown = null)
    {
        Open(isCloseButtonActive, onShown, onClosed, addToStack: true);
        panel.title.SetText(title);
        panel.SetMessage(message);
        panel.Announce($"{title}\n{message}");
    }

    public virtual void ShowMessageWithTitleFromKey(
        string messageKey, bool isCloseButtonActive, string titleKey, Action? onClosed = null) =>
        ShowMessageWithTitle(messageKey.ToLocalized(facade), titleKey.ToLocalized(facade), isCloseButtonActive, onClosed);

    /// <summary>The player can close this message once it has fully appeared.</summary>
    public virtual void ShowClosableLocalizedMessage(
        string messageKey, Action? onShown = null, Action? onClosed = null, bool addToStack = false) =>
        ShowMessageFromKey(messageKey, false, AllowClosingThen(onShown), onClosed, addToStack);

    /// <inheritdoc cref="ShowClosableLocalizedMessage"/>
    public virtual void ShowClosableLocalizedMessageWithTitle(
        string titleKey, string messageKey, Action? onShown = null, Action? onClosed = null) =>
        ShowMessageWithTitle(
            messageKey.ToLocalized(facade), titleKey.ToLocalized(facade), false, onClosed, AllowClosingThen(onShown));

    /// <summary>Takes the panel away without telling whoever waits for its end.</summary>
    public void ForceHidePanel()
    {
        _onClosed = null;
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

    public override bool CanCloseNow() => _forceClose || panel.closeButton!.IsVisible;

    public override bool HasAnotherCloseButton() => panel.closeButton != null;

    public void SetCloseButtonActive(bool isActive) => panel.closeButton!.IsVisible = isActive;

    public void PutOnTop() => panel.PutOnTop();

    public void OnBackPressed()
    {
        if (_addedToStack)
            SendNotification(ApplicationEvents.BackAreaPressed);
    }

    public override void OnRemove() => panel.Destroy();

    private Action AllowClosingThen(Action? onShown) => () =>
    {
        SetCloseButtonActive(true);
        onShown?.Invoke();
    };

    private void Open(bool isCloseButtonActive, Action? onShown, Action? onClosed, bool addToStack)
    {
        _addedToStack = addToStack;
        _onClosed = onClosed;
        _forceClose = false;
        panel.SetMessage(null);
        panel.warningContent.IsVisible = true;
        panel.waitingContent.IsVisible = false;
        SetCloseButtonActive(isCloseButtonActive);
        if (addToStack)
            windowStack.AddWindowToStack(this);
        panel.closableWindow.FadeIn(onShown);
        PutOnTop();
    }

    private void CloseWithAnimation(Action? onComplete, bool withAnimation)
    {
        windowStack.RemoveWindowFromStack(this);
        panel.closableWindow.FadeOut(!withAnimation, onComplete);
        // Taken first: the callback may open the next message, which brings a callback of its own.
        var onClosed = _onClosed;
        _onClosed = null;
        onClosed?.Invoke();
    }
}
