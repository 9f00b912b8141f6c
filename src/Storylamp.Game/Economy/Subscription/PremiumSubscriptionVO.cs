using Storylamp.Game.Sync;

namespace Storylamp.Game.Economy;

/// <summary>When the subscription last paid its diamonds, and when it was offered.</summary>
public sealed class PremiumSubscriptionVO
{
    [SaveStateProperty]
    private long _premiumSubscriptionRewardCollectedDateTicks;

    [SaveStateProperty]
    private long _premiumSubscriptionOfferFirstViewedTicks;

    [SaveStateProperty]
    private long _premiumSubscriptionOfferLastViewedTicks;

    public DateTime rewardCollectedDate
    {
        get => new(_premiumSubscriptionRewardCollectedDateTicks, DateTimeKind.Utc);
        set => _premiumSubscriptionRewardCollectedDateTicks = value.Ticks;
    }

    public DateTime offerFirstViewed
    {
        get => new(_premiumSubscriptionOfferFirstViewedTicks, DateTimeKind.Utc);
        set => _premiumSubscriptionOfferFirstViewedTicks = value.Ticks;
    }

    public DateTime offerLastViewed
    {
        get => new(_premiumSubscriptionOfferLastViewedTicks, DateTimeKind.Utc);
        set => _premiumSubscriptionOfferLastViewedTicks = value.Ticks;
    }
}
