using Storylamp.Game.Sync;

namespace Storylamp.Game.LiveOps.Events;

public sealed class BindRewardProxyVO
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
        get => new(_bindRewardLastSeenTimeTicks, DateTimeKind.Utc);
        set => _bindRewardLastSeenTimeTicks = value.Ticks;
    }
}
