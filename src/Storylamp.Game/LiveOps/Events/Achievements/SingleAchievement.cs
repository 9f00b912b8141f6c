/*
 * Completes on the first notification of its interest by writing its name into the record, from
 * which currentStage is read back.
 */
namespace Storylamp.Game.LiveOps.Events;

/// <summary>Reached by doing something for the first time.</summary>
public sealed class SingleAchievement(string name, string textKey, int reward, string interest, IFacade facade)
    : Achievement(name, textKey, reward, maxStage: 1, interest, facade)
{
    public override int currentStage => Record.singleAchievementsCompleted.Contains(name) ? 1 : 0;

    public override void HandleNotification(INotification notification)
    {
        // Otherwise each later notification would add the name and announce it again.
        if (isCompleted || isClaimed)
            return;
        Record.singleAchievementsCompleted.Add(name);
        Save();
        AnnounceProgress();
    }
}
