using Storylamp.Engine.Bundles;
using Storylamp.Game.Books;
using Storylamp.Game.Content;
using Storylamp.Game.Localization;

namespace Storylamp.Game.Lobby;

/// <summary>Makes one catalogue of the book lists in a language's bundle.</summary>
public static class CatalogueReader
{
    private const string WeeklyUpdateIcon = "weekly_update_icon";

    /// <exception cref="InvalidDataException">The bundle has no book list.</exception>
    public static BookListManifest MergeBookListManifestsFromLobbyBundle(Bundle bundle, string language)
    {
        var lists = new List<BookListManifest>
        {
            bundle.Load<BookListManifest>("book_list.json") ?? throw new InvalidDataException($"{bundle.Name} has no book_list.json"),
        };
        lists.AppendNotNull(bundle.Load<BookListManifest>(language + "_exclusive.json"));
        if (bundle.Load<BookListManifest>(language + "_novell.json") is { } novels)
        {
            novels.books.ForEach(book => book.isExclusiveNovel = true);
            lists.Add(novels);
        }
        else
        {
            Ovrix.LogWarning("Cannot find novel booklist in lobby bundle");
        }
        return MergeBookManifests(lists);
    }

    /// <summary>Adds to the first list what the others have more.</summary>
    public static BookListManifest MergeBookManifests(IReadOnlyList<BookListManifest> lists)
    {
        var merged = lists[0];
        MatchIconsToGroups(merged);
        foreach (var list in lists.Skip(1))
        {
            MatchIconsToGroups(list);
            foreach (var book in list.books)
            {
                if (merged.books.Exists(other => other.GetFullId() == book.GetFullId()))
                    Ovrix.LogWarning("Duplicated book manifest " + book.GetFullId());
                else
                    merged.books.Add(book);
            }
            foreach (var (group, icon) in list.bookListGroups.Zip(list.bookListIcons))
            {
                if (!merged.bookListGroups.Contains(group))
                    AddGroup(merged, group, icon);
            }
        }
        return merged;
    }

    /// <summary>Lets the group of weekly books hold exactly those of which a chapter comes on a day of the week.</summary>
    public static void PatchWeeklyUpdateGroup(BookListManifest catalogue)
    {
        var order = 0;
        foreach (var book in catalogue.books)
        {
            RemoveFromGroup(book, LobbyGroups.WeeklyUpdate);
            if (book.isFullyReleased || book.updateDay.Length == 0)
                continue;
            book.belongsToGroups.Insert(0, LobbyGroups.WeeklyUpdate);
            book.orderInGroups.Insert(0, order++);
        }
        var index = catalogue.bookListGroups.IndexOf(LobbyGroups.WeeklyUpdate);
        if (index >= 0)
        {
            catalogue.bookListGroups.RemoveAt(index);
            catalogue.bookListIcons.RemoveAt(index);
        }
        if (order > 0)
            AddGroup(catalogue, LobbyGroups.WeeklyUpdate, WeeklyUpdateIcon);
    }

    /// <summary>
    /// Puts the texts of the books' tags in the place of their ids. Called once, right after reading, when the language
    /// is known.
    /// </summary>
    public static void LocalizeTags(this BookListManifest list, IFacade facade)
    {
        foreach (var book in list.books)
        {
            book.keyTag = LocalizeTag(book.keyTag, facade);
            book.previewTags = [.. book.previewTags.Select(tag => LocalizeTag(tag, facade))];
        }
    }

    private static void AddGroup(BookListManifest list, string group, string icon)
    {
        list.bookListGroups.Add(group);
        list.bookListIcons.Add(icon);
    }

    /// <summary>Lets there be one icon for each group, an empty name where the list has none, so that each stands beside its own.</summary>
    private static void MatchIconsToGroups(BookListManifest list) =>
        list.bookListIcons = [.. list.bookListGroups.Select((_, index) => list.bookListIcons.ElementAtOrDefault(index) ?? "")];

    private static void RemoveFromGroup(LocalizedBookManifest book, string group)
    {
        var index = book.belongsToGroups.IndexOf(group);
        if (index < 0)
            return;
        book.belongsToGroups.RemoveAt(index);
        if (index < book.orderInGroups.Count)
            book.orderInGroups.RemoveAt(index);
    }

    private static string LocalizeTag(string tagId, IFacade facade) => ("#book_tag_" + tagId).ToLocalized(facade);
}
