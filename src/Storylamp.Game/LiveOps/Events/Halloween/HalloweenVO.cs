/*
 * Keeps the saved state of the quiz event: its dates, its config, the player's progress and the
 * coupon. Dates are saved as ticks and reached through the UTC properties. When two saves meet,
 * Add compares them by HowFar and takes over the whole other record if that one is further on;
 * nothing is merged field by field.
 */
using Storylamp.Game.Sync;

namespace Storylamp.Game.LiveOps.Events;

public sealed class HalloweenVO : IGiftsRecord
{
    [SaveStateProperty]
    public string halloweenLastPromoShownForBroadcastId = "";

    [SaveStateProperty]
    public string halloweenBroadcastId = "";

    [SaveStateProperty]
    public HalloweenConfigVO? halloweenConfig;

    [SaveStateProperty]
    public List<string> halloweenBroadcastIds = [];

    [SaveStateProperty]
    public State halloweenState;

    /// <summary>What the event was at when its time ran out, by a clock that may turn out to have been ahead.</summary>
    [SaveStateProperty]
    public State halloweenStateAtEnd;

    /// <summary>
    /// The setters store bare ticks without converting, so a date must be in UTC before it is set.
    /// </summary>
    [SaveStateProperty]
    private long _halloweenActivationDateTicks;

    [SaveStateProperty]
    private long _halloweenDeactivationDateTicks;

    [SaveStateProperty]
    private long _couponBoughtDateTicks;

    [SaveStateProperty]
    public int halloweenEarnedDiscountPercent;

    [SaveStateProperty]
    public int halloweenRightAnswersNum;

    [SaveStateProperty]
    public int halloweenCurrentQuestionIndex;

    [SaveStateProperty]
    public string halloweenCouponBookId = "";

    public DateTime activationDate
    {
        get => _halloweenActivationDateTicks.ToUtcDate();
        set => _halloweenActivationDateTicks = value.Ticks;
    }

    public DateTime deactivationDate
    {
        get => _halloweenDeactivationDateTicks.ToUtcDate();
        set => _halloweenDeactivationDateTicks = value.Ticks;
    }

    public DateTime couponBoughtDate
    {
        get => _couponBoughtDateTicks.ToUtcDate();
        set => _couponBoughtDateTicks = value.Ticks;
    }

    public string Worth => $"{HowFar}";

    /// <summary>How many of these events there were, and what the player has done in the last one.</summary>
    private (int, bool, State, int) HowFar => (
        halloweenBroadcastIds.Count, halloweenState == State.IsNotActive, halloweenState, halloweenCurrentQuestionIndex);

    /// <summary>
    /// The first difference decides, and a tie keeps this record. With two broadcasts each, (2,
    /// true, IsNotActive, 0) beats (2, false, CouponIsNotBought, 5), so a finished event is not
    /// reopened by an older save.
    /// </summary>
    public void Add(IGiftsRecord other)
    {
        if (((HalloweenVO)other).HowFar.CompareTo(HowFar) > 0)
            SaveStateDataConverter.Copy(other, this);
    }

    public enum State
    {
        /// <summary>
        /// HowFar compares these numbers, so they must rise with progress. IsNotActive is the
        /// lowest, which is why HowFar puts a flag for it before the state.
        /// </summary>
        IsNotActive = 0,
        QuizIsNotStarted = 1,
        QuizIsInProgress = 2,
        CouponIsNotBought = 3,
        CouponIsNotApplied = 4,
        CouponIsApplied = 5,
    }
}
