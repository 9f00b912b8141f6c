/*
 * Keeps the countdown to the next key in step with the keys, the subscription and the clock. Each
 * notification given to OnAny, the one-second tick among them, leads to Refresh, which lets the
 * keys proxy start or end the countdown before it draws what is left. Hiding works on separate
 * levels: the splash switches the panel's visibility, SetClear its opacity, and Refresh and Close
 * only the countdown inside it.
 */
using System.Globalization;
using Storylamp.Game.Sync;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Economy;

public sealed class KeyRestorationTimerPanelMediator : UIWindowMediator
{
    public const string Name = "KeyRestorationTimerPanelMediator";

    private readonly KeyRestorationTimerPanel _panel;

    public KeyRestorationTimerPanelMediator(KeyRestorationTimerPanel panel, IFacade facade)
        : base(Name, facade)
    {
        _panel = panel;
        On(SplashLoadingWindowMediator.ShowSplashEvent, () => SetWindowActive(false));
        On(SplashLoadingWindowMediator.HideSplashEvent, () => SetWindowActive(true));
        OnAny(Refresh,
            PlayerMonetaryDataProxy.KeysQuantityChanged, KeysRestorationProxy.KeysRestorationProxyDataChanged,
            CurrentGameStateProxy.GameStateChanged, TickerCommand.OneSecondHasPassed, GameStateProxy.OnStateChanged,
            SubscriptionsMediator.OnSubscriptionActivated, SubscriptionsMediator.OnSubscriptionExpired,
            SubscriptionsMediator.SubscriptionsInitialized);
    }

    public override void SetWindowActive(bool active) => _panel.IsVisible = active;

    /// <summary>Lets a window shine through that shows the keys itself.</summary>
    public void SetClear(bool isClear) => _panel.Opacity = isClear ? 0 : 1;

    public void PutOnTop() => _panel.PutOnTop();

    public override void Close(Action? onComplete = null)
    {
        _panel.Countdown.IsVisible = false;
        onComplete?.Invoke();
    }

    public override void OnRemove() => _panel.Destroy();

    private void Refresh()
    {
        var restoration = facade.GetKeysRestorationProxy();
        // A change here sends KeysRestorationProxyDataChanged, which leads back to Refresh; by
        // then the state fits, so nothing more is sent and there is no loop.
        restoration.UpdateIsRestoring();
        _panel.Countdown.IsVisible = restoration.isRestoring;
        if (!restoration.isRestoring)
            return;
        _panel.Countdown.Classes.Set("subscriber", facade.GetPremiumSubscriptionProxy().HasActiveSubscription());
        // Must come before the time is read, as the time left is worked out from this interval.
        restoration.RefreshVariablesWithAnalyticsService();
        var left = restoration.GetDisplayedRestorationTimeLeft();
        // Whole hours are counted past a day: 26 h 5 min 3 s gives 26:05:03, where left.Hours
        // would give 2.
        _panel.TimeText.Text = string.Create(
            CultureInfo.InvariantCulture, $"{(int)left.TotalHours}:{left.Minutes:D2}:{left.Seconds:D2}");
        _panel.TimeLeft.Value = restoration.CalculateRestorationTimeLeftNormalized(left);
    }
}
