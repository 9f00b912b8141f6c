using Storylamp.Engine.Records;

namespace Storylamp.Game.Economy;

/// <summary>A store purchase that was started.</summary>
public sealed class PurchaseVO
{
    public string source = "";
    public string sku = "";

    /// <summary>What the purchase grants, as the store hands it back.</summary>
    public string payload = "";

    /// <summary>Empty until the store has confirmed the purchase.</summary>
    public string transactionId = "";

    [RecordField]
    private long _date;

    public DateTime date
    {
        get => _date.ToUtcDate();
        set => _date = value.Ticks;
    }
}
