using Storylamp.Engine.Records;

namespace Storylamp.Game.Economy;

/// <summary>A completed store purchase.</summary>
public sealed class PurchaseHistoryEntryVO
{
    public string source = "";

    /// <summary>The price point that was paid.</summary>
    public string sku = "";

    /// <summary>What was bought for it; empty for purchases of older versions.</summary>
    public string originalSku = "";

    [RecordField]
    private long _utcDateTicks;

    /// <summary>When the purchase was started.</summary>
    public DateTime utcDate
    {
        get => _utcDateTicks.ToUtcDate();
        set => _utcDateTicks = value.Ticks;
    }
}
