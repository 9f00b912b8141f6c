using System.Globalization;
using Storylamp.Game.Sync;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Economy;

public sealed class KeyRestorationTimerPanelMediator(KeyRestorationTimerPanel panel, IFacade facade)
    : UIWindowMediator(Name, facade)
{
    public const string Name = "KeyRestorationTimerPanelMediator";

    public override IReadOnlyList<string> ListNotificationInterests() =>
    [
        PlayerMonetaryDataProxy.KeysQuantityChanged, KeysRestorationProxy.KeysRestorationProxyDataChanged,
        CurrentGameStateProxy.GameStateChanged, TickerCommand.OneSecondHasPassed, GameStateProxy.OnStateChanged,
        SplashLoadingWindowMediator.HideSplashEvent, SplashLoadingWindowMediator.ShowSplashEvent,
        SubscriptionsMediator.OnSubscriptionActivated, SubscriptionsMediator.OnSubscriptionExpired,
        SubscriptionsMediator.SubscriptionsInitialized,
    ];

    public override void HandleNotification(INotification notification)
    {
        switch (notification.name)
        {
            case SplashLoadingWindowMediator.ShowSplashEvent:
                SetWindowActive(false);
                break;
            case SplashLoadingWindowMediator.HideSplashEvent:
                SetWindowActive(true);
                break;
            default:
                Refresh();
                break;
        }
    }

    public override void SetWindowActive(bool active) => panel.IsVisible = active;

    /// <summary>Lets a window shine through that shows the keys itself.</summary>
    public void SetClear(bool isClear) => panel.Opacity = isClear ? 0 : 1;

    public void PutOnTop() => panel.PutOnTop();

    public override void Close(Action? onComplete = null)
    {
        panel.Countdown.IsVisible = false;
        onComplete?.Invoke();
    }

    public override void OnRemove() => panel.Destroy();

    private void Refresh()
    {
        var restoration = facade.GetKeysRestorationProxy();
        restoration.UpdateIsRestoring();
        panel.Countdown.IsVisible = restoration.isRestoring;
        if (!restoration.isRestoring)
            return;
        restoration.RefreshVariablesWithAnalyticsService();
        var left = restoration.GetDisplayedRestorationTimeLeft();
        panel.TimeText.Text = string.Create(
            CultureInfo.InvariantCulture, $"{(int)left.TotalHours}:{left.Minutes:D2}:{left.Seconds:D2}");
        panel.TimeLeft.Value = restoration.CalculateRestorationTimeLeftNormalized(left);
    }
}
