namespace Storylamp.Game.LiveOps.Events;

/// <summary>A small goal that pays diamonds once it is reached and the player collects them.</summary>
public interface IAchievement
{
    /// <summary>The reward as it was paid, or else as it would be paid now.</summary>
    int diamondsReward { get; }

    string name { get; }

    /// <summary>How many steps there are to the goal.</summary>
    int maxStage { get; }

    int currentStage { get; }

    bool isCompleted { get; }

    bool isClaimed { get; }

    /// <summary>What counts for the achievement.</summary>
    IReadOnlyList<string> notificationInterests { get; }

    /// <summary>From 0 to 1.</summary>
    double GetProgress();

    /// <summary>Pays the reward, if it is due.</summary>
    void Claim();

    string GetLocalizedName();

    void HandleNotification(INotification notification);
}
