using Storylamp.Engine.Records;
using Storylamp.Game.Economy;
using Storylamp.Game.Operator;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>What players get for signing in, and when they are told of it.</summary>
[OperatorValue("bind_reward")]
public sealed class BindRewardConfig : ICheckedRecord
{
    public int rewardDiamonds = 50;
    public int rewardKeys = 2;

    /// <summary>How many chapters a player reads before the first word of it.</summary>
    public int chaptersBeforeFirstLaunch = 3;

    /// <summary>The days until the next word, by how often it was given; the last one repeats.</summary>
    public float[] repeatsDelayDays = [7, 14, 28];

    public IEnumerable<string?> FindSlips() =>
        [rewardDiamonds == 0 ? null : Slip.OfAmount(rewardDiamonds), rewardKeys == 0 ? null : Slip.OfAmount(rewardKeys)];
}
