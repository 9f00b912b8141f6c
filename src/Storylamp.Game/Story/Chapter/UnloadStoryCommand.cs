/*
 * Takes down everything a chapter has put up, when UnloadStory is sent. Sound, windows and
 * controller go first, then the story and its bundles, then the remaining proxies, and last the
 * running tweens. Loading may have stopped at any point, so each step has to cope with parts that
 * were never registered.
 */
using Storylamp.Game.Ads;
using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Offers;
using Storylamp.Game.Lobby;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Story;

/// <summary>Takes the open chapter apart, however far its loading had come.</summary>
public sealed class UnloadStoryCommand(IFacade facade) : SimpleCommand(facade)
{
    public const string UnloadStory = "UnloadStory";

    /// <summary>Windows that outlive the chapter and may be open over it.</summary>
    private static readonly string[] OtherWindows =
    [
        IShopWindow.MediatorName, UIBigPackOfferMediator.Name, InstantPurchaseOfferPanelMediator.Name,
        PlayBookPreviewWindowMediator.Name, UIExclusiveBookPreviewWindowMediator.Name,
    ];

    /// <summary>
    /// InkStoryProxy and LoadedStoryBundlesProxy are not listed, because ForgetStory must empty
    /// them before removal. StoryEndedProxy is left out too, since it has to outlast the closing
    /// windows.
    /// </summary>
    private static readonly string[] Proxies =
    [
        DelayedContinueProxy.Name, SomethingIsBlockingFurtherProgressProxy.Name, CurrentChapterManifestProxy.Name,
        CurrentChapterOutfitsManifestProxy.Name, CurrentChapterHaircutsManifestProxy.Name, LastChoiceClickedIndexProxy.Name,
        LoadedPlayerOutfitsProxy.Name, LoadedPlayerHaircutsProxy.Name, LoadedPlayerPhenotypesProxy.Name,
        LoadedChapterItemsProxy.Name, LoadedAudioCallsProxy.Name, NameVariableCurrentlyInInputProxy.Name,
        UserClosetIsOpenedMetaProxy.Name, PriceConverterProxy.Name, AdBannerProxy.Name,
    ];

    public override string executeOnNotification => UnloadStory;

    public override void Execute(INotification notification)
    {
        facade.GetCurrentSplashLoadingProgressProxy().SetLobbyBookArtsLoaded(false);
        facade.GetChoiceTimer().InterruptTimer();
        facade.GetMusicPlayer().StopAndClear(fadeOut: false);
        facade.GetCallsPlayer().StopAndClear(fadeOut: false);
        StoryWindows.Remove(facade);
        RemoveCommands();
        CloseOtherWindows();
        ForgetStory();
        // These go after the windows, the controller and the story, so that the steps above still
        // find them.
        foreach (var proxy in Proxies)
            facade.RemoveProxy(proxy);
        // Windows that were about to close do so now; nothing else of the chapter moves on.
        facade.host.Tweens.Complete(CommonClosableWindow.FadeOutId);
        facade.host.Tweens.KillAll();
        // They could still ask whether the player leaves.
        facade.RemoveProxy(StoryEndedProxy.Name);
    }

    private void RemoveCommands()
    {
        // When loading failed before Finish, no controller was registered; the pattern then does
        // not match and there is nothing to tear down.
        if (facade.RemoveMediator(ChapterControllerMediator.Name) is ChapterControllerMediator controller)
            controller.Teardown();
    }

    private void CloseOtherWindows()
    {
        var open = facade.GetCurrentClosableWindowStackProxy();
        foreach (var name in OtherWindows)
            open.Find(name)?.Abandon();
    }

    private void ForgetStory()
    {
        // Clear and Unload work on the registered proxy, so each comes before its removal. The
        // checks keep the getters from being called when loading never got that far.
        if (facade.HasProxy(InkStoryProxy.Name))
            facade.GetInkStoryProxy().Clear();
        facade.RemoveProxy(InkStoryProxy.Name);
        if (facade.HasProxy(LoadedStoryBundlesProxy.Name))
            facade.GetLoadedStoryBundlesProxy().Unload();
        facade.RemoveProxy(LoadedStoryBundlesProxy.Name);
    }
}
