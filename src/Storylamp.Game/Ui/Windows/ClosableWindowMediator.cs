namespace Storylamp.Game.Ui;

/// <summary>
/// The usual behaviour of a window that the player can close: it fades in on top, stands on the stack of closable
/// windows while it is open, and its close button closes it. Its view is removed with the mediator.
/// </summary>
public abstract class ClosableWindowMediator<TView> : UIWindowMediator, IOpenableWindow where TView : UIWindow
{
    protected ClosableWindowMediator(string name, TView window, IFacade facade)
        : base(name, facade)
    {
        this.window = window;
        if (window.closeButton is { } button)
            button.Click += (_, _) => Close();
    }

    public TView window { get; }

    private ClosableWindow closableWindow => window.closableWindow
        ?? throw new InvalidOperationException($"{typeof(TView).Name} has no ClosableWindow around its content.");

    public virtual void Show(Action? onShown = null)
    {
        facade.GetCurrentClosableWindowStackProxy().AddWindowToStack(this);
        window.PutOnTop();
        closableWindow.FadeIn(onShown);
    }

    public override void Close(Action? onComplete = null)
    {
        facade.GetCurrentClosableWindowStackProxy().RemoveWindowFromStack(this);
        closableWindow.FadeOut(false, onComplete);
    }

    /// <summary>Closes without a movement, as where something else opens in its place.</summary>
    protected void CloseAtOnce(Action? onComplete = null)
    {
        facade.GetCurrentClosableWindowStackProxy().RemoveWindowFromStack(this);
        closableWindow.FadeOut(true, onComplete);
    }

    public override void SetWindowActive(bool active) => window.IsVisible = active;

    public override bool HasAnotherCloseButton() => window.closeButton is { IsVisible: true };

    public override void OnRemove() => window.Destroy();
}
