/*
 * Saved state of the sale: the running broadcast with its config, the packs on offer, and the
 * counters that go with them. When two saves meet, Add keeps one whole record, the one that got
 * further, instead of mixing fields of both.
 */
using Storylamp.Game.Sync;

namespace Storylamp.Game.LiveOps.Offers;

public sealed class NeverendingSaleProxyVO : IGiftsRecord
{
    [SaveStateProperty]
    public bool neverendingSaleIsActive;

    [SaveStateProperty]
    public string? neverendingSaleBroadcastId;

    [SaveStateProperty]
    public NeverendingSaleConfigVO? neverendingSaleConfig;

    [SaveStateProperty]
    public List<string>? neverendingSaleBroadcastIds;

    [SaveStateProperty]
    public List<NeverendingSalePackVO>? currentNeverendingSalePacks;

    [SaveStateProperty]
    public int packsCounter;

    [SaveStateProperty]
    public int neverendingSaleNextBlockId;

    /// <summary>
    /// Only ticks are saved. The setters of startDate and finishDate drop the Kind of the value and
    /// the getters read it as UTC, so assign UTC times.
    /// </summary>
    [SaveStateProperty]
    private long _neverendingSaleStartDateTicks;

    [SaveStateProperty]
    private long _neverendingSaleFinishDateTicks;

    public DateTime startDate
    {
        get => _neverendingSaleStartDateTicks.ToUtcDate();
        set => _neverendingSaleStartDateTicks = value.Ticks;
    }

    public DateTime finishDate
    {
        get => _neverendingSaleFinishDateTicks.ToUtcDate();
        set => _neverendingSaleFinishDateTicks = value.Ticks;
    }

    /// <summary>How many sales there were, and how many packs were taken in the last one.</summary>
    private (int, int) HowFar => (neverendingSaleBroadcastIds?.Count ?? 0, packsCounter - (currentNeverendingSalePacks?.Count ?? 0));

    public void Add(IGiftsRecord other)
    {
        // Tuples compare item by item, so (3, 1) beats (2, 9): the number of sales counts before
        // the packs taken. On a tie this record stays as it is.
        if (((NeverendingSaleProxyVO)other).HowFar.CompareTo(HowFar) > 0)
            SaveStateDataConverter.Copy(other, this);
    }
}
