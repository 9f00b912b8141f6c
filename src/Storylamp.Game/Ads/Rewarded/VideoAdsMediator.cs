/*
 * Handles one request for a rewarded advertisement at a time, from the tap to the callback.
 * WatchRewardedAd picks a video or an interstitial, records the callback, mutes the music and
 * starts the showing. The result returns as a notification from RewardedAdsProxy or
 * InterstitialAdsProxy and reaches Finish, which unmutes, counts a watched advertisement, tells
 * the caller and frees the mediator. The choice rests on the revenues that both proxies report
 * when an advertisement is loaded.
 */
using Storylamp.Game.Analytics;
using Storylamp.Game.Platform;

namespace Storylamp.Game.Ads;

/// <summary>
/// Lets the player watch an advertisement for a reward, one at a time. Where an interstitial earns more, or is all there is, it
/// takes the video's place.
/// </summary>
public sealed class VideoAdsMediator : Mediator, IRewardedVideos
{
    public const string Name = IRewardedVideos.MediatorName;

    /// <summary>Sent with an <see cref="AnalyticsAdTypeSelectedVO"/>.</summary>
    public const string VideoAdTypeSelectedEvent = "VideoAdsMediator.VideoAdTypeSelectedEvent";

    /// <summary>Sent with an <see cref="AnalyticsShowInterstitialInsteadOfRewardedAdVO"/>.</summary>
    public const string ShowInterstitialInsteadOfRewardedEvent = "VideoAdsMediator.ShowInterstitialInsteadOfRewardedEvent";

    /// <summary>The videos of this network are never replaced.</summary>
    private const string KeptNetwork = "facebook";

    /// <summary>
    /// Both keep the last loaded advertisement, even after it was shown, so they say nothing about
    /// whether one is ready; IsReady of the proxies does.
    /// </summary>
    private AdInfo _rewarded = new();
    private AdInfo _interstitial = new();
    private Action<VideoAdResult>? _callback;

    public VideoAdsMediator(IFacade facade)
        : base(Name, facade)
    {
        On<VideoAdResult>(RewardedAdsProxy.OnRewardedAdResultReceived, Finish);
        On<string>(InterstitialAdsProxy.OnInterstitialWatched, source => FinishInterstitial(source, VideoAdResult.REWARDED));
        On<string>(InterstitialAdsProxy.OnInterstitialFailed, source => FinishInterstitial(source, VideoAdResult.ERROR));
        // A video watched to its end may still be on the screen when the game ends; its reward is
        // given now.
        On(ApplicationEvents.Ending, () => Videos.SettleWatched());
        On<AdInfo>(RewardedAdsProxy.RewardedAdLoaded, info => _rewarded = info);
        On<AdInfo>(InterstitialAdsProxy.InterstitialAdLoaded, info => _interstitial = info);
    }

    public bool IsInProgress { get; private set; }

    private RewardedAdsProxy Videos => facade.GetRewardedAdsProxy();

    private InterstitialAdsProxy Interstitials => facade.GetInterstitialAdsProxy();

    /// <summary>
    /// Without a placement only readiness counts, and the cap is not asked about.
    /// </summary>
    public bool IsAvailable(string? placement = null) =>
        Videos.IsReady && (string.IsNullOrEmpty(placement) || !Videos.IsPlacementCapped(placement));

    public void WatchRewardedAd(Action<VideoAdResult>? onFinished, string placement)
    {
        // The refused caller gets its own ERROR, while the running request keeps its callback and
        // state.
        if (IsInProgress)
        {
            Ovrix.LogError("Couldn't watch video ad, another ad is in progress", "Ads");
            onFinished?.Invoke(VideoAdResult.ERROR);
            return;
        }
        // Placement "AdsWindow" with suffix "b" goes out as "AdsWindow_b", both to the network and
        // to analytics.
        if (facade.GetABTestsProxy().Get<AdsConfigAbTest>().TryGetAdsPlacementSuffix(out var suffix))
            placement += "_" + suffix;
        var isReplaced = ShouldShowInterstitialInsteadOfRewarded();
        // This result comes at once, before the music is muted or the request recorded, so there
        // is nothing to undo.
        if (!isReplaced && !Videos.IsReady)
        {
            onFinished?.Invoke(VideoAdResult.UNAVAILABLE);
            return;
        }
        (IsInProgress, _callback) = (true, onFinished);
        // Request and mute must precede the showing, because a result can arrive within the calls
        // below, and Finish needs the callback and undoes the mute.
        facade.GetMusicMixerGroupMediator().Mute();
        if (isReplaced)
            ShowInterstitial(placement);
        else
            SendNotification(AdMediationRewardedAdCommand.WatchRewardedAd, placement);
        SendAdsTypeSelectedEvent(isReplaced, placement);
    }

    private void ShowInterstitial(string placement)
    {
        Interstitials.ShowInterstitial(InterstitialAdsProxy.RewardedReplacement, placement);
        SendNotification(ShowInterstitialInsteadOfRewardedEvent, new AnalyticsShowInterstitialInsteadOfRewardedAdVO(
            placement, Videos.IsReady ? _rewarded.revenue ?? 0 : 0, _interstitial.revenue ?? 0));
    }

    private bool ShouldShowInterstitialInsteadOfRewarded()
    {
        if (!Interstitials.MayReplaceVideos() || !Interstitials.IsReady)
            return false;
        // Without a ready video the interstitial is taken whatever it earns. Otherwise it must
        // earn strictly more: 0.012 against 0.010 replaces the video, 0.010 against 0.010 does
        // not. An unknown revenue counts as 0.
        return !Videos.IsReady || (_rewarded.adNetwork != KeptNetwork && (_interstitial.revenue ?? 0) > (_rewarded.revenue ?? 0));
    }

    private void SendAdsTypeSelectedEvent(bool isInterstitial, string placement)
    {
        // Where interstitials may not stand in for videos there was no choice to report.
        if (!Interstitials.MayReplaceVideos())
            return;
        SendNotification(VideoAdTypeSelectedEvent, new AnalyticsAdTypeSelectedVO(
            placement, _rewarded.revenue ?? 0, _rewarded.adNetwork, _interstitial.revenue ?? 0, _interstitial.adNetwork, isInterstitial));
    }

    /// <summary>An interstitial that came by itself, at the start of a chapter, ends nobody's request.</summary>
    private void FinishInterstitial(string source, VideoAdResult result)
    {
        if (source == InterstitialAdsProxy.RewardedReplacement)
            Finish(result);
        else if (result == VideoAdResult.REWARDED)
            facade.GetPlayerPlaythroughProgressProxy().IncreaseSuccessfulAdsCount();
    }

    private void Finish(VideoAdResult result)
    {
        facade.GetMusicMixerGroupMediator().Unmute();
        if (result == VideoAdResult.REWARDED)
            facade.GetPlayerPlaythroughProgressProxy().IncreaseSuccessfulAdsCount();
        try
        {
            // A callback that throws still leaves the mediator free for the next request, thanks
            // to the finally block.
            _callback?.Invoke(result);
        }
        finally
        {
            // Not before: who asks for the next video from in there is refused.
            (IsInProgress, _callback) = (false, null);
        }
    }
}
