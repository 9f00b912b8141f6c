/*
 * Runs when VideoAdsMediator sends WatchRewardedAd and passes the placement to RewardedAdsProxy,
 * whose own notification later brings the result; a body that is no string becomes an empty
 * placement.
 */
namespace Storylamp.Game.Ads;

/// <summary>Shows a rewarded video; the body is the placement.</summary>
public sealed class AdMediationRewardedAdCommand(IFacade facade) : SimpleCommand(facade)
{
    public const string WatchRewardedAd = "AdMediationRewardedAdCommand:WatchRewardedAd";

    public override string executeOnNotification => WatchRewardedAd;

    public override void Execute(INotification notification) =>
        facade.GetRewardedAdsProxy().ShowRewardedAd(notification.body as string ?? "");
}
