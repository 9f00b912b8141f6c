namespace Storylamp.Game.Economy;

/// <summary>Shows what the player gets as a row of items, which fly to their counters when the player collects them.</summary>
public abstract class ItemsResultMediator<TView>(string name, TView window, IFacade facade)
    : PurchaseResultMediator<TView>(name, window, facade) where TView : ItemsResultWindow
{
    private bool _isMoving;

    private PurchasedItemsAnimation ItemsAnimation { get; } = new(facade, window.Items, window.Counters, window.Sky);

    public override bool CanCloseNow() => !_isMoving;

    public override void Show(PurchaseExecutor executor, State state, Action? onClose) =>
        ShowWithItems(GetItemsForPurchase(executor), state, onClose);

    public virtual void ShowWithItems(IReadOnlyList<PurchaseItemVO>? items, State state, Action? onClose)
    {
        if (items == null || items.Count == 0 || items.Count > PurchasedItemsAnimation.SupportedElementsNum)
        {
            Ovrix.LogError($"Incorrect displayed items ({items?.Count}). Purchase state window will not be shown.");
            return;
        }
        window.PutItemsOnPanel();
        ItemsAnimation.ResetSequence(items, state == State.Fail);
        Show(state, onClose);
    }

    public override void Close(Action? onComplete = null)
    {
        if (_isMoving)
            return;
        _isMoving = true;
        base.Close(() =>
        {
            if (_lastState != State.Fail)
                ItemsAnimation.SetTopMenuPanelMediatorVisibility(true);
            window.IsVisible = false;
            _isMoving = false;
            onComplete?.Invoke();
        });
    }

    protected virtual IReadOnlyList<PurchaseItemVO> GetItemsForPurchase(PurchaseExecutor executor) => executor.GetItems();

    protected override void WindowFadeIn(Action? onComplete)
    {
        _isMoving = true;
        Await(window.FadeIn(), () =>
        {
            _isMoving = false;
            onComplete?.Invoke();
        });
    }

    protected override void WindowFadeOut(Action? onComplete)
    {
        if (_lastState == State.Fail)
        {
            Await(window.FadeOut(), () => onComplete?.Invoke());
            return;
        }
        window.TakeItemsOffPanel();
        facade.GetSoundEffectsMediator().Play("coins");
        Await(window.ShrinkWhile(ItemsAnimation.SuccessAnimation()), () => onComplete?.Invoke());
    }

    /// <summary>Goes on also when something stops the animation, so that the window never stays half open.</summary>
    private void Await(Task animation, Action next) => facade.host.Loop.Start(async () =>
    {
        await animation;
        next();
    });
}
