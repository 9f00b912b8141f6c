/*
 * Sets the bounds for one generated block: its paid product, how far its value may exceed the
 * price, its number of free packs and its fewest diamonds.
 */
using Storylamp.Engine.Records;
using Storylamp.Game.Economy;

namespace Storylamp.Game.LiveOps.Offers;

public sealed class NeverendingSaleBlockGenerationParametersVO : ISoldRecord
{
    public string? paidPackSku;
    public float maxBlockValueIncrease;
    public int freePacksAmount;
    public int minDiamonds;

    public IEnumerable<string?> FindSlips() =>
    [
        Slip.OfProduct(paidPackSku), Slip.OfAmount(minDiamonds),
        Slip.If(freePacksAmount is < 2 or > 100, $"there can be 2 to 100 packs, not {freePacksAmount} (freePacksAmount)"),
        Slip.OfFactor(maxBlockValueIncrease),
    ];
}
