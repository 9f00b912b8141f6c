namespace Storylamp.Game.Ads;

/// <summary>Shows a video for which the player is rewarded. There is none yet.</summary>
[Inactive]
public sealed class VideoAdsMediator(IFacade facade) : Mediator(IRewardedVideos.MediatorName, facade), IRewardedVideos
{
    public const string Name = IRewardedVideos.MediatorName;

    public bool IsAvailable(string? placement = null) => false;

    public void WatchRewardedAd(Action<VideoAdResult> onFinished, string placement) => facade.host.Loop.Start(async () =>
    {
        await facade.host.Loop.NextFrame();
        onFinished(VideoAdResult.UNAVAILABLE);
    });
}
