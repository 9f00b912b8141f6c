/*
 * Plans the bundles that stand for the catalogue as a whole: the minimum version, the ids of all
 * books, two sets of icons and, for each language, one bundle of book lists and chapter
 * descriptions. Plan yields jobs whose functions run later and in parallel, so they only read the
 * catalogue. BookLists puts a language's bundle together from BookList, once for each kind of
 * list, and from Describe, once for each chapter.
 */
using Storylamp.Content.Build;
using Storylamp.Content.Pictures;
using Storylamp.Content.Sources;
using Storylamp.Game.Content;
using Storylamp.Game.Core;

namespace Storylamp.Content.Bundles;

/// <summary>What the lobby is built of: the book lists of each language and the icons of the groups.</summary>
public static class CatalogueBundles
{
    private const int IconSize = 96;
    private const int MessageIconSize = 300;

    public static IEnumerable<BundleJob> Plan(Catalogue catalogue, ArtFolder art)
    {
        var version = Path.Combine(catalogue.Folder, "minimum_version.json");
        yield return new BundleJob("critically_minimum_client_version", version,
            () => [AssetJson.Record("version", SourceReader.Read<CriticallyMinimumClientVersion>(version))]);
        var presented = new AllPresentedBooksManifest { books = [.. catalogue.Books.Select(book => book.FullId)] };
        yield return new BundleJob("all_presented_books", catalogue.BooksFolder, () => [AssetJson.Record("books", presented)]);
        yield return new BundleJob("v2/lobby_group_icons.sd", catalogue.GroupsPath, () => GroupIcons(catalogue, art));
        yield return new BundleJob("personalized_message_icons", art.PathOf("items"), () => MessageIcons(art));
        // Each turn of the loop has its own variable, so the function still sees its own language
        // when it runs after the loop has ended.
        foreach (var language in catalogue.Languages.languages)
            yield return new BundleJob("lobby_book_lists/v2/" + language, catalogue.BooksFolder, () => BookLists(catalogue, language));
    }

    /// <summary>
    /// Groups may share an icon, and one may even use the added one; Distinct keeps the bundle from
    /// getting two assets of one name.
    /// </summary>
    private static IEnumerable<(string, byte[])> GroupIcons(Catalogue catalogue, ArtFolder art) =>
        catalogue.Groups.Select(group => group.icon).Append("currently_playing_icon").Distinct()
            .Select(icon => (icon + ".png", art.Picture(art.PathOf("icons", icon + ".svg"), IconSize, IconSize, catalogue.GroupsPath, icon)));

    /// <summary>What messages to players can be illustrated with: every item of the stories.</summary>
    private static IEnumerable<(string, byte[])> MessageIcons(ArtFolder art) => Directory.GetFiles(art.PathOf("items"), "*.svg")
        .Order(StringComparer.Ordinal)
        .Select(item => (
            Path.GetFileNameWithoutExtension(item) + ".png",
            art.Picture(item, MessageIconSize, MessageIconSize, item, "")));

    private static IEnumerable<(string, byte[])> BookLists(Catalogue catalogue, string language)
    {
        // The main list is there even when it is empty, while the others are left out without
        // books. Only the others carry the language in their names, as in "en_exclusive".
        yield return AssetJson.Record("book_list", BookList(catalogue, language, BookSource.MainList));
        (string, string)[] others = [(BookSource.ExclusiveList, "_exclusive"), (BookSource.NovelList, "_novell")];
        foreach (var (list, ending) in others)
        {
            if (BookList(catalogue, language, list) is { books.Count: > 0 } books)
                yield return AssetJson.Record(language + ending, books);
        }
        // Goes through the chapters of all books, whatever list they are on. For chapter 3 of the
        // second book of a series with the id "moon", the names are "moon_book2_chapter_info_3"
        // and "moon_book2_manifest_3". The manifest does not depend on the language, but goes into
        // the bundle of each one.
        foreach (var chapter in catalogue.Books.SelectMany(book => book.Chapters))
        {
            var name = $"{chapter.Book.bookId}_book{chapter.Book.bookInSeries}";
            yield return AssetJson.Record($"{name}_chapter_info_{chapter.Number}", Describe(chapter, language));
            yield return AssetJson.Record($"{name}_manifest_{chapter.Number}", chapter.ToManifest());
        }
    }

    private static BookListManifest BookList(Catalogue catalogue, string language, string list)
    {
        var books = catalogue.Books.Where(book => book.Source.list == list).ToList();
        // Only groups with at least one book of this list stay, in the order of the catalogue: if
        // its books belong to the first and third group, the second is missing. Keys and icons are
        // both taken from this one list, so that they match by index.
        var groups = catalogue.Groups.Where(group => books.Any(book => book.Source.belongsToGroups.Contains(group.key))).ToList();
        return new BookListManifest
        {
            books = [.. books.Select(book => book.ToManifest(language))],
            bookListGroups = [.. groups.Select(group => group.key)],
            bookListIcons = [.. groups.Select(group => group.icon)],
        };
    }

    private static LocalizedChapterInfo Describe(Chapter chapter, string language)
    {
        // The descriptions follow the language of the interface, even where the story is told in
        // another: a reader with "de" may get German texts beside a language that says "en".
        var texts = chapter.Source.texts.In(language);
        return new LocalizedChapterInfo
        {
            // Who reads the original in two languages of the interface reads one story, and keeps the place in it.
            language = chapter.HasStory ? chapter.StoryLanguageFor(language) : language,
            version = chapter.Source.version,
            description = texts.description,
            popup_description = texts.popup_description,
        };
    }
}
