/*
 * Carries the operator's products for the golden pass, one for short books and one for long, and
 * checks them for slips and doubtful prices. GoldenPassProxy reads it from the remote config and
 * picks the product by the book's chapters.
 */
using Storylamp.Engine.Records;
using Storylamp.Game.Operator;
using Storylamp.Game.Platform;

namespace Storylamp.Game.Economy;

[OperatorValue("golden_pass", "Golden pass", "Offered between the chapters of a book in which the player has paid for a choice.")]
public sealed class GoldenPassConfig : ISoldRecord
{
    /// <summary>
    /// Used below nine chapters; a book whose chapter count is not found gets the long one.
    /// </summary>
    public string? goldenPassSkuShortBook;
    public string? goldenPassSkuLongBook;

    /// <summary>One of them may be missing; then books of that length have no pass.</summary>
    public IEnumerable<string?> FindSlips() =>
    [
        goldenPassSkuShortBook == null && goldenPassSkuLongBook != null ? null : Slip.OfProduct(goldenPassSkuShortBook),
        goldenPassSkuLongBook == null ? null : Slip.OfProduct(goldenPassSkuLongBook),
    ];

    public IEnumerable<string?> FindDoubts() => [Slip.If(
        StoreProducts.PriceOf(goldenPassSkuShortBook ?? "") > StoreProducts.PriceOf(goldenPassSkuLongBook ?? ""),
        "the pass of a short book costs more than that of a long one (goldenPassSkuShortBook)")];
}
