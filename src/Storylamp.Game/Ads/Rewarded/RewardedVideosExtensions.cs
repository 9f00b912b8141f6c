using Storylamp.Game.Analytics;
using Storylamp.Game.Sync;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Ads;

public static class RewardedVideosExtensions
{
    /// <summary>What shows the videos. Null in a game without advertisements, such as a scene of the gallery.</summary>
    public static IRewardedVideos? FindRewardedVideos(this IFacade facade) =>
        facade.GetMediator(IRewardedVideos.MediatorName) as IRewardedVideos;

    /// <summary>What a button for a video does. Tapped again before the result is known, it does nothing.</summary>
    public static void WatchVideo(this IFacade facade, Action<VideoAdResult> onFinished, string placement)
    {
        if (facade.FindRewardedVideos() is { IsInProgress: false } videos)
            videos.WatchRewardedAd(onFinished, placement);
    }

    /// <summary>Whether the player has earned the reward. Who wanted to and could not is told.</summary>
    public static bool IsEarned(this VideoAdResult result, IFacade facade)
    {
        if (result is VideoAdResult.ERROR or VideoAdResult.UNAVAILABLE)
            facade.GetCommonMessagePanelMediator().ShowMessageWithTitleFromKey("#no_ads", true, "#warning", isAnswer: true);
        return result == VideoAdResult.REWARDED;
    }

    /// <summary>Pays a video in diamonds, if it has earned them, and lets them fly to their counter.</summary>
    /// <param name="result">How the video ended.</param>
    /// <param name="facade">The game.</param>
    /// <param name="diamonds">Before the subscription's bonus.</param>
    /// <param name="source">Where they come from, for the books, as is the next.</param>
    /// <param name="reason">The same for the recommendation service.</param>
    /// <param name="note">What the caller changes in its record; it holds together with the payment.</param>
    /// <param name="onShown">Called when the diamonds have arrived.</param>
    public static bool TryPayDiamonds(
        this VideoAdResult result, IFacade facade, int diamonds, string source, AddCurrencyObjectId reason, Action note, Action? onShown = null)
    {
        if (!result.IsEarned(facade))
            return false;
        var wallet = facade.GetPlayerMonetaryDataProxy();
        var before = wallet.totalDiamonds;
        facade.ChangeTogether(() =>
        {
            wallet.AddDiamondsWithSubscriptionBonus(diamonds, source, reason);
            note();
        });
        facade.SendNotification(SynchronizationRequestConfig.SynchronizeGameState, SynchronizationRequestConfig.Important());
        facade.GetRewardAnimationMediator().ShowDiamondRewardAnimation(before, wallet.totalDiamonds, onShown);
        return true;
    }
}
