/*
 * Places the daily reward's card in the shop, connects its two buttons to the plain and the video
 * claim, and redraws it when the shop is shown or something on it may have changed. The card holds
 * no state of its own, so each Refresh reads the gift again.
 */
using Storylamp.Game.Ads;
using Storylamp.Game.Economy;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>The daily reward in the shop.</summary>
public sealed class UIShopDailyRewardMediator : UIShopGiftOfferMediator<DailyRewardAchievementCard>
{
    public const string Name = "UIShopDailyRewardMediator";

    public UIShopDailyRewardMediator(IFacade facade)
        : base(new DailyRewardAchievementCard(), Name, facade)
    {
        _ui.ClaimButton.Click += (_, _) => facade.GetAchievementsProxy().GetDailyReward().Claim();
        _ui.ClaimAdButton.Click += (_, _) => facade.GetAchievementsProxy().ClaimDailyRewardAchievement();
        On<string>(AchievementsProxy.OnAchievementStageChanged, Refresh);
        On<string>(AchievementsProxy.OnAchievementCompleted, Refresh);
        On<string>(AchievementsProxy.OnAchievementClaimed, Refresh);
        // A subscription changes the badge and the reward after a video; a loaded video can bring
        // its button into view.
        OnAny(Refresh,
            SubscriptionsMediator.OnSubscriptionActivated, SubscriptionsMediator.OnSubscriptionExpired, RewardedAdsProxy.RewardedAdLoaded);
    }

    public override int priority => -1;

    public override void OnRegister() => Add();

    public override void OnShopShown() => Refresh();

    /// <summary>Nothing is sold here.</summary>
    public override PurchaseExecutor? GetPurchaseExecutorOrNull() => null;

    private void Refresh(string achievement)
    {
        // These notifications carry any achievement's name, and only the gift's concerns this
        // card.
        if (achievement == AchievementsProxy.DailyReward)
            Refresh();
    }

    private void Refresh() => _ui.UpdateCard(facade);
}
