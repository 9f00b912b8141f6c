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
        get => _bindRewardLastSeenTimeTicks.ToUtcDate();
        set => _bindRewardLastSeenTimeTicks = value.Ticks;
    }
}
