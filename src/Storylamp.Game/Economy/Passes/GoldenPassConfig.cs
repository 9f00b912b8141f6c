using Storylamp.Engine.Records;
using Storylamp.Game.Operator;

namespace Storylamp.Game.Economy;

[OperatorValue("golden_pass", "Golden pass", "Offered between the chapters of a book in which the player has paid for a choice.")]
public sealed class GoldenPassConfig : ISoldRecord
{
    public string? goldenPassSkuShortBook;
    public string? goldenPassSkuLongBook;

    /// <summary>One of them may be missing; then books of that length have no pass.</summary>
    public IEnumerable<string?> FindSlips() =>
    [
        goldenPassSkuShortBook == null && goldenPassSkuLongBook != null ? null : Slip.OfProduct(goldenPassSkuShortBook),
        goldenPassSkuLongBook == null ? null : Slip.OfProduct(goldenPassSkuLongBook),
    ];
}
