using Storylamp.Game.Sync;

namespace Storylamp.Game.LiveOps.Events;

public sealed class WheelOfFortuneVo : IStockRecord
{
    [SaveStateProperty("wheel_of_fortune_first_session")]
    public string firstSession = "";

    [SaveStateProperty("wheel_of_fortune_config")]
    public WofConfig? config;

    [SaveStateProperty("wheel_of_fortune_paid_spin_count")]
    public int paidSpinCount;

    [SaveStateProperty("wheel_of_fortune_prepaid_spin")]
    public WofPrepaidSpin? prepaidSpin;

    /// <summary>The day on which the lobby last offered a spin by itself. Each device does so.</summary>
    public DateTime offeredDay;

    [SaveStateProperty("wheel_of_fortune_next_free_spin")]
    private long _nextFreeSpinTicks;

    public DateTime nextFreeSpin
    {
        get => _nextFreeSpinTicks.ToUtcDate();
        set => _nextFreeSpinTicks = value.Ticks;
    }

    public IEnumerable<string> Stock => Spins.Select(NameOf);

    /// <summary>The spins that were paid for and not yet made, in their order.</summary>
    private IEnumerable<WofPrepaidSpin> Spins
    {
        get
        {
            for (var spin = prepaidSpin; spin != null; spin = spin.next)
                yield return spin;
        }
    }

    public void Add(IGiftsRecord other)
    {
        var theirs = (WheelOfFortuneVo)other;
        // From each free spin on, those that are paid are counted anew.
        if ((theirs._nextFreeSpinTicks, theirs.paidSpinCount).CompareTo((_nextFreeSpinTicks, paidSpinCount)) > 0)
            (_nextFreeSpinTicks, paidSpinCount) = (theirs._nextFreeSpinTicks, theirs.paidSpinCount);
        Put([.. Spins, .. theirs.Spins]);
    }

    public void Keep(Func<string, int> countLeft) =>
        Put([.. Spins.GroupBy(NameOf).SelectMany(alike => alike.Take(countLeft(alike.Key)))]);

    private static string NameOf(WofPrepaidSpin spin) => $"{WofPrepaidSpin.Counted} {spin.payment}";

    private void Put(List<WofPrepaidSpin> spins)
    {
        for (var i = 0; i < spins.Count; i++)
            spins[i].next = spins.ElementAtOrDefault(i + 1);
        prepaidSpin = spins.FirstOrDefault();
    }
}
