/*
 * Deletes one language's bundles from the cache in answer to a notification. The book bundles'
 * names must be worked out, so DeleteBooks first reads the two book lists and BundlesOf turns
 * their books into names. The lists themselves go afterwards, with the language's general bundles.
 */
using Storylamp.Engine.Bundles;

namespace Storylamp.Game.Content;

/// <summary>Removes the content of one language from this device; the body is the language's code.</summary>
public sealed class DeleteLocalizedBundlesFromCacheCommand(IFacade facade) : SimpleCommand(facade)
{
    public const string Name = "DeleteLocalizedBundlesFromCache";

    public override string executeOnNotification => Name;

    public override void Execute(INotification notification)
    {
        var language = notification.body as string ?? "";
        facade.host.Loop.Start(() => Delete(language));
    }

    private async Task Delete(string language)
    {
        var cache = facade.GetRuntimeAssetManagementHelperProxy().Cache;
        string[] lists = ["lobby_book_lists/" + language, "lobby_book_lists/v2/" + language];
        try
        {
            foreach (var list in lists)
                await DeleteBooks(list, language, cache);
        }
        finally
        {
            // The lists go last because DeleteBooks takes the names out of them; the finally block
            // removes them even when reading one failed.
            string[] names = ["localization/" + language, "lobby_covers/" + language, "notification/" + language, .. lists];
            foreach (var name in names)
                cache.Remove(name);
        }
    }

    /// <summary>Removes what the books of a list have in the language.</summary>
    private async Task DeleteBooks(string list, string language, BundleCache cache)
    {
        // No server is asked here. Without a list on this device its books are unknown, so none
        // are removed for it.
        if (await facade.GetRuntimeAssetManagementHelperProxy().LoadLastCachedVersionOrNull(list) is not { } bundle)
            return;
        using var reader = new AssetBundleReader(bundle);
        var exclusive = reader.AllAssetNames.FirstOrDefault(
            name => name.EndsWith(language + "_exclusive.json", StringComparison.Ordinal));
        foreach (var asset in new List<string> { "book_list.json" }.AppendNotNull(exclusive))
        {
            foreach (var name in reader.ReadText<BookListManifest>(asset).books.SelectMany(book => BundlesOf(book, language)))
                cache.Remove(name);
        }
    }

    private static IEnumerable<string> BundlesOf(LocalizedBookManifest book, string language)
    {
        // For "de", a book "abc" with bookInSeries 2 and 2 chapters has the root
        // "abc/book2/localized/de" and gives six names: two for each chapter, the cover and the
        // root itself.
        var root = $"{book.bookId}/book{book.bookInSeries}/localized/{language}";
        return Enumerable.Range(1, book.availableChapters)
            .SelectMany<int, string>(chapter => [$"{root}/chapters/{chapter}", $"{root}/names/{chapter}"])
            .Append(root + "/v2/cover.sd")
            .Append(root);
    }
}
