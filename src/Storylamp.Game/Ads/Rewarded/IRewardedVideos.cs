namespace Storylamp.Game.Ads;

/// <summary>Shows a video for which the player is rewarded; its mediator has this.</summary>
public interface IRewardedVideos
{
    const string MediatorName = "VideoAdsMediator";

    /// <summary>Whether one was asked for whose result is not known yet.</summary>
    bool IsInProgress { get; }

    bool IsAvailable(string? placement = null);

    /// <param name="onFinished">Told the result once: at once when there is nothing to watch, else when the video has ended.</param>
    /// <param name="placement">The part of the game that asks.</param>
    void WatchRewardedAd(Action<VideoAdResult>? onFinished, string placement);
}
