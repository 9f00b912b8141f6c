using Storylamp.Engine.Records;

namespace Storylamp.Game.Economy;

/// <summary>When a subscription was last known to end.</summary>
public sealed class SubscriptionInfo
{
    public string productId = "";

    [RecordField]
    private long _expirationDateTicks;

    public DateTime expirationDate
    {
        get => _expirationDateTicks.ToUtcDate();
        set => _expirationDateTicks = value.Ticks;
    }
}
