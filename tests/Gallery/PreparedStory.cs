using Storylamp.Game.Ads;
using Storylamp.Game.Analytics;
using Storylamp.Game.Books;
using Storylamp.Game.Content;
using Storylamp.Game.Core;
using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Events;
using Storylamp.Game.LiveOps.Offers;
using Storylamp.Game.Lobby;
using Storylamp.Game.Localization;
using Storylamp.Game.Platform;
using Storylamp.Game.Server;
using Storylamp.Game.Startup;
using Storylamp.Game.Story;
using Storylamp.Game.Sync;
using Storylamp.Game.Ui;

namespace Storylamp.Gallery;

/// <summary>Registers what a chapter needs, for scenes and tests that do without the rest of the game.</summary>
public static class PreparedStory
{
    /// <summary>After this, "TryPlayingBookCommand" plays a book of the catalogue, as soon as the story's windows are known.</summary>
    /// <param name="bundleFolder">Where the books lie; by default those that are built with the program.</param>
    public static async Task Register(IFacade facade, string? bundleFolder = null)
    {
        if (!facade.HasProxy(nameof(NetworkClientWrapper)))
            facade.RegisterProxy(new NetworkClientWrapper(facade, new VelvetineNetworkConfiguration()));
        await PreparedEconomy.Register(facade);
        RegisterProxies(facade);
        facade.RegisterProxy(new RuntimeAssetManagementHelperProxy(facade, AssetBundleEnvironment.Local, bundleFolder));
        RegisterCommands(facade);
        await LoadWindows(facade);
        await LoadCatalogue(facade);
        facade.GetCurrentGameStateProxy().SetState(CurrentGameStateProxy.Lobby);
    }

    private static void RegisterProxies(IFacade facade)
    {
        facade.RegisterProxy(new ABTestsProxy(facade));
        facade.RegisterProxy(new CurrentGameStateProxy(facade));
        facade.RegisterProxy(new LoadingProgressTrackerProxy(facade));
        facade.RegisterProxy(new TimeMarkersProxy(facade));
        facade.RegisterProxy(new CurrentSplashLoadingProgressProxy(facade));
        facade.RegisterProxy(new LobbySourceProxy(facade));
        facade.RegisterProxy(new PlayerOverallDataProxy(facade));
        facade.RegisterProxy(new PremiumContentSaveDataProxy(facade));
        facade.RegisterMediator(new SynchronizationWrapperMediator(facade));
        RegisterListeners(facade);
    }

    /// <summary>The features to which a story tells what the player does.</summary>
    private static void RegisterListeners(IFacade facade)
    {
        facade.RegisterProxy(new PiggyBankProxy(facade));
        facade.RegisterProxy(new ProgressOfferProxy(facade));
        facade.RegisterProxy(new SaleBookPriceProxy(facade));
        facade.RegisterProxy(new GoldenPassProxy(facade));
        facade.RegisterProxy(new HalloweenProxy(facade));
        facade.RegisterProxy(new SoftStartProxy(facade));
        facade.RegisterProxy(new ExclusiveCollectionEventProxy(facade));
        facade.RegisterProxy(new NovelFestivalProxy(facade));
        facade.RegisterProxy(new InterstitialAdsProxy(SimulatedPlatform.Create(facade.host).Ads, facade));
        facade.RegisterProxy(new RecommendedBooksProxy(facade));
    }

    private static void RegisterCommands(IFacade facade)
    {
        facade.RegisterCommand(new TryPlayingBookCommand(facade));
        facade.RegisterCommand(new UnlockAndPlayChapterCommand(facade));
        facade.RegisterCommand(new LoadChapterContentsCommand(facade));
        facade.RegisterCommand(new UnloadStoryCommand(facade));
        facade.RegisterCommand(new OnErrorLoadingBookCommand(facade));
        facade.RegisterCommand(new ReloadCurrentChapterCommand(facade));
        facade.RegisterCommand(new ResetBookCommand(facade));
        facade.RegisterCommand(new ResetChapterCommand(facade));
    }

    private static async Task LoadWindows(IFacade facade)
    {
        var root = facade.host.Canvas.uiRoot;
        await PreparedEconomy.ShowTopMenu(facade);
        await facade.LoadAndRegisterWindowIfNotPresent<ChapterLoadingScreen>(
            "UIChapterLoadingScreen", ChapterLoadingScreenMediator.Name, root, isActive: false);
        await facade.LoadAndRegisterWindowIfNotPresent<CustomMessageWindow>(
            "UICustomMessagePanel", CustomMessageWindowMediator.Name, root, isActive: false);
    }

    private static async Task LoadCatalogue(IFacade facade)
    {
        var language = facade.GetLocalizationProxy().GetCurrentLanguageCode();
        var bundle = await facade.GetRuntimeAssetManagementHelperProxy().LoadAndReturnBundle("lobby_book_lists/v2/" + language);
        PreparedLobby.LoadBooks(facade, bundle!, language);
    }
}
