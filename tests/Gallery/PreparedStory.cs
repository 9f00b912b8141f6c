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
        await PreparedGame.Register(facade);
        // Behind the end of a chapter there is no lobby here.
        facade.RemoveCommand(new InitializeAndLoadLobbyCommand(facade));
        facade.RegisterProxy(new RuntimeAssetManagementHelperProxy(facade, AssetBundleEnvironment.Local, bundleFolder));
        await LoadWindows(facade);
        await LoadCatalogue(facade);
        facade.GetCurrentGameStateProxy().SetState(CurrentGameStateProxy.Lobby);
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
