/*
 * Builds catalogues in memory and turns them into the files of a book-list bundle, which a test
 * can publish or hand to Load. Book splits its id at the last character: "ml1" becomes bookId "ml"
 * and number 1, and its first chapter's manifest is then "ml_book1_manifest_1.json". A book with
 * zero chapters gets no chapter files.
 */
using System.Text;
using Storylamp.Engine.Bundles;
using Storylamp.Engine.Records;
using Storylamp.Game.Books;
using Storylamp.Game.Content;
using Storylamp.Game.Lobby;

namespace Storylamp.Game.Tests.Harness;

/// <summary>Small catalogues for tests.</summary>
internal static class TestBooks
{
    /// <param name="fullId">One digit at its end is the number in the series.</param>
    public static LocalizedBookManifest Book(string fullId, int chapters = 1, bool isReleased = true, params (string Group, int Order)[] groups) => new()
    {
        bookId = fullId[..^1],
        bookInSeries = fullId[^1] - '0',
        lobbyBookName = fullId,
        previewBookName = fullId,
        availableChapters = chapters,
        isFullyReleased = isReleased,
        updateDay = "#day_of_week_monday",
        belongsToGroups = [.. groups.Select(group => group.Group)],
        orderInGroups = [.. groups.Select(group => group.Order)],
    };

    public static BookListManifest List(params LocalizedBookManifest[] books)
    {
        // Groups come from the books themselves, each once, however many books share it.
        var groups = books.SelectMany(book => book.belongsToGroups).Distinct().ToList();
        // Icons stand in the same order as the groups. The first character of a group's name is
        // cut off, so "#new" gets "new_icon"; an empty name would throw.
        return new BookListManifest { books = [.. books], bookListGroups = groups, bookListIcons = [.. groups.Select(group => group[1..] + "_icon")] };
    }

    /// <summary>The files of a book-list bundle, with manifests and descriptions of all chapters.</summary>
    public static (string, byte[])[] Files(BookListManifest list) =>
    [
        Record("book_list", list),
        .. list.books.SelectMany(book => Enumerable.Range(1, book.availableChapters).SelectMany(chapter => new[]
        {
            Record($"{book.bookId}_book{book.bookInSeries}_manifest_{chapter}",
                new ChapterManifest { bookId = book.bookId, bookInSeries = book.bookInSeries, chapterNumber = chapter }),
            Record($"{book.bookId}_book{book.bookInSeries}_chapter_info_{chapter}",
                new LocalizedChapterInfo { description = $"{book.GetFullId()} chapter {chapter}" }),
        })),
    ];

    /// <summary>Registers the books as the lobby's loading does.</summary>
    public static void Load(TestGame game, BookListManifest list)
    {
        // Registered first, because the next line looks the proxy up through the facade.
        game.Facade.RegisterProxy(new BooksListProxy(game.Facade));
        game.Facade.GetBooksListProxy().SetBooksList(list);
        var loader = new LobbyBooksLoader(game.Facade);
        // The bundle is packed and opened in memory, so no server or published folder is needed.
        loader.LoadBooks(Bundle.Open("lists", BundleFile.Pack(Files(list))));
        loader.UpdateBooksProgress();
    }

    /// <summary>
    /// Adds the ".json" ending itself, so callers pass the bare name.
    /// </summary>
    public static (string, byte[]) Record(string name, object record) =>
        (name + ".json", Encoding.UTF8.GetBytes(RecordJson.Write(record)));
}
