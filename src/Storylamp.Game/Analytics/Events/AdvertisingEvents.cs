/*
 * Lists the analytics events about advertisements, one line for each notification: its body type,
 * the event's name and a function that makes the parameters from the body. AnalyticsMediator
 * collects the lines in its constructor and runs the matching one when the notification arrives.
 * The body type has to agree with what the sender passes.
 */
using Storylamp.Game.Ads;
using Storylamp.Game.LiveOps.Events;
using Storylamp.Game.StoryView;

namespace Storylamp.Game.Analytics;

/// <summary>Which advertisements were seen, and what for.</summary>
internal sealed class AdvertisingEvents : EventTable
{
    public AdvertisingEvents(AnalyticsMediator hub, IFacade facade)
        : base(hub, facade)
    {
        // A body of 5 becomes "ads_shown" with source "endbook" and reward 5.
        Event<int>(UIEndChapterScreenMediator.EndChapterRewardedVideoReceived, "ads_shown", reward => [("source", "endbook"), ("reward", reward)]);
        // The body is taken as any object, and one that is not a string gives a null source
        // instead of a failed cast.
        Event<object?>(InterstitialAdsProxy.OnInterstitialShown, "new_ads_shown", source => [("source", source as string)]);
        Event(InterstitialAdsProxy.OnInterstitialWatched, "new_ads_end");
        Event<int>(QuickTimeAdsEventProxy.OnQuickTimeAdsEventStarted, "qte_icon_shown", seconds => [("lifetime", seconds)]);
        Event<int>(QuickTimeAdsEventProxy.OnQuickTimeAdsEventRewardAwarded, "qte_icon_clicked", amount => [("reward", amount)]);
        Event<AnalyticsAdsSegmentVO>(AdMediationMediator.AdsSegmentSetEvent, "ironsource_waterfall_tier_assigned", segment =>
            [("waterfall_tier_id", segment.segmentName), ("ad_price", segment.ecpm)]);
        Event<AnalyticsAdTypeSelectedVO>(VideoAdsMediator.VideoAdTypeSelectedEvent, "video_ad_type_selected", ad =>
        [
            ("placement", ad.placement), ("is_replaced_by_interstitial", ad.isReplacedByInterstitial),
            ("rewarded_revenue", ad.rewardedRevenue), ("rewarded_ad_network", ad.rewardedAdNetwork),
            ("interstitial_revenue", ad.interstitialRevenue), ("interstitial_ad_network", ad.interstitialAdNetwork),
        ]);
        Event<AnalyticsShowInterstitialInsteadOfRewardedAdVO>(
            VideoAdsMediator.ShowInterstitialInsteadOfRewardedEvent, "show_interstitial_instead_of_rewarded", ad =>
            [("placement", ad.placement), ("rewarded_revenue", ad.rewardedRevenue), ("interstitial_revenue", ad.interstitialRevenue)]);
    }
}
