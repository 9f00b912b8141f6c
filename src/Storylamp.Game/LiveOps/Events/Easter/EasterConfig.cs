using Storylamp.Game.Economy;

namespace Storylamp.Game.LiveOps.Events;

public sealed class EasterConfig
{
    /// <summary>How many eggs each reward takes.</summary>
    public int[] checkpoints = [];

    public CheckpointRewards[] checkpointRewards = [];
    public float adProbability;
    public float visibleSeconds;
    public int minFrequency;
    public int maxFrequency;
    public int qteAdDiamondsAmount;
    public int qteAdKeysAmount;
    public QuickTimeAdsEventProxy.RandomConfig qteAdKeysRandom = new();

    public sealed class CheckpointRewards
    {
        public PurchaseItemVO[] rewards = [];
    }
}
