using Storylamp.Game.Sync;

namespace Storylamp.Game.LiveOps.Events;

public sealed class CrossPromoProxyVO
{
    [SaveStateProperty]
    private long _quorvanePromoWindowLastSeenTimeTicks;

    public DateTime quorvanePromoWindowLastSeenTime
    {
        get => new(_quorvanePromoWindowLastSeenTimeTicks, DateTimeKind.Utc);
        set => _quorvanePromoWindowLastSeenTimeTicks = value.Ticks;
    }
}
