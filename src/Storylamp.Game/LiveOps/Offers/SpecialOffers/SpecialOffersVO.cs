/*
 * Saved state of the shop's offer cycle, with its dates stored as ticks.
 */
namespace Storylamp.Game.LiveOps.Offers;

public sealed class SpecialOffersVO
{
    /// <summary>
    /// Starts at -1, which matches none of the built-in groups, so the first refresh begins a
    /// sequence.
    /// </summary>
    [SaveStateProperty("last_special_offer_pg")]
    public int lastPaymentGroup = -1;

    /// <summary>-1 while all offers of the group are done with.</summary>
    [SaveStateProperty("current_special_offer_index")]
    public int currentOfferIndex;

    /// <summary>
    /// The group's offers as they were when the current one started.
    /// </summary>
    [SaveStateProperty("special_offer_configs")]
    public SpecialOfferConfig[] offerConfigs = [];

    /// <summary>
    /// Keys of the offers that block; being saved, a block lasts until the same key is removed.
    /// </summary>
    [SaveStateProperty("special_offer_blocked_by")]
    public List<string> blockedBy = [];

    [SaveStateProperty("started_special_offers_date")]
    private long _startedOfferDate;

    [SaveStateProperty("completed_special_offers_date")]
    private long _completedOfferDate;

    public DateTime startedOfferDate
    {
        get => _startedOfferDate.ToUtcDate();
        set => _startedOfferDate = value.Ticks;
    }

    public DateTime completedOfferDate
    {
        get => _completedOfferDate.ToUtcDate();
        set => _completedOfferDate = value.Ticks;
    }
}
