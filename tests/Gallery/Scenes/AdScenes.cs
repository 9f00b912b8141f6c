/*
 * Shows the simulated advertising of the platform and the game's own windows that offer it. Video,
 * Offerwall and Banner create a simulated platform of their own and drive its ads directly.
 * InstantOffer and QuickVideo instead load a window and send the notification that the game would,
 * so the window must be registered before the message goes out.
 */
using Storylamp.Game.Ads;
using Storylamp.Game.Core;
using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Events;
using Storylamp.Game.Platform;
using Storylamp.Game.Ui;

namespace Storylamp.Gallery.Scenes;

public static class AdScenes
{
    public static async Task Video(IFacade facade)
    {
        await PreparedLobby.Register(facade);
        var video = SimulatedPlatform.Create(facade.host, isForPlayers: true).Ads.CreateRewardedVideo();
        video.Load();
        // Loading takes time on the game's loop, so the scene waits until the video is ready
        // before showing it.
        await facade.host.Loop.Until(() => video.IsReady);
        video.Show("");
    }

    /// <summary>
    /// Needs no registered parts, only the host, and returns nothing to wait for.
    /// </summary>
    public static void Offerwall(IFacade facade) => SimulatedPlatform.Create(facade.host).Offerwall.ShowContent(factor: 1);

    public static async Task InstantOffer(IFacade facade)
    {
        await PreparedEconomy.RegisterShop(facade);
        await facade.LoadAndRegisterWindowIfNotPresent<UIInstantAdsOfferWindow>(
            "UIInstantAdsOffer", UIInstantAdsOfferMediator.Name, facade.host.Canvas.uiRoot, isActive: false);
        // Reports a lack of 3 diamonds, the occasion for the offer.
        facade.SendNotification(UIInstantAdsOfferMediator.ShowInstantAdsOffer, new NotEnoughResourceVO { amount = 3, type = ResourceType.Diamonds });
    }

    public static async Task Banner(IFacade facade)
    {
        await PreparedStage.PlayChapter(facade);
        // Hides the story's menus, so that the banner is seen without them.
        facade.GetStoryMenuHidingMediator().SetAllInactive();
        var banner = SimulatedPlatform.Create(facade.host).Ads.CreateBanner();
        banner.Load();
        banner.Show();
    }

    /// <summary>A chapter offers a video for a small prize.</summary>
    public static async Task QuickVideo(IFacade facade)
    {
        await PreparedStage.PlayChapter(facade);
        var offer = facade.GetQuickTimeAdsEventProxy();
        await facade.LoadAndRegisterWindowIfNotPresent<UIQuickTimeEventButton>(
            "UIQuickTimeEventButton", UIQuickTimeEventButtonMediator.Name, facade.host.Canvas.uiRoot, isActive: false);
        // The start is taken from the game's server time, not the machine's, and is set with the
        // reward before the event is announced.
        offer.proxyData.started = facade.GetTimeServerProxy().GetUtcDateNow();
        offer.proxyData.quickTimeEventRewardType = RewardType.Keys;
        facade.SendNotification(QuickTimeAdsEventProxy.OnQuickTimeAdsEventStarted, 15);
    }
}
