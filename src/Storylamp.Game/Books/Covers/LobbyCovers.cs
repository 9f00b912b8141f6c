using Storylamp.Engine.Bundles;
using Storylamp.Game.Content;
using Storylamp.Game.Lobby;

namespace Storylamp.Game.Books;

/// <summary>Hangs the pictures of cover bundles on the lobby's books, and keeps them when the lobby is loaded anew.</summary>
internal sealed class LobbyCovers(IFacade facade)
{
    private readonly Dictionary<string, BookCovers> _coversByBundle = [];

    /// <summary>Gives a book the covers that it had before; false when that bundle was not opened yet.</summary>
    public bool ApplyCachedCovers(string bundleName, LobbyBookDataVO book)
    {
        if (!_coversByBundle.TryGetValue(bundleName, out var covers))
            return false;
        book.covers = covers;
        Announce(book);
        return true;
    }

    /// <summary>Takes the pictures out of a loaded bundle. What it lacks stays as it was.</summary>
    public void ApplyCoversBundleToBook(string bundleName, LobbyBookDataVO book)
    {
        if (facade.GetRuntimeAssetManagementHelperProxy().GetAssetBundleOrNull(bundleName) is not { } bundle)
            return;
        using var reader = new AssetBundleReader(bundle, shouldUnloadAssets: false);
        var isExclusive = book.bookManifest.isExclusiveCollectionBook;
        var covers = book.covers ??= new BookCovers();
        Replace(ref covers.loading, "loading.png");
        Replace(ref covers.preview, "preview.png");
        Replace(ref covers.lobby, isExclusive ? "loading.png" : "lobby.png");
        if (isExclusive)
            Replace(ref covers.exclusiveCover, "lobby.png");
        _coversByBundle[bundleName] = covers;
        Announce(book);

        void Replace(ref Sprite? picture, string ending)
        {
            if (reader.AllAssetNames.FirstOrDefault(name => name.EndsWith(ending, StringComparison.Ordinal)) is { } name)
                picture = reader.LoadAsset<Sprite>(name) ?? picture;
        }
    }

    /// <summary>Takes all covers down; the books show none until new ones arrive.</summary>
    public void Clear()
    {
        _coversByBundle.Clear();
        foreach (var book in facade.GetLoadedLobbyBooksProxy().books.Where(book => book.covers != null))
        {
            book.covers!.UnloadAssets();
            Announce(book);
        }
    }

    private void Announce(LobbyBookDataVO book) => facade.SendNotification(LoadedLobbyBooksProxy.BookDataChanged, book);
}
