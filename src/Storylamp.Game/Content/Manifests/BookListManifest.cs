using Storylamp.Game.Localization;

namespace Storylamp.Game.Content;

/// <summary>A list of books in one language, with the groups that it brings into the lobby.</summary>
public sealed class BookListManifest
{
    public List<LocalizedBookManifest> books = [];

    /// <summary>The text keys of the groups.</summary>
    public List<string> bookListGroups = [];

    /// <summary>The icon of each group, by its place.</summary>
    public List<string> bookListIcons = [];

    /// <summary>
    /// Puts the texts of the books' tags in the place of their ids. Called once, right after reading, when the language
    /// is known.
    /// </summary>
    public void LocalizeTags(IFacade facade)
    {
        foreach (var book in books)
        {
            book.keyTag = LocalizeTag(book.keyTag, facade);
            book.previewTags = [.. book.previewTags.Select(tag => LocalizeTag(tag, facade))];
        }
    }

    private static string LocalizeTag(string tagId, IFacade facade) => ("#book_tag_" + tagId).ToLocalized(facade);
}
