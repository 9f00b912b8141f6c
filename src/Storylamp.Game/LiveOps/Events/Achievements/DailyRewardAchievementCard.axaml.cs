/*
 * Shows the daily gift as either progress with the time left or buttons to claim it. UpdateCard
 * reads everything anew and keeps nothing between calls, so its owner must call it again when
 * time, subscription or video changes.
 */
using Avalonia.Controls;
using Storylamp.Game.Ads;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>The small gift that comes back every few hours, or how long until then.</summary>
public sealed partial class DailyRewardAchievementCard : UserControl
{
    public DailyRewardAchievementCard() => InitializeComponent();

    public void UpdateCard(IFacade facade)
    {
        var gift = facade.GetAchievementsProxy().GetDailyReward();
        SubscriptionBadge.IsVisible = facade.GetPremiumSubscriptionProxy().HasActiveSubscription();
        Progress.Value = AchievementCard.SliderValueOf(gift.GetProgress());
        TimeLeft.Text = gift.remainingTime.ConvertToShortTimerText();
        Reward.Text = $"+{gift.diamondsReward}";
        AdReward.Text = $"+{gift.adDiamondsReward}";
        ProgressRow.IsVisible = !gift.isCompleted;
        ClaimRow.IsVisible = gift.isCompleted;
        // Without a video service the comparison with true fails, which hides the button.
        ClaimAdButton.IsVisible = facade.FindRewardedVideos()?.IsAvailable() == true;
    }
}
