/*
 * Keeps the saved state of one egg hunt and joins it with the state from another device. Add
 * merges two records of the same broadcast; of two different hunts, the one with the later end
 * replaces the other whole.
 */
using Storylamp.Game.Sync;

namespace Storylamp.Game.LiveOps.Events;

public sealed class EasterOfferVO : ICollectionRecord
{
    [SaveStateProperty]
    public int easterEggsCollected;

    [SaveStateProperty]
    public bool[] easterCheckpointRewardsReceived = [];

    [SaveStateProperty]
    public string easterBroadcastId = "";

    [SaveStateProperty]
    public bool easterIsActive;

    [SaveStateProperty]
    public EasterConfig? easterConfig;

    [SaveStateProperty("easter_offer_end_ticks")]
    private long _endDateTicks;

    public DateTime endDate
    {
        get => _endDateTicks.ToUtcDate();
        set => _endDateTicks = value.Ticks;
    }

    public string Collection => $"eggs {easterBroadcastId}";

    public int Collected
    {
        get => easterEggsCollected;
        set => easterEggsCollected = value;
    }

    /// <summary>
    /// Leaves easterEggsCollected alone when both records are of the same hunt. A different hunt
    /// that ends earlier, or at the same tick, changes nothing.
    /// </summary>
    public void Add(IGiftsRecord other)
    {
        var theirs = (EasterOfferVO)other;
        if (theirs.easterBroadcastId == easterBroadcastId)
        {
            // Where it has ended on one of them, what both have reached together may still be due.
            easterIsActive |= theirs.easterIsActive;
            // A reward taken on either device counts as taken, so it is not given again.
            easterCheckpointRewardsReceived = easterCheckpointRewardsReceived.Or(theirs.easterCheckpointRewardsReceived);
        }
        else if (theirs._endDateTicks > _endDateTicks)
        {
            SaveStateDataConverter.Copy(theirs, this);
        }
    }
}
