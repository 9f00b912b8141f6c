using Storylamp.Engine.Records;
using Storylamp.Game.Operator;
using Storylamp.Game.Platform;

namespace Storylamp.Game.Economy;

/// <summary>The passes that are sold for a while; the details of a "book_pass" broadcast. Null is one that is not sold.</summary>
[Broadcast("book_pass")]
public sealed class BookPassConfig : ICheckedRecord
{
    public const string BroadcastType = "book_pass";

    public SoldHourPass? hourPass;
    public SoldDayPass? dayPass;

    public IEnumerable<string?> FindDoubts() => [Slip.If(
        StoreProducts.PriceOf(hourPass?.sku ?? "") >= StoreProducts.PriceOf(dayPass?.sku ?? ""), "an hour costs no less than a day (hourPass)")];

    public sealed class SoldHourPass : HourPassConfig, ISoldRecord
    {
        public IEnumerable<string?> FindSlips() => [Slip.OfProduct(sku)];
    }

    public sealed class SoldDayPass : DayPassConfig, ISoldRecord
    {
        public IEnumerable<string?> FindSlips() => [Slip.OfProduct(sku)];
    }
}
