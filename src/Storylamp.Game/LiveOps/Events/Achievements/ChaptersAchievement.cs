/*
 * Turns each ChaptersPlayedChanged notification into one step, and lets the stage follow the
 * playthrough's total of chapters where that is higher, up to maxStage.
 */
using Storylamp.Game.Story;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>Counts the chapters that the player finishes.</summary>
public sealed class ChaptersAchievement(string name, string textKey, int reward, int maxStage, IFacade facade)
    : StagedAchievement(name, textKey, reward, maxStage, WriteCompletedChapterProgressCommand.ChaptersPlayedChanged, facade)
{
    protected override bool TryCount(INotification notification) => true;

    protected override int CountDone() => facade.GetPlayerPlaythroughProgressProxy().totalChaptersPlayed;
}
