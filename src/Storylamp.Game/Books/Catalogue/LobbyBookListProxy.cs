/*
 * Builds the lobby's rows from the catalogue's groups and the loaded book records, so both must be
 * in place before UpdateLobbyBookList runs. The rows are rebuilt in one ordered dictionary, where
 * the order of insertion is the order on the screen. Each row is a new list that is then sorted in
 * place by the sorter, while the records in it are shared with the other rows. Other methods here
 * pick books by series or by whether they were opened, and one of them also feeds the row of books
 * in progress.
 */
using Storylamp.Game.Lobby;
using Storylamp.Game.Operator;
using Storylamp.Game.Sync;

namespace Storylamp.Game.Books;

/// <summary>Decides which rows the lobby has, and which books stand in each.</summary>
[OperatorValue("ui_exclusive_collection_group", Form = typeof(string[]))]
public sealed class LobbyBookListProxy : Proxy
{
    public const string Name = "LobbyBookListProxy";

    /// <summary>
    /// The last step of UpdateLobbyBookList skips these: they get their row in a step of their own,
    /// or none at all, as Special does.
    /// </summary>
    private static readonly string[] GroupsWithRulesOfTheirOwn =
        [LobbyGroups.Exclusive, LobbyGroups.Special, LobbyGroups.WeeklyUpdate, LobbyGroups.Recommended];

    private readonly LobbyBooksSorter _sorter;

    public LobbyBookListProxy(IFacade facade)
        : base(Name, facade)
    {
        data = new LobbyBookListVO();
        _sorter = new LobbyBooksSorter(facade);
    }

    public OrderedDictionary<string, List<LobbyBookDataVO>> lobbyBookList => ((LobbyBookListVO)data!).bookList;

    private LobbyBookDataVO[] Books => facade.GetLoadedLobbyBooksProxy().books;

    public void UpdateLobbyBookList()
    {
        var rows = lobbyBookList;
        var groups = facade.GetBooksListProxy().booksList.bookListGroups;
        rows.Clear();
        // An empty list holds a row's place; the last step fills it.
        if (groups.Contains(LobbyGroups.Best))
            rows[LobbyGroups.Best] = [];
        // This row depends on whether any books are found, not on the catalogue's groups.
        AddIfAny(LobbyGroups.Recommended, facade.GetRecommendedBooksProxy().BuildRecommendedBooksList());
        if (groups.Contains(LobbyGroups.Exclusive))
            AddIfAny(LobbyGroups.Exclusive, GetExclusiveCollection());
        AddIfAny(LobbyGroups.CurrentlyPlaying, GetCurrentlyPlaying());
        // The assignment hands the same list to the row and to the sorter, so sorting it also
        // orders the row.
        if (groups.Contains(LobbyGroups.WeeklyUpdate))
            _sorter.SortBookListAsWeeklyUpdateGroup(rows[LobbyGroups.WeeklyUpdate] = BooksOf(LobbyGroups.WeeklyUpdate));
        if (groups.Contains(LobbyGroups.NewOriginal))
            rows[LobbyGroups.NewOriginal] = [];
        // Setting a key that is already there keeps its place. With the groups genre, Best and
        // NewOriginal, the rows come out as Best, NewOriginal, genre, with the rows of the other
        // steps between the first two.
        foreach (var group in groups.Where(group => !GroupsWithRulesOfTheirOwn.ContainsIgnoreCase(group)))
            _sorter.SortBookListByOrderInGroup(rows[group] = BooksOf(group), group);
    }

    /// <summary>All books of the book's series: those sold whole, then the novels, then the others.</summary>
    public List<LobbyBookDataVO> GetSortedMoreBooksInSeries(LobbyBookDataVO book) =>
    [
        .. Books.Where(other => other.bookManifest.bookId == book.bookManifest.bookId)
            .OrderBy(other => other.bookManifest.isExclusiveNovel ? 1 : other.bookManifest.isExclusiveCollectionBook ? 0 : 2)
            .ThenBy(other => other.bookManifest.bookInSeries),
    ];

    /// <summary>The books that the player has opened; those sold whole do not count.</summary>
    public List<LobbyBookDataVO> GetAlreadyLaunchedBooks() =>
        [.. Books.Where(book => book.chapterProgress.lastOpened.Ticks != 0 && !book.bookManifest.isExclusiveCollectionBook)];

    /// <summary>The same without the book at the top of the lobby, and without those that the player took out of the row.</summary>
    public List<LobbyBookDataVO> GetAlreadyLaunchedBooksExceptCurrentPreviewing()
    {
        var player = facade.GetPlayerPlaythroughProgressProxy();
        // Falls back to the first readable book when the last played one is not in the catalogue;
        // with no such book this is null and excludes nothing.
        var current = facade.GetBooksListProxy().GetManifestForBookOrAnyAvailable(player.GetLastPlayedBookId())?.GetFullId();
        return [.. GetAlreadyLaunchedBooks()
            .Where(book => book.GetFullId() != current && player.ShouldShowBookInContinueSection(book.GetFullId()))];
    }

    private void AddIfAny(string group, List<LobbyBookDataVO> books)
    {
        if (books.Count > 0)
            lobbyBookList[group] = books;
    }

    /// <summary>
    /// Makes a new list on each call, so sorting a row leaves the order of the loaded books alone.
    /// </summary>
    private List<LobbyBookDataVO> BooksOf(string group) => [.. Books.Where(book => book.bookManifest.belongsToGroups.Contains(group))];

    private List<LobbyBookDataVO> GetCurrentlyPlaying()
    {
        var books = GetAlreadyLaunchedBooksExceptCurrentPreviewing();
        _sorter.SortBookListByLastOpenedDate(books);
        return books;
    }

    private List<LobbyBookDataVO> GetExclusiveCollection()
    {
        var books = BooksOf(LobbyGroups.Exclusive);
        _sorter.SortBookListByOrderInGroup(books, LobbyGroups.Exclusive);
        // Must come second: the sort keeps equal books in order, so those not listed in the remote
        // config stay in group order. Group order a, b, c with c listed gives c, a, b; an empty
        // list changes nothing.
        _sorter.SortBookListByOrder(
            books, facade.GetRemoteConfigControllerMediator().GetObjectFromRemoteConfig<string[]>("ui_exclusive_collection_group", []));
        return books;
    }
}
