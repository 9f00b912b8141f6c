using Storylamp.Engine.Records;

namespace Storylamp.Game.Economy;

/// <summary>A completed store purchase.</summary>
public sealed class PurchaseHistoryEntryVO
{
    public string source = "";
    public string sku = "";

    [RecordField]
    private long _utcDateTicks;

    /// <summary>When the purchase was started.</summary>
    public DateTime utcDate
    {
        get => new(_utcDateTicks, DateTimeKind.Utc);
        set => _utcDateTicks = value.Ticks;
    }
}
