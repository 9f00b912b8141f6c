using Storylamp.Game.Ads;
using Storylamp.Game.Analytics;
using Storylamp.Game.LiveOps.Offers;
using Storylamp.Game.Platform;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>A small gift that comes back some hours after it was taken; a video makes it larger.</summary>
public sealed class DailyRewardAchievement(string name, string textKey, int reward, int adReward, IFacade facade)
    : Achievement(name, textKey, reward, maxStage: 1, TickerCommand.OneSecondHasPassed, facade)
{
    /// <summary>Said of a claim that a video has paid for.</summary>
    public const string ClaimTypeAds = "ClaimTypeAds";

    private const string Source = "daily_reward";

    public static readonly TimeSpan DailyRewardTime = TimeSpan.FromHours(6);

    private bool? _lastCompletedState;

    /// <summary>What it pays after a video.</summary>
    public int adDiamondsReward => facade.GetPremiumSubscriptionProxy().CalculateReward(adReward);

    /// <summary>The time until it can be taken again; not positive when it can be taken now.</summary>
    public TimeSpan remainingTime => DailyRewardTime - (Now() - Record.lastClaimedDailyReward);

    public override int currentStage => remainingTime <= TimeSpan.Zero ? 1 : 0;

    public override bool isClaimed => false;

    public override double GetProgress() => Math.Clamp(1 - remainingTime / DailyRewardTime, 0, 1);

    public override void Claim() => Take(diamondsReward, AddCurrencyObjectId.DailyReward, null);

    public void ClaimAdReward() => Take(adDiamondsReward, AddCurrencyObjectId.DailyRewardAd, ClaimTypeAds);

    /// <summary>Tells each second that less time is left, and once that none is.</summary>
    public override void HandleNotification(INotification notification)
    {
        var wasCompleted = _lastCompletedState ?? isCompleted;
        _lastCompletedState = isCompleted;
        if (!wasCompleted)
            AnnounceProgress();
    }

    private void Take(int diamonds, AddCurrencyObjectId reason, string? claimType)
    {
        if (isCompleted)
        {
            var now = Now();
            Pay(diamonds, Source, reason, PiggyBankProxy.RewardType.Daily, () => Record.lastClaimedDailyReward = now,
                CurrencyTrackingProxy.NameGift(now, $"{Source} {now.Hour / DailyRewardTime.Hours}"), claimType);
        }
    }

    private DateTime Now() => facade.GetTimeServerProxy().GetUtcDateNow();
}
