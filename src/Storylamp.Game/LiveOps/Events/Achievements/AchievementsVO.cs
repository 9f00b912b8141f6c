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
}
