namespace Storylamp.Game.Ads;

public static class RewardedVideosExtensions
{
    /// <summary>Where every feature asks for a video. Null in a game without advertisements, such as a scene of the gallery.</summary>
    public static IRewardedVideos? FindRewardedVideos(this IFacade facade) =>
        facade.GetMediator(IRewardedVideos.MediatorName) as IRewardedVideos;
}
