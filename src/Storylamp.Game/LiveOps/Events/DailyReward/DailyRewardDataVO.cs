/*
 * Holds the saved progress of the daily reward and merges two such records into one.
 */
using Storylamp.Game.Sync;

namespace Storylamp.Game.LiveOps.Events;

public sealed class DailyRewardDataVO : IGiftsRecord
{
    /// <summary>How many rewards were claimed; also the index of the next.</summary>
    [SaveStateProperty]
    public int claimDay;

    /// <summary>
    /// The key is part of the save format.
    /// </summary>
    [SaveStateProperty("dr_ticks")]
    private long _ticksDayClaimDateTime;

    public DateTime claimDateTime
    {
        get => _ticksDayClaimDateTime.ToUtcDate();
        set => _ticksDayClaimDateTime = value.Ticks;
    }

    /// <summary>
    /// Takes the larger of each value, since adding would count the same claims twice: 3 claims on
    /// Monday and 2 on Tuesday become 3 on Tuesday. The other record must be of this type.
    /// </summary>
    public void Add(IGiftsRecord other)
    {
        var theirs = (DailyRewardDataVO)other;
        claimDay = Math.Max(claimDay, theirs.claimDay);
        _ticksDayClaimDateTime = Math.Max(_ticksDayClaimDateTime, theirs._ticksDayClaimDateTime);
    }
}
