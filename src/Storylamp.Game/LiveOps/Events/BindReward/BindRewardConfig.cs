namespace Storylamp.Game.LiveOps.Events;

/// <summary>What players get for signing in, and when they are told of it.</summary>
public sealed class BindRewardConfig
{
    public int rewardDiamonds = 50;
    public int rewardKeys = 2;

    /// <summary>How many chapters a player reads before the first word of it.</summary>
    public int chaptersBeforeFirstLaunch = 3;

    /// <summary>The days until the next word, by how often it was given; the last one repeats.</summary>
    public float[] repeatsDelayDays = [7, 14, 28];
}
