/*
 * Ties a result window to the stack of closable windows and to a callback for its end. Show stores
 * the callback, applies the state and registers the window before the fade; Close waits for the
 * fade, then runs its own onComplete, leaves the stack and calls the stored callback last.
 * Subclasses supply the fades.
 */
using Storylamp.Game.Ui;

namespace Storylamp.Game.Economy;

/// <summary>What all results of purchases have in common: their words, their place on the stack, how they end.</summary>
public abstract class PurchaseResultMediator<TView> : UIPurchaseCompletedWindowMediator where TView : UIPurchaseCompletedWindow
{
    private Action? _onClose;

    protected PurchaseResultMediator(string name, TView window, IFacade facade)
        : base(name, facade)
    {
        this.window = window;
        if (window.closeButton is { } button)
            button.Click += (_, _) => Close();
    }

    public TView window { get; }

    public override void Show(State state, Action? onClose)
    {
        _onClose = onClose;
        ApplyState(state);
        facade.GetCurrentClosableWindowStackProxy().AddWindowToStack(this);
        WindowFadeIn(null);
        window.PutOnTop();
    }

    public override void Show(PurchaseExecutor executor, State state, Action? onClose) => Show(state, onClose);

    public override void Close(Action? onComplete = null) => WindowFadeOut(() =>
    {
        onComplete?.Invoke();
        facade.GetCurrentClosableWindowStackProxy().RemoveWindowFromStack(this);
        // Cleared before the call, so that a callback which shows this window again does not lose
        // the new one.
        var onClose = _onClose;
        _onClose = null;
        onClose?.Invoke();
    });

    public override void Abandon()
    {
        // Close reads the field only after the fade, so clearing it here keeps the callback from
        // running.
        _onClose = null;
        Close();
    }

    public override void OnRemove()
    {
        base.OnRemove();
        window.Destroy();
    }

    protected abstract void WindowFadeIn(Action? onComplete);

    /// <summary>
    /// Must invoke onComplete when done: leaving the stack and the stored callback both depend on
    /// it.
    /// </summary>
    protected abstract void WindowFadeOut(Action? onComplete);

    protected virtual void ApplyState(State state)
    {
        window.texts?.Show(state);
        if (window.closeButton is { } button)
            Localized.SetKey(button, state == State.Fail ? "#button_ok" : "#purchase_button_collect");
        _lastState = state;
    }
}
