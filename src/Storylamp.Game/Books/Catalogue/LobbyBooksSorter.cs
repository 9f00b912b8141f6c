using Storylamp.Game.Content;
using Storylamp.Game.Lobby;
using Storylamp.Game.Localization;

namespace Storylamp.Game.Books;

/// <summary>The orders in which books stand in a row. Each sorts the list itself; books that are equal keep their order.</summary>
public sealed class LobbyBooksSorter(IFacade facade)
{
    /// <summary>The listed books first, in the order of the list.</summary>
    public void SortBookListByOrder(List<LobbyBookDataVO> books, IReadOnlyList<string> fullBookIds)
    {
        var places = fullBookIds.Distinct().Select((id, place) => (id, place)).ToDictionary(pair => pair.id, pair => pair.place);
        Sort(books, books.OrderBy(book => places.GetValueOrDefault(book.GetFullId(), int.MaxValue)));
    }

    public void SortBookListByOrderInGroup(List<LobbyBookDataVO> books, string group)
    {
        Sort(books, books.OrderBy(book => OrderInGroup(book.bookManifest, group)));
        foreach (var (book, next) in books.Zip(books.Skip(1)))
        {
            if (OrderInGroup(book.bookManifest, group) is var order && order == OrderInGroup(next.bookManifest, group))
                Ovrix.LogWarning($"Books {book.GetFullId()} and {next.GetFullId()} has the same sorting index in group {group} ({order})");
        }
    }

    /// <summary>New books first, then those with few chapters.</summary>
    public void SortBookListAsWeeklyUpdateGroup(List<LobbyBookDataVO> books)
    {
        var byName = StringComparer.Create(facade.GetCurrentCultureInfo(), ignoreCase: true);
        Sort(books, books
            .OrderByDescending(book => book.bookManifest.isNew)
            .ThenBy(book => book.bookManifest.availableChapters)
            .ThenBy(book => OrderInGroup(book.bookManifest, LobbyGroups.WeeklyUpdate))
            .ThenBy(book => book.bookManifest.lobbyBookName, byName));
    }

    /// <summary>The book that was open last comes first.</summary>
    public void SortBookListByLastOpenedDate(List<LobbyBookDataVO> books) =>
        Sort(books, books.OrderByDescending(book => book.chapterProgress.lastOpened));

    /// <summary>The book's place in the group; at the end when the catalogue does not say.</summary>
    private static int OrderInGroup(LocalizedBookManifest book, string group)
    {
        var index = book.belongsToGroups.IndexOf(group);
        return index >= 0 && index < book.orderInGroups.Count ? book.orderInGroups[index] : int.MaxValue;
    }

    private static void Sort(List<LobbyBookDataVO> books, IEnumerable<LobbyBookDataVO> sorted)
    {
        var result = sorted.ToList();
        books.Clear();
        books.AddRange(result);
    }
}
