/*
 * Enlarges a book-list bundle to 300 books by copying the ones it holds. Copy reads the catalogue
 * and its other files, adds copied manifests with their chapter files under new ids, and packs
 * everything into a new bundle of the same name. OriginalOf leads back from a copy's id to its
 * source, which PreparedLobby uses to share one set of covers among them.
 */
using System.Text;
using Storylamp.Engine.Bundles;
using Storylamp.Game.Content;
using Storylamp.Game.Core;

namespace Storylamp.Gallery;

/// <summary>A catalogue of 300 books: copies of the game's own, on shelves of their own.</summary>
public static class ManyBooks
{
    private const int Count = 300;
    private const string CopyMark = "_copy";

    private static readonly string[] Shelves =
        ["crime", "drama", "fantasy", "food", "intrigue", "journey", "music", "mystery", "rivals", "romance", "slow_burn", "small_town"];

    /// <param name="lists">The book-list bundle of a language.</param>
    public static Bundle Copy(Bundle lists)
    {
        var catalogue = lists.Load<BookListManifest>("book_list")!;
        // A snapshot is needed because the loop adds to catalogue.books, while the modulo must go
        // on counting only the originals.
        var originals = catalogue.books.ToList();
        var assets = lists.AssetNames.Where(name => name != "book_list.json")
            .Select(name => (name, Encoding.UTF8.GetBytes(lists.Load<string>(name)!))).ToList();
        catalogue.bookListGroups.AddRange(Shelves.Select(Group));
        // With 7 originals, number runs from 7 to 299: book 7 copies original 0 and book 15 copies
        // original 1. A list that already has 300 books gets no copies.
        for (var number = originals.Count; number < Count; number++)
        {
            var book = CopyOf(originals[number % originals.Count], number);
            catalogue.books.Add(book);
            assets.AddRange(ChaptersOf(originals[number % originals.Count], book, lists));
        }
        // Written only after the loop, so that it holds the new groups and books; the old list was
        // left out of assets, which keeps this name unique.
        assets.Insert(0, ("book_list.json", Encoding.UTF8.GetBytes(catalogue.ToJson())));
        return Bundle.Open(lists.Name, BundleFile.Pack(assets));
    }

    /// <summary>The full id of the book that this one was copied from.</summary>
    public static string OriginalOf(LocalizedBookManifest book) => book.bookId.Split(CopyMark)[0] + book.bookInSeries;

    private static string Group(string shelf) => "#book_tag_" + shelf;

    private static LocalizedBookManifest CopyOf(LocalizedBookManifest original, int number)
    {
        // The trip through JSON yields a separate object, so the changes below leave the original
        // untouched.
        var copy = original.ToJson().FromJson<LocalizedBookManifest>();
        // The closing underscore keeps number and series apart: copy 12 of "ml", book 1, has the
        // full id "ml_copy12_1", which OriginalOf cuts back to "ml1".
        copy.bookId = $"{original.bookId}{CopyMark}{number}_";
        copy.previewBookName += $" {number}";
        copy.isNew = number % 5 == 0;
        copy.nextBookInSeries = "";
        copy.belongsToGroups = [Group(Shelves[number % Shelves.Length])];
        copy.orderInGroups = [number];
        return copy;
    }

    private static IEnumerable<(string, byte[])> ChaptersOf(LocalizedBookManifest original, LocalizedBookManifest copy, Bundle lists)
    {
        // Runs one past availableChapters; an info or manifest that the bundle lacks is passed
        // over.
        for (var chapter = 1; chapter <= original.availableChapters + 1; chapter++)
        {
            var from = $"{original.bookId}_book{original.bookInSeries}";
            var to = $"{copy.bookId}_book{copy.bookInSeries}";
            if (lists.Load<string>($"{from}_chapter_info_{chapter}") is { } info)
                yield return ($"{to}_chapter_info_{chapter}.json", Encoding.UTF8.GetBytes(info));
            if (lists.Load<ChapterManifest>($"{from}_manifest_{chapter}") is not { } manifest)
                continue;
            manifest.bookId = copy.bookId;
            yield return ($"{to}_manifest_{chapter}.json", Encoding.UTF8.GetBytes(manifest.ToJson()));
        }
    }
}
