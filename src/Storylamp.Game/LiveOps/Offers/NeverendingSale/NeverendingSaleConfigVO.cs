/*
 * Holds the terms of a sale as a broadcast brings them: when it can start, how long it runs, its
 * first packs and how the later ones are made. The proxy keeps it with the running sale, and the
 * generator reads the item values and the paid pack's share from it.
 */
using Storylamp.Engine.Records;
using Storylamp.Game.Economy;
using Storylamp.Game.Operator;
using Storylamp.Game.Platform;

namespace Storylamp.Game.LiveOps.Offers;

[Broadcast("neverending_sale")]
public sealed class NeverendingSaleConfigVO : ICheckedRecord
{
    public float durationHours;
    public int minDiamondsSpentForActivation;
    /// <summary>
    /// This and the next are shares of a block's whole value. A share of 0.25 means that the paid
    /// pack is worth 0.25 / 0.75, a third of the free ones. At 1 that division would have a zero
    /// below the line.
    /// </summary>
    public float minValueOfPaidPack;
    public float maxValueOfPaidPack;
    /// <summary>
    /// The values of one item of each kind, in the unit of the product's price, since their sum is
    /// compared with it.
    /// </summary>
    public float diamondValue;
    public float keyValue;
    public float choiceTicketValue;
    public float outfitTicketValue;
    public float haircutTicketValue;
    public List<NeverendingSalePackVO> firstPacksPreset = [];
    /// <summary>
    /// Used in turn and then from the start again: with 3 entries, block 4 takes entry 4 % 3 = 1.
    /// </summary>
    public List<NeverendingSaleBlockGenerationParametersVO> blockGenerationParameters = [];

    /// <summary>There must always be something to show.</summary>
    public IEnumerable<string?> FindSlips() =>
    [
        Slip.OfHours(durationHours),
        Slip.If(firstPacksPreset.Count < NeverendingSaleProxy.VisiblePacks, $"there must be {NeverendingSaleProxy.VisiblePacks} packs (firstPacksPreset)"),
        Slip.If(blockGenerationParameters.Count == 0, "there is nothing to go on with (blockGenerationParameters)"),
        Slip.If(
            !(minValueOfPaidPack > 0 && minValueOfPaidPack <= maxValueOfPaidPack && maxValueOfPaidPack < 1),
            "the least and the most share of a paid pack must lie between 0 and 1, in this order (minValueOfPaidPack, maxValueOfPaidPack)"),
        Slip.OfFactor(diamondValue), Slip.OfFactor(keyValue), Slip.OfFactor(choiceTicketValue), Slip.OfFactor(outfitTicketValue),
        Slip.OfFactor(haircutTicketValue),
    ];

    /// <summary>A paid pack leads to free ones, so they count together. What comes after them is made to be worth its price.</summary>
    public string? FindOverprice() => Slip.OfWorth(
        PurchaseExecutorsProxy.CompareWithShop(
            firstPacksPreset.Sum(pack => StoreProducts.PriceOf(pack.sku ?? "") ?? 0), firstPacksPreset.SelectMany(pack => pack.GetItems())),
        nameof(firstPacksPreset));
}
