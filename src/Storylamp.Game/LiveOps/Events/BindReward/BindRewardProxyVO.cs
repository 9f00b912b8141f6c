/*
 * Saved state of the bind reward that merges with another record of its kind, where a claim on
 * either side wins.
 */
using Storylamp.Game.Sync;

namespace Storylamp.Game.LiveOps.Events;

public sealed class BindRewardProxyVO : IGiftsRecord
{
    [SaveStateProperty]
    public bool bindRewardIsClaimed;

    [SaveStateProperty]
    public bool hasUnclaimedBindReward;

    [SaveStateProperty]
    public int bindRewardWindowSeenTimes;

    [SaveStateProperty]
    private long _bindRewardLastSeenTimeTicks;

    public DateTime bindRewardLastSeenTime
    {
        get => _bindRewardLastSeenTimeTicks.ToUtcDate();
        set => _bindRewardLastSeenTimeTicks = value.Ticks;
    }

    public void Add(IGiftsRecord other)
    {
        bindRewardIsClaimed |= ((BindRewardProxyVO)other).bindRewardIsClaimed;
        // Uses the merged flag from the line above, so a claim in either record also clears the
        // unclaimed mark.
        hasUnclaimedBindReward &= !bindRewardIsClaimed;
    }
}
