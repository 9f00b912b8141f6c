using Storylamp.Engine.Records;

namespace Storylamp.Game.Economy;

public sealed class GoldenPassConfig : ICheckedRecord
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
