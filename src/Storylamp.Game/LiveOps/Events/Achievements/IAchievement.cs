namespace Storylamp.Game.LiveOps.Events;

/// <summary>Something that a player can achieve.</summary>
public interface IAchievement
{
    /// <summary>The reward as it would be paid now.</summary>
    int diamondsReward { get; }

    string name { get; }

    bool isCompleted { get; }
}
