using Storylamp.Engine.Tweens;
using Storylamp.Game.LiveOps.Offers;
using Storylamp.Game.Platform;

namespace Storylamp.Game.Economy;

/// <summary>
/// Tells the player how a purchase goes: that the store lets them wait, and what came of it. The result is shown by the
/// first <see cref="UIPurchaseCompletedWindowMediator"/> that accepts it.
/// </summary>
public sealed class PurchaseProcessNotificationsMediator : Mediator
{
    public const string Name = "PurchaseProcessNotificationsMediator";

    private const double Patience = 6;

    private readonly List<UIPurchaseCompletedWindowMediator> _windows = [];
    private Tween? _watchdog;

    public PurchaseProcessNotificationsMediator(IFacade facade)
        : base(Name, facade)
    {
        On<UIPurchaseCompletedWindowMediator>(UIPurchaseCompletedWindowMediator.RegisterPurchaseCompletedWindow, _windows.Add);
        On<UIPurchaseCompletedWindowMediator>(
            UIPurchaseCompletedWindowMediator.UnregisterPurchaseCompletedWindow, window => _windows.Remove(window));
        OnAny(() => _watchdog?.Kill(),
            InitializePaymentCommand.PurchaseStarted, InitializePaymentCommand.WaitNotificationClosed,
            QeltController.PurchaseCancelled, QeltController.PurchaseSuccess, QeltController.PurchaseFailed);
        On(InitializePaymentCommand.PurchaseStarted, () =>
            _watchdog = facade.host.Tweens.Call(Patience, facade.GetCommonMessagePanelMediator().ShowRestoreMessage));
        On(InitializePaymentCommand.WaitNotificationClosed, OnWaitNotificationClosed);
        On(QeltController.PurchaseCancelled, () => facade.GetCommonMessagePanelMediator().CloseIfActive(null, withAnimation: true));
        On<QeltBankPurchaseResult>(
            QeltController.PurchaseSuccess, result => ShowResult(result, UIPurchaseCompletedWindowMediator.State.Success));
        On<QeltBankPurchaseResult>(
            QeltController.PurchaseFailed, result => ShowResult(result, UIPurchaseCompletedWindowMediator.State.Fail));
    }

    private void ShowResult(QeltBankPurchaseResult purchase, UIPurchaseCompletedWindowMediator.State state)
    {
        facade.GetCommonMessagePanelMediator().CloseIfActive(null, withAnimation: false);
        if (!purchase.TryGetExecutor(out var executor))
        {
            Ovrix.LogError("Developer payload is empty");
            return;
        }
        var window = FindWindow(executor, purchase.DeveloperPayload);
        if (window == null && !HasWindow(executor))
            return;
        facade.host.Loop.Start(async () =>
        {
            // What was paid earlier arrives at the start, before the lobby has brought the windows of its events.
            if (window == null)
                await facade.host.Loop.Until(() => (window = _windows.Find(late => late.ShouldShowFor(executor))) != null);
            if (!CanShow(window!))
                await facade.host.Loop.Until(() => CanShow(window!));
            window!.Show(executor, state, () =>
            {
                if (executor.piggyBankDiamonds > 0 && facade.GetPiggyBankProxy().IsPiggyBankPurchased())
                    SendNotification(PiggyBankProxy.ShowFinalWindow);
            });
        });
    }

    /// <summary>Results come one after another, and those of the start when there is something to show them on.</summary>
    private bool CanShow(UIPurchaseCompletedWindowMediator window) =>
        !facade.GetCurrentGameStateProxy().CheckState(CurrentGameStateProxy.Loading)
        && facade.FindSplashLoadingWindowMediator()?.GetWindow() is not { IsVisible: true }
        && !facade.GetCurrentClosableWindowStackProxy().ContainsWindow(window);

    private static bool HasWindow(PurchaseExecutor executor) =>
        executor.product is not (PurchasedProductType.Unknown or PurchasedProductType.PiggyBank);

    private UIPurchaseCompletedWindowMediator? FindWindow(PurchaseExecutor executor, string payload)
    {
        var willing = _windows.Where(window => window.ShouldShowFor(executor)).ToList();
        foreach (var other in willing.Skip(1))
        {
            Ovrix.LogError("There are two purchase result window mediators that want to show purchase result for "
                + $"{payload}:\n{other} and {willing[0]}");
        }
        if (willing.Count == 0 && HasWindow(executor))
            Ovrix.LogError("There's no window capable of showing purchase result with executor " + payload);
        return willing.FirstOrDefault();
    }

    private void OnWaitNotificationClosed()
    {
        if (facade.GetPurchaseHelperProxy().IsPurchaseInProgress())
            facade.GetCommonMessagePanelMediator().ShowRestoreMessage();
    }
}
