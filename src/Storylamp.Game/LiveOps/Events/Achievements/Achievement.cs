using Storylamp.Game.Analytics;
using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Offers;
using Storylamp.Game.Localization;
using Storylamp.Game.Sync;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>What all achievements have in common: they are reached once, and pay once.</summary>
/// <param name="name">The key of the achievement, also in the record.</param>
/// <param name="textKey">The text that says what to do; it may contain "${count}".</param>
/// <param name="reward">In diamonds; subscribers get more.</param>
/// <param name="maxStage">How many steps there are to the goal.</param>
/// <param name="interest">The notification that counts.</param>
/// <param name="facade">The game.</param>
public abstract class Achievement(string name, string textKey, int reward, int maxStage, string interest, IFacade facade)
    : IAchievement
{
    public int diamondsReward => facade.GetCurrencyTrackingProxy().FindNoted("diamonds", Gift)
        ?? facade.GetPremiumSubscriptionProxy().CalculateReward(reward);

    public string name { get; } = name;

    public int maxStage { get; } = maxStage;

    public abstract int currentStage { get; }

    public bool isCompleted => currentStage >= maxStage;

    public virtual bool isClaimed => Record.claimedAchievements.Contains(name);

    public IReadOnlyList<string> notificationInterests { get; } = [interest];

    protected IFacade facade { get; } = facade;

    /// <summary>What the reward is called among those that are paid once.</summary>
    private string Gift => $"achievement {name}";

    /// <summary>The player's progress; another device's may take its place at any time, so nobody keeps it.</summary>
    protected AchievementsVO Record => facade.GetPlayerPlaythroughProgressProxy().proxyData.achievements;

    public virtual double GetProgress() => Math.Clamp((double)currentStage / maxStage, 0, 1);

    public string GetLocalizedName() => textKey.ToCounted(facade, maxStage);

    public virtual void Claim()
    {
        if (isCompleted && !isClaimed)
        {
            Pay(diamondsReward, "achievement", AddCurrencyObjectId.Achievement, PiggyBankProxy.RewardType.Achievements,
                () => Record.claimedAchievements.Add(name), Gift);
        }
    }

    public abstract void HandleNotification(INotification notification);

    /// <param name="diamonds">How much is paid.</param>
    /// <param name="source">What the payment is called in the player's accounts.</param>
    /// <param name="reason">The same for the recommendations.</param>
    /// <param name="piggyBankReward">What the piggy bank gets for it.</param>
    /// <param name="markAsPaid">Notes it in the <see cref="Record"/>.</param>
    /// <param name="gift">Names what is paid once, the same on each of the player's devices.</param>
    /// <param name="claimType">Tells how it was earned, where there are several ways.</param>
    protected void Pay(
        int diamonds, string source, AddCurrencyObjectId reason, PiggyBankProxy.RewardType piggyBankReward, Action markAsPaid,
        string gift, string? claimType = null)
    {
        facade.ChangeTogether(() =>
        {
            new PurchaseItemVO(PurchaseItemVO.Type.Diamonds, diamonds).ClaimOnce(facade, source, reason, gift);
            markAsPaid();
            Save();
            facade.GetPiggyBankProxy().AddRewardFor(piggyBankReward);
        });
        facade.SendNotification(AchievementsProxy.OnAchievementClaimed, name, claimType);
    }

    protected void Save() => facade.GetPlayerPlaythroughProgressProxy().Save();

    /// <summary>Tells that the player has come closer, or has arrived.</summary>
    protected void AnnounceProgress() => facade.SendNotification(
        isCompleted ? AchievementsProxy.OnAchievementCompleted : AchievementsProxy.OnAchievementStageChanged, name);
}
