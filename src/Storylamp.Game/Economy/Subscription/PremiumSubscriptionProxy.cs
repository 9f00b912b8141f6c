using Storylamp.Game.Platform;

namespace Storylamp.Game.Economy;

/// <summary>The benefits of the monthly subscription.</summary>
[Inactive]
public sealed class PremiumSubscriptionProxy : StorageFileProxy<PremiumSubscriptionVO>
{
    public const string Name = "PremiumSubscriptionProxy";

    private const float PremiumDiscount = 0.2f;
    private const float RestorationTime = 0.5f;
    private const float RewardMultiplier = 2;

    public PremiumSubscriptionProxy(IFacade facade)
        : base(Name, facade)
    {
        LoadOrReset();
    }

    protected override string _savePath => GetPath("premsub");

    public bool HasActiveSubscription() => facade.GetSubscriptionsMediator().IsActive(StoreProducts.SubscriptionMonthly);

    /// <summary>The part of a premium price that subscribers do not pay.</summary>
    public float GetPremiumDiscount() => PremiumDiscount;

    /// <summary>What a reward comes to: more for a subscriber.</summary>
    public int CalculateReward(int reward) =>
        HasActiveSubscription() ? (int)Math.Min((float)reward * RewardMultiplier, int.MaxValue) : reward;

    public TimeSpan CalculateRestorationTime(TimeSpan originalTime) => originalTime * RestorationTime;

    protected override PremiumSubscriptionVO GetDefault() => new();
}
