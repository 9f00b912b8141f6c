/*
 * Keeps the time a promo window was last seen in the saved state, as ticks.
 */
namespace Storylamp.Game.LiveOps.Events;

public sealed class CrossPromoProxyVO
{
    [SaveStateProperty]
    private long _quorvanePromoWindowLastSeenTimeTicks;

    public DateTime quorvanePromoWindowLastSeenTime
    {
        get => _quorvanePromoWindowLastSeenTimeTicks.ToUtcDate();
        // Ticks carry no time zone, so assign UTC.
        set => _quorvanePromoWindowLastSeenTimeTicks = value.Ticks;
    }
}
