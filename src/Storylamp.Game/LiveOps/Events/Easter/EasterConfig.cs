using Storylamp.Game.Economy;

namespace Storylamp.Game.LiveOps.Events;

public sealed class EasterConfig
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

    public bool IsUsable() =>
        checkpoints.Length > 0 && checkpoints[0] > 0 && checkpoints.Zip(checkpoints.Skip(1)).All(pair => pair.First < pair.Second)
        && checkpointRewards.Length >= checkpoints.Length
        && Array.TrueForAll(checkpointRewards, entry => entry != null && Array.TrueForAll(entry.rewards, item => item != null))
        && visibleSeconds > 0 && minFrequency >= 0;

    public sealed class CheckpointRewards
    {
        public PurchaseItemVO[] rewards = [];
    }
}
