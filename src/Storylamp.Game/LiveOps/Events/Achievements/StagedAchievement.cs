namespace Storylamp.Game.LiveOps.Events;

/// <summary>Reached by doing something several times.</summary>
public class StagedAchievement(string name, string textKey, int reward, int maxStage, string interest, IFacade facade)
    : Achievement(name, textKey, reward, maxStage, interest, facade)
{
    public override int currentStage => FindStage()?.stage ?? 0;

    public override void HandleNotification(INotification notification)
    {
        if (isCompleted || isClaimed || !TryCount(notification))
            return;
        if (FindStage() is not { } reached)
            Record.achievementStages.Add(reached = new AchievementStageVO { name = name });
        reached.stage++;
        Save();
        AnnounceProgress();
    }

    /// <summary>Whether this brings the player closer. What counts only once is noted here.</summary>
    protected virtual bool TryCount(INotification notification) => true;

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
