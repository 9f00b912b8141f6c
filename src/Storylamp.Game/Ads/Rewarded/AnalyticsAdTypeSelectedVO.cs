namespace Storylamp.Game.Ads;

/// <summary>Which advertisement a player is shown for a reward, and what there was to choose from.</summary>
public sealed record AnalyticsAdTypeSelectedVO(
    string placement, double rewardedRevenue, string rewardedAdNetwork, double interstitialRevenue, string interstitialAdNetwork,
    bool isReplacedByInterstitial);
