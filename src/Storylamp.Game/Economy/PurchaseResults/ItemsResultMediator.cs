/*
 * Runs a result window whose items fly to the counters when they are collected. Showing checks the
 * items, lays them out through ItemsAnimation and lets the base class fade the window in; closing
 * fades it out after a failure and otherwise plays the flight. Two flags keep a close from
 * starting while the window moves, and make a new showing wait for a running close. Unloading the
 * lobby or the story cuts these animations short.
 */
using Storylamp.Game.Lobby;
using Storylamp.Game.Story;

namespace Storylamp.Game.Economy;

/// <summary>Shows what the player gets as a row of items, which fly to their counters when the player collects them.</summary>
public abstract class ItemsResultMediator<TView> : PurchaseResultMediator<TView> where TView : ItemsResultWindow
{
    private bool _isMoving;
    private bool _isClosing;

    protected ItemsResultMediator(string name, TView window, IFacade facade)
        : base(name, window, facade)
    {
        ItemsAnimation = new PurchasedItemsAnimation(facade, window.Items, window.Counters, window.Sky);
        On(UnloadLobbyCommand.UnloadLobby, LeaveAtOnce);
        On(UnloadStoryCommand.UnloadStory, LeaveAtOnce);
    }

    protected PurchasedItemsAnimation ItemsAnimation { get; }

    public override bool CanCloseNow() => !_isMoving;

    public override void Show(PurchaseExecutor executor, State state, Action? onClose) =>
        ShowWithItems(GetItemsForPurchase(executor), state, onClose);

    /// <summary>Shows the items; while the last ones are being collected, after them.</summary>
    public virtual void ShowWithItems(IReadOnlyList<PurchaseItemVO>? items, State state, Action? onClose)
    {
        // The animation looks up its scale by the count less one, so neither an empty list nor a
        // seventh item would find one among the six.
        if (items == null || items.Count == 0 || items.Count > PurchasedItemsAnimation.SupportedElementsNum)
        {
            Ovrix.LogError($"Incorrect displayed items ({items?.Count}). Purchase state window will not be shown.");
            return;
        }
        // The running close still uses the same window and will hide it at its end. The showing
        // starts over afterwards, which also repeats this check.
        if (_isClosing)
        {
            facade.host.Loop.Start(async () =>
            {
                await facade.host.Loop.Until(() => !_isClosing);
                ShowWithItems(items, state, onClose);
            });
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
        _isMoving = _isClosing = true;
        base.Close(() =>
        {
            if (_lastState != State.Fail)
                ItemsAnimation.SetTopMenuPanelMediatorVisibility(true);
            window.IsVisible = false;
            _isMoving = _isClosing = false;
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
        // The items must leave the sheet first, or they would shrink with it. SuccessAnimation is
        // built after that and so measures them where they now stand.
        window.TakeItemsOffPanel();
        facade.GetSoundEffectsMediator().Play("coins");
        Await(window.ShrinkWhile(ItemsAnimation.SuccessAnimation()), () => onComplete?.Invoke());
    }

    /// <summary>The player goes elsewhere; the items are in the wallet already.</summary>
    private void LeaveAtOnce()
    {
        if (!window.IsVisible)
            return;
        window.StopMoving();
        facade.host.Loop.Start(async () =>
        {
            // StopMoving ends a running fade, but Close does nothing until _isMoving is cleared;
            // this frame lets the code that awaits the fade do so. If a close was what ended, the
            // window is hidden by now.
            await facade.host.Loop.NextFrame();
            if (!window.IsVisible)
                return;
            Close();
            // Ends the animation that Close has just begun, so that its completion follows without
            // the flight.
            window.StopMoving();
        });
    }

    /// <summary>Goes on also when something stops the animation, so that the window never stays half open.</summary>
    private void Await(Task animation, Action next) => facade.host.Loop.Start(async () =>
    {
        await animation;
        next();
    });
}
