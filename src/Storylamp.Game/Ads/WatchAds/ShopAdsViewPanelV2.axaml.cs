using Avalonia.Controls;
using Storylamp.Game.Core;

namespace Storylamp.Game.Ads;

/// <summary>Offers the day's videos: the next one, or how long until it comes. A <see cref="WatchAdsPanelMediator"/> fills it.</summary>
public sealed partial class ShopAdsViewPanelV2 : UserControl
{
    public ShopAdsViewPanelV2() => InitializeComponent();

    public void SetSubscriptionIconActive(bool active) => SubscriptionIcon.IsVisible = active;

    public void UpdateViewCounter(int watched, int total) => ViewCounter.Text = $"{watched}/{total}";

    public void UpdateReward(int diamonds) => Reward.Text = $"+{diamonds}";

    public void UpdateTimer(TimeSpan time) => Timer.Text = time.ConvertToShortTimerText();

    public void SetWatchButtonActive(bool canWatch)
    {
        WatchParent.IsVisible = canWatch;
        TimerParent.IsVisible = !canWatch;
    }
}
