/*
 * Plays a rewarded video on request, clears what is left of the day's videos and shifts the
 * cooldown of the quick video. The buttons change the cooldown in the proxy's data, and the text
 * reads the same value back.
 */
using Storylamp.Game.Ads;

namespace Storylamp.Game.DevTools;

/// <summary>Shows a video, and brings the next one that a chapter offers nearer.</summary>
public sealed class AdsDebugPanel : DebugPanel
{
    public AdsDebugPanel(IFacade facade)
        : base("Advertisements", facade)
    {
        AddButtons(("Video", InGame(ShowVideo)), ("Reset the day's videos", () => facade.GetAdsShowSaveDataProxy().ClearRemaining()));
        AddText(() => facade.FindRewardedVideos()?.IsAvailable() == true ? "A video is ready." : "No video is ready.");
        AddText(() => $"Quick video in {Cooldown} s of reading");
        AddButtons(("-10 s", () => Cooldown -= 10), ("-100 s", () => Cooldown -= 100), ("+100 s", () => Cooldown += 100));
    }

    private int Cooldown
    {
        get => facade.GetQuickTimeAdsEventProxy().proxyData.quickTimeEventCooldown;
        set => facade.GetQuickTimeAdsEventProxy().proxyData.quickTimeEventCooldown = value;
    }

    private void ShowVideo()
    {
        // The button is there even when no video is ready, so this is asked at the tap; without a
        // video the tap does nothing.
        if (facade.FindRewardedVideos() is { } videos && videos.IsAvailable())
            videos.WatchRewardedAd(null, "Default");
    }
}
