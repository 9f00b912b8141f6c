namespace Storylamp.Game.Ads;

/// <param name="segmentName">The group of players.</param>
/// <param name="ecpm">What a thousand advertisements earn, in dollars.</param>
public sealed record AnalyticsAdsSegmentVO(string segmentName, float ecpm);
