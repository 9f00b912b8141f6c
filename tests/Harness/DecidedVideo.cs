using Storylamp.Game.Ads;

namespace Storylamp.Game.Tests.Harness;

/// <summary>A video that is always there and always ends the same.</summary>
internal sealed class DecidedVideo(VideoAdResult result, IFacade facade) : Mediator(IRewardedVideos.MediatorName, facade), IRewardedVideos
{
    public bool IsInProgress => false;

    public bool IsAvailable(string? placement = null) => true;

    public void WatchRewardedAd(Action<VideoAdResult>? onFinished, string placement) => onFinished?.Invoke(result);
}
