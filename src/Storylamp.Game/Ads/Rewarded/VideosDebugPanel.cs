/*
 * Shows whether a video is ready and plays one through VideoAdsMediator with no callback, so
 * nobody pays out a reward, though a video watched to its end still raises the count of successful
 * advertisements.
 */
using Storylamp.Game.DevTools;

namespace Storylamp.Game.Ads;

/// <summary>Plays a video without a reward.</summary>
public sealed class VideosDebugPanel : DebugPanel
{
    private const string Placement = "Default";

    public VideosDebugPanel(IFacade facade)
        : base("Videos", facade)
    {
        AddText(() => facade.GetVideoAdsMediator().IsAvailable() ? "A video is ready." : "No video is ready.");
        AddButtons(("Watch a video", InGame(Watch)));
    }

    private void Watch()
    {
        var videos = facade.GetVideoAdsMediator();
        if (videos.IsAvailable())
            videos.WatchRewardedAd(null, Placement);
    }
}
