/*
 * Holds the saved state of the target bundle ladder: the rung on offer, the one that waits, and
 * two times stored as ticks.
 */
namespace Storylamp.Game.LiveOps.Offers;

public sealed class TargetBundlesVO
{
    /// <summary>
    /// An index into the configured packs, or -1 for none.
    /// </summary>
    [SaveStateProperty("target_bundles_active_offer")]
    public int activeOffer = -1;

    /// <summary>
    /// Takes precedence at the next activation; -1 when none waits.
    /// </summary>
    [SaveStateProperty("target_bundles_pending_offer")]
    public int pendingOffer = -1;

    [SaveStateProperty("target_bundles_cooldown_end_ticks")]
    private long _cooldownEndTicks;

    [SaveStateProperty("target_bundles_offer_end_ticks")]
    private long _offerEndTicks;

    public DateTime cooldownEnd
    {
        get => _cooldownEndTicks.ToUtcDate();
        set => _cooldownEndTicks = value.Ticks;
    }

    public DateTime offerEnd
    {
        get => _offerEndTicks.ToUtcDate();
        set => _offerEndTicks = value.Ticks;
    }
}
