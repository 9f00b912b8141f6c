using Storylamp.Engine.Records;
using Storylamp.Game.Economy;
using Storylamp.Game.Operator;

namespace Storylamp.Game.LiveOps.Events;

[Broadcast("easter", isPersonal: true)]
public sealed class EasterConfig : ICheckedRecord
{
    /// <summary>How many eggs each reward takes, in ascending order. There are no more eggs than the last one says.</summary>
    public int[] checkpoints = [];

    /// <summary>What each checkpoint gives, in the same order.</summary>
    public CheckpointRewards[] checkpointRewards = [];

    /// <summary>How likely an egg is one with a video, from 0 to 1.</summary>
    public float adProbability;
    public float visibleSeconds;

    /// <summary>The least seconds between two eggs.</summary>
    public int minFrequency;

    /// <summary>The pause is shorter than this.</summary>
    public int maxFrequency;
    public int qteAdDiamondsAmount;
    public int qteAdKeysAmount;
    public QuickTimeAdsEventProxy.RandomConfig qteAdKeysRandom = new();

    public int GetEggsCapacity() => checkpoints[^1];

    public IEnumerable<string?> FindSlips() =>
    [
        Slip.If(checkpoints is not [> 0, ..], "each reward must take some eggs (checkpoints)") ?? Slip.OfOrder(checkpoints),
        Slip.If(checkpointRewards.Length < checkpoints.Length, "there are less rewards than checkpoints (checkpointRewards)"),
        Slip.OfHours(visibleSeconds / 3600, nameof(visibleSeconds)),
        Slip.If(minFrequency < 0, $"a pause cannot last {minFrequency} seconds (minFrequency)"),
        qteAdDiamondsAmount == 0 ? null : Slip.OfAmount(qteAdDiamondsAmount),
        qteAdKeysAmount == 0 ? null : Slip.OfAmount(qteAdKeysAmount),
    ];

    public IEnumerable<string?> FindDoubts() =>
    [
        Slip.If(minFrequency > maxFrequency, "the least pause is longer than the longest (minFrequency, maxFrequency)"),
        Slip.OfChance(adProbability),
    ];

    public sealed class CheckpointRewards : ICheckedRecord
    {
        public PurchaseItemVO[] rewards = [];

        public IEnumerable<string?> FindSlips() =>
            [Slip.If(!rewards.Any(reward => reward.CanBeGiven()), "nothing of this can be given (rewards)")];
    }
}
