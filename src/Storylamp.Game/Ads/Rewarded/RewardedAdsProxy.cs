using Storylamp.Game.Platform;

namespace Storylamp.Game.Ads;

/// <summary>Shows rewarded videos. Whatever the network does, each showing has exactly one result.</summary>
public sealed class RewardedAdsProxy(IAdNetwork network, IFacade facade) : AdProxy<IFullScreenAd>(Name, network, facade)
{
    public const string Name = "RewardedAdsProxy";

    /// <summary>Sent with the <see cref="VideoAdResult"/> of a showing.</summary>
    public const string OnRewardedAdResultReceived = "RewardedAdsProxy:OnRewardedAdResultReceived";

    /// <summary>Sent with the <see cref="AdInfo"/> of the next video.</summary>
    public const string RewardedAdLoaded = "RewardedAdLoaded";

    /// <summary>In milliseconds: how long after the end of a video its reward may still come.</summary>
    public const int RewardedCallbackTimeout = 1000;

    private readonly AdPatience _patience = new(facade.host.Loop);
    private bool _isResultOwed;

    public WatchingState watchingState { get; private set; }

    public bool IsReady => ad?.IsReady == true;

    public bool IsPlacementCapped(string placement) => ad?.IsPlacementCapped(placement) == true;

    public void ShowRewardedAd(string placement)
    {
        _isResultOwed = true;
        watchingState = WatchingState.NONE;
        if (!IsReady)
        {
            SendRewardedAdsResult(VideoAdResult.UNAVAILABLE);
            return;
        }
        _patience.Wait(AdPatience.SecondsToAppear, () => SendRewardedAdsResult(VideoAdResult.ERROR));
        ad!.Show(placement);
    }

    /// <summary>Gives the reward of a video that was watched to its end, and is still on the screen.</summary>
    public void SettleWatched()
    {
        if (watchingState == WatchingState.REWARDED)
            SendRewardedAdsResult(VideoAdResult.REWARDED);
    }

    public override void OnRemove()
    {
        _patience.End();
        LetGameGoOn();
        base.OnRemove();
    }

    protected override IFullScreenAd Create(IAdNetwork network)
    {
        var video = network.CreateRewardedVideo();
        video.Displayed += OnDisplayed;
        video.Rewarded += OnRewarded;
        video.Closed += OnClosed;
        video.DisplayFailed += _ => SendRewardedAdsResult(VideoAdResult.ERROR);
        video.Loaded += OnLoaded;
        return video;
    }

    protected override void OnCreated(IFullScreenAd ad) => ad.Load();

    private void OnDisplayed()
    {
        if (!_isResultOwed)
            return;
        watchingState = WatchingState.OPENED;
        // A choice in a chapter must not run out meanwhile.
        facade.host.Loop.TimeScale = 0;
        // A player who has watched it may leave it on the screen for any time, and still has the reward.
        _patience.Wait(AdPatience.SecondsToEnd, () =>
            SendRewardedAdsResult(watchingState == WatchingState.REWARDED ? VideoAdResult.REWARDED : VideoAdResult.ERROR));
    }

    private void OnRewarded()
    {
        if (watchingState == WatchingState.CLOSED)
            SendRewardedAdsResult(VideoAdResult.REWARDED);
        else
            watchingState = WatchingState.REWARDED;
    }

    private void OnClosed()
    {
        LetGameGoOn();
        if (watchingState == WatchingState.REWARDED)
        {
            SendRewardedAdsResult(VideoAdResult.REWARDED);
            return;
        }
        watchingState = WatchingState.CLOSED;
        _patience.Wait(RewardedCallbackTimeout / 1000.0, () => SendRewardedAdsResult(VideoAdResult.SKIPPED));
    }

    private void OnLoaded(AdInfo info)
    {
        if (info.revenue is { } revenue)
        {
            var ecpm = (float)(revenue * 1000);
            if (facade.GetAdMediationMediator().TrySetSegment(ecpm))
                facade.GetPlayerPlaythroughProgressProxy().SetLastAdsEcpm(ecpm);
        }
        SendNotification(RewardedAdLoaded, info);
    }

    private void LetGameGoOn()
    {
        if (watchingState is WatchingState.OPENED or WatchingState.REWARDED)
            facade.host.Loop.TimeScale = 1;
    }

    private void SendRewardedAdsResult(VideoAdResult result)
    {
        _patience.End();
        LetGameGoOn();
        watchingState = WatchingState.NONE;
        // Also when the end of one that was given up comes after all: until then there was no room for the next.
        ad?.Load();
        if (!_isResultOwed)
            return;
        _isResultOwed = false;
        SendNotification(OnRewardedAdResultReceived, result);
    }

    public enum WatchingState
    {
        NONE = 0,
        OPENED = 1,
        REWARDED = 2,
        CLOSED = 3,
    }
}
