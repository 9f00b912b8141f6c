namespace Storylamp.Game.LiveOps.Events;

public sealed class EasterOfferVO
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
}
