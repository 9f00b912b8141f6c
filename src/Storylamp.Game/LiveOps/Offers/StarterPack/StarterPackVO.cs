/*
 * Holds the starter pack's saved state. The start is stored as ticks and read back as a UTC date,
 * so callers use startDate.
 */
namespace Storylamp.Game.LiveOps.Offers;

public sealed class StarterPackVO
{
    [SaveStateProperty("starter_pack_config")]
    public StarterPackConfig? config;

    [SaveStateProperty("starter_pack_status")]
    public StarterPackProxy.Status status;

    [SaveStateProperty("starer_pack_start_ticks")]
    private long _startDateTicks;

    public DateTime startDate
    {
        get => _startDateTicks.ToUtcDate();
        set => _startDateTicks = value.Ticks;
    }
}
