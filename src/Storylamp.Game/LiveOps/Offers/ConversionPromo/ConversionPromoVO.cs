/*
 * Saved progress of the conversion packs, with the config they started from; the end time is
 * stored as ticks and read as a UTC date.
 */
namespace Storylamp.Game.LiveOps.Offers;

public sealed class ConversionPromoVO
{
    [SaveStateProperty("conversion_promo_config")]
    public ConversionPromoConfig? config;

    [SaveStateProperty("conversion_promo_status")]
    public ConversionPromoProxy.Status state;

    /// <summary>
    /// -1 means that no pack has begun, so that adding one leads to index 0.
    /// </summary>
    [SaveStateProperty("conversion_promo_current_pack")]
    public int currentPack = -1;

    [SaveStateProperty("conversion_promo_reconversion")]
    public bool reconversion;

    [SaveStateProperty("conversion_promo_last_pack_end_ticks")]
    private long _currentPackEndTime;

    public DateTime currentPackEndTime
    {
        get => _currentPackEndTime.ToUtcDate();
        set => _currentPackEndTime = value.Ticks;
    }
}
