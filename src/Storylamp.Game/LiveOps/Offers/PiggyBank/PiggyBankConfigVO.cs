/*
 * Describes a piggy bank: its size, checkpoints, products and the amount that each action adds.
 * The record also checks itself: FindSlips looks at single values, FindDoubts at values that do
 * not fit together, and FindOverprice is left to derived configs. PiggyBankChoice takes it from a
 * broadcast, or from PiggyBankAbTest while that test is active.
 */
using Storylamp.Engine.Records;
using Storylamp.Game.Economy;
using Storylamp.Game.Operator;

namespace Storylamp.Game.LiveOps.Offers;

[Broadcast("piggy_bank")]
public class PiggyBankConfigVO : ISoldRecord
{
    public int totalSize;
    /// <summary>
    /// Runs in parallel with checkpointRewards: with {100, 250} and {5, 10}, the checkpoint at 250
    /// has the reward 10. PiggyBankChoice turns down a config whose two lengths differ.
    /// </summary>
    public int[] checkpoints = [];
    public int[] checkpointRewards = [];
    public string? defaultPurchaseSku;
    public string[] purchasingSkus = [];
    public int rewardFreeChoice;
    public int rewardPaidChoice;
    public int rewardPaidOutfit;
    public int rewardPaidHaircut;
    public int rewardDaily;
    public int rewardAchievements;
    public int rewardChapterFinished;
    public int rewardBookFinished;
    public int rewardNewBookOpened;
    public int rewardExclusiveBookPurchased;

    /// <summary>
    /// An entry is null where its check found nothing. The list checks pass the field name
    /// themselves, because inside the lambda a value is only called sku or reward.
    /// </summary>
    public virtual IEnumerable<string?> FindSlips() =>
    [
        Slip.OfProduct(defaultPurchaseSku), .. purchasingSkus.Select(sku => Slip.OfProduct(sku, nameof(purchasingSkus))),
        Slip.OfAmount(totalSize), Slip.If(checkpoints.Length == 0, "there are no checkpoints"),
        .. checkpointRewards.Select(reward => Slip.OfAmountOrNone(reward, nameof(checkpointRewards))),
        Slip.OfAmountOrNone(rewardFreeChoice), Slip.OfAmountOrNone(rewardPaidChoice), Slip.OfAmountOrNone(rewardPaidOutfit),
        Slip.OfAmountOrNone(rewardPaidHaircut), Slip.OfAmountOrNone(rewardDaily), Slip.OfAmountOrNone(rewardAchievements),
        Slip.OfAmountOrNone(rewardChapterFinished), Slip.OfAmountOrNone(rewardBookFinished), Slip.OfAmountOrNone(rewardNewBookOpened),
        Slip.OfAmountOrNone(rewardExclusiveBookPurchased),
    ];

    /// <summary>It comes on top of a pack of the shop.</summary>
    public virtual string? FindOverprice() => null;

    /// <summary>
    /// The last checkpoint is compared with totalSize only if the order is right, as only then is
    /// it the largest. With totalSize 500, {100, 600} is reported and {100, 500} is not; an empty
    /// list counts as 0 here and is left to FindSlips.
    /// </summary>
    public IEnumerable<string?> FindDoubts() =>
    [
        Slip.If(
            checkpoints.Length != checkpointRewards.Length,
            $"nobody gets it with {checkpoints.Length} checkpoints and {checkpointRewards.Length} rewards (checkpointRewards)"),
        Slip.OfOrder(checkpoints) ?? Slip.If(checkpoints.LastOrDefault() > totalSize, $"the bank is full before that, with {totalSize} (checkpoints)"),
    ];

    /// <summary>What an action puts into the bank.</summary>
    public int GetReward(PiggyBankProxy.RewardType type) => type switch
    {
        PiggyBankProxy.RewardType.FreeChoice => rewardFreeChoice,
        PiggyBankProxy.RewardType.PaidChoice => rewardPaidChoice,
        PiggyBankProxy.RewardType.PaidOutfit => rewardPaidOutfit,
        PiggyBankProxy.RewardType.PaidHaircut => rewardPaidHaircut,
        PiggyBankProxy.RewardType.Daily => rewardDaily,
        PiggyBankProxy.RewardType.Achievements => rewardAchievements,
        PiggyBankProxy.RewardType.ChapterFinished => rewardChapterFinished,
        PiggyBankProxy.RewardType.BookFinished => rewardBookFinished,
        PiggyBankProxy.RewardType.NewBookOpened => rewardNewBookOpened,
        PiggyBankProxy.RewardType.ExclusiveBookPurchased => rewardExclusiveBookPurchased,
        _ => 0,
    };
}
