using Storylamp.Game.Ui;

namespace Storylamp.Game.Ads;

public static class RewardedVideosExtensions
{
    /// <summary>Where every feature asks for a video. Null in a game without advertisements, such as a scene of the gallery.</summary>
    public static IRewardedVideos? FindRewardedVideos(this IFacade facade) =>
        facade.GetMediator(IRewardedVideos.MediatorName) as IRewardedVideos;

    /// <summary>Whether the player has earned the reward. Who wanted to and could not is told.</summary>
    public static bool IsEarned(this VideoAdResult result, IFacade facade)
    {
        if (result is VideoAdResult.ERROR or VideoAdResult.UNAVAILABLE)
            facade.GetCommonMessagePanelMediator().ShowMessageWithTitleFromKey("#no_ads", true, "#warning");
        return result == VideoAdResult.REWARDED;
    }
}
