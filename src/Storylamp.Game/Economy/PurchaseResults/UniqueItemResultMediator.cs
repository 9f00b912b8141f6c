namespace Storylamp.Game.Economy;

/// <summary>The result of buying one special thing, in a window that has a <see cref="Ui.ClosableWindow"/> around its content.</summary>
public abstract class UniqueItemResultMediator<TView>(string name, TView window, IFacade facade)
    : PurchaseResultMediator<TView>(name, window, facade) where TView : UniqueItemResultWindow
{
    protected override void ApplyState(State state)
    {
        base.ApplyState(state);
        window.SetItemVisible(state != State.Fail);
    }

    protected override void WindowFadeIn(Action? onComplete) => window.closableWindow!.FadeIn(onComplete);

    protected override void WindowFadeOut(Action? onComplete) => window.closableWindow!.FadeOut(false, onComplete);
}
