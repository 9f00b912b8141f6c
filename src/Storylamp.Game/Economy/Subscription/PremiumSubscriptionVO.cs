/*
 * Keeps three moments of the premium subscription as ticks in the saved state and hands them out
 * as UTC dates. The setters store the ticks of a date without converting it, so callers have to
 * pass UTC. Merging with another record through Add touches the reward date only; both offer dates
 * stay as this record has them.
 */
using Storylamp.Game.Sync;

namespace Storylamp.Game.Economy;

/// <summary>When the subscription last paid its diamonds, and when it was offered.</summary>
public sealed class PremiumSubscriptionVO : IGiftsRecord
{
    [SaveStateProperty]
    private long _premiumSubscriptionRewardCollectedDateTicks;

    [SaveStateProperty]
    private long _premiumSubscriptionOfferFirstViewedTicks;

    [SaveStateProperty]
    private long _premiumSubscriptionOfferLastViewedTicks;

    public DateTime rewardCollectedDate
    {
        get => _premiumSubscriptionRewardCollectedDateTicks.ToUtcDate();
        set => _premiumSubscriptionRewardCollectedDateTicks = value.Ticks;
    }

    public DateTime offerFirstViewed
    {
        get => _premiumSubscriptionOfferFirstViewedTicks.ToUtcDate();
        set => _premiumSubscriptionOfferFirstViewedTicks = value.Ticks;
    }

    public DateTime offerLastViewed
    {
        get => _premiumSubscriptionOfferLastViewedTicks.ToUtcDate();
        set => _premiumSubscriptionOfferLastViewedTicks = value.Ticks;
    }

    /// <summary>
    /// The later collection wins: 500 ticks here and 800 there leave 800. The argument must be
    /// another PremiumSubscriptionVO, as the cast throws for any other record.
    /// </summary>
    public void Add(IGiftsRecord other) => _premiumSubscriptionRewardCollectedDateTicks = Math.Max(
        _premiumSubscriptionRewardCollectedDateTicks, ((PremiumSubscriptionVO)other)._premiumSubscriptionRewardCollectedDateTicks);
}
