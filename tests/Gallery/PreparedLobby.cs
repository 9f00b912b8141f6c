/*
 * Fills a game with the lobby's books, their covers and group icons, and loads the lobby's windows
 * on request. Register opens the book-list bundle of the current language, registers the game's
 * parts, has LoadBooks build the catalogue and the book records, and finally gives each loaded
 * book its covers. LoadWindows is a separate step that Register does not take, so a scene that
 * shows only books or covers can leave it out. PreparedStory calls LoadBooks alone, with a bundle
 * it has loaded itself.
 */
using Storylamp.Engine.Bundles;
using Storylamp.Game.Books;
using Storylamp.Game.Content;
using Storylamp.Game.Core;
using Storylamp.Game.LiveOps.Events;
using Storylamp.Game.Lobby;
using Storylamp.Game.Localization;
using Storylamp.Game.Story;
using Storylamp.Game.Ui;

namespace Storylamp.Gallery;

/// <summary>Registers the books of the lobby, for scenes and tests that do without its loading.</summary>
public static class PreparedLobby
{
    /// <param name="facade">The game.</param>
    /// <param name="change">May put another book-list bundle in the place of the built one.</param>
    public static async Task Register(IFacade facade, Func<Bundle, Bundle>? change = null)
    {
        // The language is read before PreparedGame.Register runs, so the localization proxy must
        // already be registered, as GalleryGame.Prepare does.
        var language = facade.GetLocalizationProxy().GetCurrentLanguageCode();
        var lists = BuiltBundles.Open("lobby_book_lists/v2/" + language)!;
        // Without a change, or when it returns null, the built bundle stays in use.
        lists = change?.Invoke(lists) ?? lists;
        await PreparedGame.Register(facade);
        LoadBooks(facade, lists, language);
        facade.RegisterProxy(new LobbyBookListProxy(facade));
        facade.GetLobbyBookListProxy().UpdateLobbyBookList();
        // The icons' bundle is handed over before UpdateGroupIcons, which works on the list that
        // LoadBooks has just set.
        facade.GetLobbyGroupIconsProxy().SetIconsBundleLoaded(BuiltBundles.Open("v2/lobby_group_icons.sd"));
        facade.GetLobbyGroupIconsProxy().UpdateGroupIcons(facade.GetBooksListProxy().booksList);
        // Keyed by the original's full id, so that copies made by ManyBooks share one BookCovers:
        // "ml_copy12_1" and "ml1" both look under "ml1". The covers come from the manifest of
        // whichever book is met first, and ManyBooks.Copy puts copies behind the originals.
        var covers = new Dictionary<string, BookCovers>();
        foreach (var book in facade.GetLoadedLobbyBooksProxy().books)
        {
            var original = ManyBooks.OriginalOf(book.bookManifest);
            // A hit fills book.covers through the out argument; a miss sets it to null, and the
            // next line then loads the covers and stores them for later books.
            if (!covers.TryGetValue(original, out book.covers))
                covers[original] = book.covers = CoversOf(book.bookManifest, language);
        }
    }

    /// <summary>Makes the records of all books in a book-list bundle.</summary>
    public static void LoadBooks(IFacade facade, Bundle lists, string language)
    {
        // The catalogue is merged, patched and given its localized tags before the proxy receives
        // it; the loader then makes the records, and their progress can be updated only after
        // that.
        var catalogue = CatalogueReader.MergeBookListManifestsFromLobbyBundle(lists, language);
        CatalogueReader.PatchWeeklyUpdateGroup(catalogue);
        catalogue.LocalizeTags(facade);
        facade.RegisterProxy(new BooksListProxy(facade));
        facade.GetBooksListProxy().SetBooksList(catalogue);
        var loader = new LobbyBooksLoader(facade);
        loader.LoadBooks(lists);
        loader.UpdateBooksProgress();
    }

    /// <summary>Loads the windows of the lobby, hidden, and lets them answer.</summary>
    public static async Task LoadWindows(IFacade facade)
    {
        var root = facade.host.Canvas.uiRoot;
        await facade.LoadAndRegisterWindowIfNotPresent<NavigationBar>("UINavigationBar", NavigationBarMediator.Name, root, isActive: false);
        await facade.LoadAndRegisterWindowIfNotPresent<UIBookResetWindow>("UIBookResetWindow", UIBookResetWindowMediator.Name, root, isActive: false);
        await facade.LoadAndRegisterWindowIfNotPresent<UILobbyBooksGroupWindow>(
            "UILobbyBooksGroup", UILobbyBooksGroupWindowMediator.Name, root, isActive: false);
        await facade.LoadAndRegisterWindowIfNotPresent<UILobbyWindow>("UILobby", LobbyWindowMediator.Name, root, isActive: false);
        await facade.LoadAndRegisterWindowIfNotPresent<PlayBookPreviewWindow>(
            "UIBookPreviewWindow", PlayBookPreviewWindowMediator.Name, root, isActive: false);
        await facade.LoadAndRegisterWindowIfNotPresent<UIExclusiveBookPreviewWindow>(
            "UIExclusiveBookPreviewWindow", UIExclusiveBookPreviewWindowMediator.Name, root, isActive: false);
        await facade.LoadAndRegisterWindowIfNotPresent<UIExclusiveCollectionPopup>(
            "UIExclusiveCollectionPopup", UIExclusiveCollectionPopupMediator.Name, root, isActive: false);
        await facade.LoadAndRegisterWindowIfNotPresent<UICriticalContentUpdatePanel>(
            "UICriticalContentUpdatePanel", CriticalUpdateUIMediator.Name, root, isActive: false);
        // Comes last, when the mediators of the windows above are registered.
        facade.RegisterMediator(new FullScreenLobbyWindowsStackMediator(facade));
    }

    private static BookCovers CoversOf(LocalizedBookManifest book, string language)
    {
        // Either bundle may be missing; the pictures it would supply then stay null.
        var shelf = BuiltBundles.Open(BookCovers.GetLobbyCoversBundleName(book, language));
        var large = BuiltBundles.Open(BookCovers.GetLoadingAndPreviewCoversBundleName(book));
        // An exclusive collection book swaps its pictures: the lobby shows "loading.png" from the
        // large bundle, and the shelf's "lobby.png" becomes exclusiveCover. For other books
        // "lobby.png" is the lobby picture and exclusiveCover is null.
        return new BookCovers
        {
            lobby = (book.isExclusiveCollectionBook ? large : shelf)?.Load<Sprite>(book.isExclusiveCollectionBook ? "loading.png" : "lobby.png"),
            exclusiveCover = book.isExclusiveCollectionBook ? shelf?.Load<Sprite>("lobby.png") : null,
            loading = large?.Load<Sprite>("loading.png"),
            preview = large?.Load<Sprite>("preview.png"),
        };
    }
}
