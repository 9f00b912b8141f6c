/*
 * Carries both revenues of a replacement; rewardedRevenue is 0 without a ready video.
 */
namespace Storylamp.Game.Ads;

public sealed record AnalyticsShowInterstitialInsteadOfRewardedAdVO(string placement, double rewardedRevenue, double interstitialRevenue);
