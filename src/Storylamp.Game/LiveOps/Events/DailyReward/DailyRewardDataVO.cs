namespace Storylamp.Game.LiveOps.Events;

public sealed class DailyRewardDataVO
{
    /// <summary>How many rewards were claimed; also the index of the next.</summary>
    [SaveStateProperty]
    public int claimDay;

    [SaveStateProperty("dr_ticks")]
    private long _ticksDayClaimDateTime;

    public DateTime claimDateTime
    {
        get => _ticksDayClaimDateTime.ToUtcDate();
        set => _ticksDayClaimDateTime = value.Ticks;
    }
}
