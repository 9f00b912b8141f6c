/*
 * Keeps the ids and stages from which the achievement classes work out what is reached, and merges
 * another device's record into its own through Add. A merge only adds or raises: each list of ids
 * gains what it lacks, while stages and the claim time take the larger value, so merging the same
 * record twice changes nothing more.
 */
using Storylamp.Engine.Records;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>What the player has done towards the achievements; part of the playthrough record.</summary>
public sealed class AchievementsVO
{
    public List<string> singleAchievementsCompleted = [];
    public List<AchievementStageVO> achievementStages = [];
    public List<string> claimedAchievements = [];
    public List<string> selectedPremiumOutfits = [];
    public List<string> selectedChoices = [];
    public List<string> selectedPremiumChoices = [];

    [RecordField]
    private long _claimedDailyRewardTicks;

    public DateTime lastClaimedDailyReward
    {
        get => _claimedDailyRewardTicks.ToUtcDate();
        set => _claimedDailyRewardTicks = value.Ticks;
    }

    /// <summary>Adds what the player has done on another device.</summary>
    public void Add(AchievementsVO other)
    {
        foreach (var (own, theirs) in (ReadOnlySpan<(List<string>, List<string>)>)
        [
            (singleAchievementsCompleted, other.singleAchievementsCompleted), (claimedAchievements, other.claimedAchievements),
            (selectedPremiumOutfits, other.selectedPremiumOutfits), (selectedChoices, other.selectedChoices),
            (selectedPremiumChoices, other.selectedPremiumChoices),
        ])
        {
            // Except also drops repeats within theirs: own [a, b] and theirs [b, c, c] gain a
            // single c.
            own.AddRange(theirs.Except(own).ToList());
        }
        _claimedDailyRewardTicks = Math.Max(_claimedDailyRewardTicks, other._claimedDailyRewardTicks);
        // Stages are not summed: 3 here and 5 there give 5.
        foreach (var theirs in other.achievementStages)
        {
            if (achievementStages.Find(stage => stage.name == theirs.name) is { } own)
                own.stage = Math.Max(own.stage, theirs.stage);
            else
                achievementStages.Add(theirs);
        }
    }
}
