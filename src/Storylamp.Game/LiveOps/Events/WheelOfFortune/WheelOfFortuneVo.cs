using Storylamp.Game.Sync;

namespace Storylamp.Game.LiveOps.Events;

public sealed class WheelOfFortuneVo : IGiftsRecord
{
    [SaveStateProperty("wheel_of_fortune_first_session")]
    public string firstSession = "";

    [SaveStateProperty("wheel_of_fortune_config")]
    public WofConfig? config;

    [SaveStateProperty("wheel_of_fortune_paid_spin_count")]
    public int paidSpinCount;

    [SaveStateProperty("wheel_of_fortune_prepaid_spin")]
    public WofPrepaidSpin? prepaidSpin;

    [SaveStateProperty("wheel_of_fortune_next_free_spin")]
    private long _nextFreeSpinTicks;

    public DateTime nextFreeSpin
    {
        get => _nextFreeSpinTicks.ToUtcDate();
        set => _nextFreeSpinTicks = value.Ticks;
    }

    public void Add(IGiftsRecord other)
    {
        var theirs = (WheelOfFortuneVo)other;
        _nextFreeSpinTicks = Math.Max(_nextFreeSpinTicks, theirs._nextFreeSpinTicks);
        if (theirs.paidSpinCount > paidSpinCount)
            (paidSpinCount, prepaidSpin) = (theirs.paidSpinCount, theirs.prepaidSpin);
    }
}
