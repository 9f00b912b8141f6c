namespace Storylamp.Game.Ads;

/// <summary>Shows a video for which the player is rewarded; its mediator has this.</summary>
public interface IRewardedVideos
{
    const string MediatorName = "VideoAdsMediator";

    bool IsAvailable(string? placement = null);

    /// <param name="onFinished">Always answers, in a later frame.</param>
    /// <param name="placement">The part of the game that asks.</param>
    void WatchRewardedAd(Action<VideoAdResult> onFinished, string placement);
}
