/*
 * Binds one ShopAdsViewPanelV2 to the ads proxy: a click starts a video, and Refresh copies the
 * proxy's state into the panel, each second and when the remaining videos are reset.
 */
using Storylamp.Engine.Controls;
using Storylamp.Game.Core;

namespace Storylamp.Game.Ads;

/// <summary>Keeps a panel with the day's videos true while it is seen.</summary>
public sealed class WatchAdsPanelMediator : Mediator
{
    private readonly ShopAdsViewPanelV2 _panel;

    public WatchAdsPanelMediator(string name, ShopAdsViewPanelV2 panel, IFacade facade)
        : base(name, facade)
    {
        _panel = panel;
        panel.WatchButton.Click += (_, _) => facade.GetAdsShowSaveDataProxy().WatchRewardedAd();
        Presence.Watch(panel, Refresh, () => { });
        OnAny(Refresh, TickerCommand.OneSecondHasPassed, AdsShowSaveDataProxy.OnAdsRemainingsReset);
    }

    private void Refresh()
    {
        // A hidden panel is left as it is, so ticks cost next to nothing then.
        if (!_panel.IsEffectivelyVisible)
            return;
        var ads = facade.GetAdsShowSaveDataProxy();
        var (canWatch, subscription) = (ads.CanWatchRightNow(), facade.GetPremiumSubscriptionProxy());
        _panel.SetWatchButtonActive(canWatch);
        _panel.UpdateViewCounter(ads.GetWatchedCount(), ads.GetTotalAvailableAdsCount());
        _panel.UpdateReward(subscription.CalculateReward(ads.GetCurrentAdsReward()));
        _panel.SetSubscriptionIconActive(subscription.HasActiveSubscription());
        // SetWatchButtonActive hides the timer while a video can be watched, so its text matters
        // only otherwise.
        if (!canWatch)
            _panel.UpdateTimer(ads.GetRemainingTimeTillNextWatch());
    }
}
