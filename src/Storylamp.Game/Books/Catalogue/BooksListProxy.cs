using Storylamp.Game.Content;
using Storylamp.Game.Lobby;

namespace Storylamp.Game.Books;

/// <summary>The catalogue of the current language; empty until the lobby has loaded it.</summary>
public sealed class BooksListProxy : Proxy
{
    public const string Name = "BooksListProxy";

    public BooksListProxy(IFacade facade)
        : base(Name, facade)
    {
        data = new BookListManifest();
    }

    public BookListManifest booksList => (BookListManifest)data!;

    public void SetBooksList(BookListManifest list) => data = list;

    /// <summary>The book with the full id, ignoring case.</summary>
    public LocalizedBookManifest? GetManifestForBookOrNull(string fullId) =>
        booksList.books.FirstOrDefault(book => string.Equals(book.GetFullId(), fullId, StringComparison.InvariantCultureIgnoreCase));

    public LocalizedBookManifest? GetManifestForBook(string fullId)
    {
        var manifest = GetManifestForBookOrNull(fullId);
        if (manifest == null)
            Ovrix.LogError($"No book manifest for |{fullId}| found");
        return manifest;
    }

    /// <summary>The book with the full id, else the first that can be read at all; null when there is none.</summary>
    public LocalizedBookManifest? GetManifestForBookOrAnyAvailable(string fullId) =>
        GetManifestForBookOrNull(fullId) ?? booksList.books.FirstOrDefault(book => book.availableChapters != 0);
}
