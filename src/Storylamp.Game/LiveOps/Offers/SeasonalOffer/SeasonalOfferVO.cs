/*
 * Saved state of the seasonal offer, with its dates stored as ticks and exposed as DateTime.
 */
namespace Storylamp.Game.LiveOps.Offers;

public sealed class SeasonalOfferVO
{
    [SaveStateProperty]
    public bool isSeasonalOfferActive;

    [SaveStateProperty]
    public SeasonalOfferConfigVO? seasonalOfferConfig;

    /// <summary>
    /// Ids of broadcasts already used; the last is that of the latest offer, so the order matters.
    /// </summary>
    [SaveStateProperty]
    public List<string> seasonalOfferBroadcastIds = [];

    [SaveStateProperty]
    private long _seasonalOfferActivationDateTicks;

    [SaveStateProperty]
    private long _seasonalOfferDeactivationDateTicks;

    /// <summary>
    /// Index into offersForPaymentGroups, fixed at activation.
    /// </summary>
    [SaveStateProperty]
    public int seasonalActivationPaymentGroup;

    public DateTime activationDate
    {
        get => _seasonalOfferActivationDateTicks.ToUtcDate();
        set => _seasonalOfferActivationDateTicks = value.Ticks;
    }

    public DateTime deactivationDate
    {
        get => _seasonalOfferDeactivationDateTicks.ToUtcDate();
        set => _seasonalOfferDeactivationDateTicks = value.Ticks;
    }
}
