using Storylamp.Engine.Records;

namespace Storylamp.Game.Economy;

/// <summary>When a subscription was last known to end, and what the server needs to ask the store again, also for another device.</summary>
public sealed class SubscriptionInfo
{
    public string productId = "";
    public string purchaseToken = "";

    [RecordField]
    private long _expirationDateTicks;

    public DateTime expirationDate
    {
        get => _expirationDateTicks.ToUtcDate();
        set => _expirationDateTicks = value.Ticks;
    }
}
