namespace Storylamp.Game.LiveOps.Events;

/// <summary>Reached by doing something several times.</summary>
public abstract class StagedAchievement(string name, string textKey, int reward, int maxStage, string interest, IFacade facade)
    : Achievement(name, textKey, reward, maxStage, interest, facade)
{
    public override int currentStage => Math.Max(NotedStage, Math.Min(CountDone(), maxStage));

    private int NotedStage => FindStage()?.stage ?? 0;

    public override void HandleNotification(INotification notification)
    {
        if (NotedStage >= maxStage || isClaimed || !TryCount(notification))
            return;
        if (FindStage() is not { } reached)
            Record.achievementStages.Add(reached = new AchievementStageVO { name = name });
        reached.stage = Math.Max(reached.stage + 1, currentStage);
        Save();
        AnnounceProgress();
    }

    /// <summary>Whether this brings the player closer. What counts only once is noted here.</summary>
    protected abstract bool TryCount(INotification notification);

    /// <summary>
    /// How much is done by what is in the player's progress besides. What comes together from two devices is more than either of
    /// them has counted.
    /// </summary>
    protected abstract int CountDone();

    /// <summary>Counts a thing that is not on the list yet, and puts it there.</summary>
    protected static bool TryCountOnce(List<string> counted, string id)
    {
        if (counted.Contains(id))
            return false;
        counted.Add(id);
        return true;
    }

    private AchievementStageVO? FindStage() => Record.achievementStages.Find(stage => stage.name == name);
}
