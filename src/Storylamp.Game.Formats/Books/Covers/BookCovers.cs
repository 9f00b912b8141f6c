using Storylamp.Engine.Bundles;
using Storylamp.Game.Content;

namespace Storylamp.Game.Books;

/// <summary>The cover pictures of one book. Each may be missing, or not loaded yet.</summary>
public sealed class BookCovers
{
    /// <summary>Fills the screen while a chapter loads, and the book's preview.</summary>
    public Sprite? loading;

    /// <summary>Stands in the rows of the lobby.</summary>
    public Sprite? lobby;

    /// <summary>Stands at the top of the lobby when the book is the one to go on with.</summary>
    public Sprite? preview;

    /// <summary>Stands in the row of the exclusive collection.</summary>
    public Sprite? exclusiveCover;

    /// <summary>The bundle with the cover of the lobby's rows; it may carry a title, so there is one for each language.</summary>
    public static string GetLobbyCoversBundleName(LocalizedBookManifest book, string language) => book.isExclusiveCollectionBook
        ? $"{book.bookId}/book{book.bookInSeries}/v2/covers/static/lobby.sd"
        : $"{book.bookId}/book{book.bookInSeries}/localized/{language}/v2/cover.sd";

    public static string GetLoadingAndPreviewCoversBundleName(LocalizedBookManifest book) => book.isExclusiveCollectionBook
        ? $"{book.bookId}/book{book.bookInSeries}/v2/covers/static/preview_loading.sd"
        : $"{book.bookId}/book{book.bookInSeries}/v2/cover.sd";

    /// <summary>Lets the pixels of the large pictures go until they are seen again.</summary>
    public void PackLargePictures()
    {
        if (loading != lobby)
            loading?.Pack();
        preview?.Pack();
    }

    public void UnloadAssets()
    {
        foreach (var picture in (Sprite?[])[loading, lobby, preview, exclusiveCover])
            picture?.Dispose();
        loading = lobby = preview = exclusiveCover = null;
    }
}
