using Storylamp.Game.Ads;

namespace Storylamp.Game.Tests.Harness;

/// <summary>A video that is always there and always ends the same.</summary>
/// <param name="result">How it ends.</param>
/// <param name="facade">The game.</param>
/// <param name="meanwhile">What happens to the game while it runs, for a second; without it, the video ends at once.</param>
internal sealed class DecidedVideo(VideoAdResult result, IFacade facade, Action? meanwhile = null) : Mediator(IRewardedVideos.MediatorName, facade), IRewardedVideos
{
    public bool IsInProgress => false;

    public bool IsAvailable(string? placement = null) => true;

    public void WatchRewardedAd(Action<VideoAdResult>? onFinished, string placement)
    {
        if (meanwhile == null)
        {
            onFinished?.Invoke(result);
            return;
        }
        facade.host.Loop.Start(async () =>
        {
            meanwhile();
            await facade.host.Loop.RealSeconds(1);
            onFinished?.Invoke(result);
        });
    }
}
