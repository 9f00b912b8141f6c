/*
 * Holds the saved state of the bank, which PiggyBankProxy changes, and merges it with another save
 * through Add. The id tells banks apart; the lists of books and broadcasts outlast each bank, as
 * ResetPiggyBank leaves them alone.
 */
using Storylamp.Game.Sync;

namespace Storylamp.Game.LiveOps.Offers;

public sealed class PiggyBankProxyVO : ICollectionRecord
{
    [SaveStateProperty]
    public bool piggyBankIsActive;

    [SaveStateProperty]
    public bool piggyBankPurchased;

    [SaveStateProperty]
    public string piggyBankId = "";

    [SaveStateProperty]
    public bool piggyBankShouldHaveBonus = true;

    [SaveStateProperty]
    public PiggyBankConfigVO? piggyBankConfig;

    [SaveStateProperty]
    public int currentPiggyBankDiamonds;

    /// <summary>
    /// Runs parallel to the checkpoints of the config; Mend in PiggyBankProxy resizes it to their
    /// number.
    /// </summary>
    [SaveStateProperty]
    public bool[] checkpointRewardsReceived = [];

    [SaveStateProperty]
    public bool completedPiggyBankTutorial;

    [SaveStateProperty]
    public List<string> piggyBankNewBookIds = [];

    /// <summary>
    /// Grows by one with each bank that starts, so its length also tells Add which save is further
    /// on.
    /// </summary>
    [SaveStateProperty]
    public List<string> piggyBankBroadcastIds = [];

    [SaveStateProperty]
    private long _piggyBankStartDateTicks;

    public DateTime startDate
    {
        get => _piggyBankStartDateTicks.ToUtcDate();
        // Saved as plain ticks and read back as UTC.
        set => _piggyBankStartDateTicks = value.Ticks;
    }

    public string Collection => $"piggy_bank {piggyBankId}";

    public int Collected
    {
        get => currentPiggyBankDiamonds;
        set => currentPiggyBankDiamonds = value;
    }

    public void Add(IGiftsRecord other)
    {
        var theirs = (PiggyBankProxyVO)other;
        var newBooks = piggyBankNewBookIds.Union(theirs.piggyBankNewBookIds).ToList();
        // For the same bank, whatever was bought or paid in either save stays so, which keeps a
        // present from being paid twice.
        if (theirs.piggyBankId == piggyBankId)
        {
            piggyBankPurchased |= theirs.piggyBankPurchased;
            checkpointRewardsReceived = checkpointRewardsReceived.Or(theirs.checkpointRewardsReceived);
        }
        else if ((theirs.piggyBankBroadcastIds.Count, !theirs.piggyBankIsActive).CompareTo((piggyBankBroadcastIds.Count, !piggyBankIsActive)) > 0)
        {
            // A later bank, or the same one after its end.
            SaveStateDataConverter.Copy(theirs, this);
        }
        piggyBankNewBookIds = newBooks;
    }
}
