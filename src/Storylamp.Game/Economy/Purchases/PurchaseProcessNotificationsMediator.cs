using Storylamp.Engine.Tweens;
using Storylamp.Game.Platform;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Economy;

/// <summary>
/// Tells the player how a purchase goes: that the store lets them wait, and what came of it. The result is shown by the
/// window that the <see cref="Seller"/> has named; at the next start if the game has ended before.
/// </summary>
public sealed class PurchaseProcessNotificationsMediator : Mediator
{
    public const string Name = "PurchaseProcessNotificationsMediator";

    private const double Patience = 6;

    /// <summary>So long must a result have stood there to be seen.</summary>
    private const double SeenSeconds = 1;

    private readonly List<UIPurchaseCompletedWindowMediator> _windows = [];
    private Tween? _watchdog;

    public PurchaseProcessNotificationsMediator(IFacade facade)
        : base(Name, facade)
    {
        On<UIPurchaseCompletedWindowMediator>(UIPurchaseCompletedWindowMediator.RegisterPurchaseCompletedWindow, _windows.Add);
        On<UIPurchaseCompletedWindowMediator>(
            UIPurchaseCompletedWindowMediator.UnregisterPurchaseCompletedWindow, window => _windows.Remove(window));
        OnAny(() => _watchdog?.Kill(),
            InitializePaymentCommand.PurchaseStarted,
            QeltController.PurchaseCancelled, QeltController.PurchaseSuccess, QeltController.PurchaseFailed);
        On(InitializePaymentCommand.PurchaseStarted, AwaitStore);
        On(InitializePaymentCommand.WaitNotificationClosed, OnWaitNotificationClosed);
        On(QeltController.PurchaseCancelled, () => facade.GetCommonMessagePanelMediator().CloseIfActive(null, withAnimation: true));
        On<QeltBankPurchaseResult>(
            QeltController.PurchaseSuccess, result => ShowResult(result, UIPurchaseCompletedWindowMediator.State.Success));
        On(QeltController.ServicesInitialized, ShowUntold);
        On<QeltBankPurchaseResult>(
            QeltController.PurchaseFailed, result => ShowResult(result, UIPurchaseCompletedWindowMediator.State.Fail));
    }

    /// <summary>A store that keeps silent is reported; one that waits for the player's answer is not.</summary>
    private void AwaitStore() => _watchdog = facade.host.Tweens.Call(Patience, () =>
    {
        if (facade.GetQeltControllerMediator().isStoreAsking)
            AwaitStore();
        else
            facade.GetCommonMessagePanelMediator().ShowRestoreMessage();
    });

    private void ShowResult(QeltBankPurchaseResult purchase, UIPurchaseCompletedWindowMediator.State state)
    {
        facade.GetCommonMessagePanelMediator().CloseIfActive(null, withAnimation: false);
        if (!purchase.TryGetExecutor(out var executor))
        {
            Ovrix.LogError("Developer payload is empty");
            return;
        }
        ShowResult(executor, state);
    }

    private void ShowUntold()
    {
        if (facade.GetPurchaseHelperProxy().proxyData.untold is { } bought)
            ShowResult(bought, UIPurchaseCompletedWindowMediator.State.Success);
    }

    private void ShowResult(PurchaseExecutor executor, UIPurchaseCompletedWindowMediator.State state)
    {
        var window = FindWindow(executor);
        var template = facade.GetSellersProxy().Find(executor.product)?.ResultWindow;
        if (window == null && template == null)
            return;
        facade.host.Loop.Start(async () =>
        {
            window ??= await LoadWindow(template!);
            if (!CanShow(window))
                await facade.host.Loop.Until(() => CanShow(window));
            window.Show(executor, state, () =>
            {
                foreach (var bonus in facade.GetSellersProxy().Bonuses)
                    bonus.OnResultSeen(executor);
            });
            await facade.host.Loop.Seconds(SeenSeconds);
            facade.GetPurchaseHelperProxy().SetUntold(null);
        });
    }

    /// <summary>Whether there is something to show a result on.</summary>
    private bool IsLoaded() => !facade.GetCurrentGameStateProxy().CheckState(CurrentGameStateProxy.Loading)
        && facade.FindSplashLoadingWindowMediator()?.GetWindow() is not { IsVisible: true };

    /// <summary>Results come one after another.</summary>
    private bool CanShow(UIPurchaseCompletedWindowMediator window) =>
        IsLoaded() && !facade.GetCurrentClosableWindowStackProxy().ContainsWindow(window);

    /// <summary>The window of what is sold only at times may not be there: the offer can be over by now.</summary>
    private async Task<UIPurchaseCompletedWindowMediator> LoadWindow(string template)
    {
        await facade.host.Loop.Until(IsLoaded);
        var name = UIPurchaseCompletedWindowMediator.NameFor(template);
        await facade.LoadWindow(template, name);
        return (UIPurchaseCompletedWindowMediator)facade.GetMediator(name)!;
    }

    private UIPurchaseCompletedWindowMediator? FindWindow(PurchaseExecutor executor)
    {
        var willing = _windows.Where(window => window.ShouldShowFor(executor)).ToList();
        foreach (var other in willing.Skip(1))
        {
            Ovrix.LogError("There are two purchase result window mediators that want to show purchase result for "
                + $"{executor.ToJson()}:\n{other} and {willing[0]}");
        }
        return willing.FirstOrDefault();
    }

    /// <summary>Whoever presses a price twice need not be told of the store that asks them already.</summary>
    private void OnWaitNotificationClosed()
    {
        if (!facade.GetPurchaseHelperProxy().IsPurchaseInProgress() || facade.GetQeltControllerMediator().isStoreAsking)
            return;
        _watchdog?.Kill();
        facade.GetCommonMessagePanelMediator().ShowRestoreMessage();
    }
}
