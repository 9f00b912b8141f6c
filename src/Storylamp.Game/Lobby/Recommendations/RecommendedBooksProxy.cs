using Storylamp.Game.Books;
using Storylamp.Game.Operator;
using Storylamp.Game.Server;
using Storylamp.Game.Sync;

namespace Storylamp.Game.Lobby;

/// <summary>The books recommended to this player: by the server when it may and knows enough, else by the catalogue.</summary>
[OperatorValue("server_recommendations", "Use server recommendations", Form = typeof(bool), Default = "false")]
public sealed class RecommendedBooksProxy(IFacade facade) : Proxy(Name, facade)
{
    public const string Name = "RecommendedBooksProxy";

    /// <summary>Sent with true when the row holds the server's choice.</summary>
    public const string AnalyticsRecommendedBooksListBuilt = "AnalyticsRecommendedBooksListBuilt";

    /// <summary>A shorter list of the server is not used.</summary>
    public const int FewestBooks = 4;

    private readonly HashSet<string> _builtRecommendedBooks = [];

    public RecBookListResult? recommendations
    {
        get => (RecBookListResult?)data;
        set => data = value;
    }

    public bool AreServerRecommendationsEnabled() =>
        facade.GetRemoteConfigControllerMediator().GetBoolFromRemoteConfig("server_recommendations") == true;

    /// <summary>Asks the server once; without its answer the catalogue's own choice is shown.</summary>
    public async Task LoadRecommendedBooksIfNeeded()
    {
        if (recommendations != null || !AreServerRecommendationsEnabled())
            return;
        try
        {
            var request = new RecommendBooksRequest { syncToken = facade.GetGameStateMetadataProxy().GetToken() };
            recommendations = (await request.SendAndHandleTokenErrorsAsync(facade))?.results.Values.FirstOrDefault();
        }
        catch (Exception exception) when (exception is not OperationCanceledException)
        {
            if (!facade.GetNetworkClientWrapper().Troubles.Explain(exception))
                Ovrix.LogError($"Loading recommendations error: {exception}", Name);
        }
    }

    /// <summary>The books of the row; empty when there is nothing to recommend.</summary>
    public List<LobbyBookDataVO> BuildRecommendedBooksList()
    {
        _builtRecommendedBooks.Clear();
        if (recommendations is { } answer && AreServerRecommendationsEnabled()
            && GetServerRecommendationsList(answer) is { Count: >= FewestBooks } chosen)
        {
            _builtRecommendedBooks.UnionWith(chosen.Select(book => book.GetFullId()));
            SendNotification(AnalyticsRecommendedBooksListBuilt, true);
            return chosen;
        }
        SendNotification(AnalyticsRecommendedBooksListBuilt, false);
        var books = facade.GetLoadedLobbyBooksProxy().books
            .Where(book => book.bookManifest.belongsToGroups.Contains(LobbyGroups.Recommended)).ToList();
        new LobbyBooksSorter(facade).SortBookListByOrderInGroup(books, LobbyGroups.Recommended);
        return books;
    }

    /// <summary>Whether the book stands in the row because the server chose it.</summary>
    public bool IsRecommendedBook(string fullBookId) => _builtRecommendedBooks.Contains(fullBookId);

    private List<LobbyBookDataVO> GetServerRecommendationsList(RecBookListResult answer)
    {
        var books = answer.recommendedBooks.Select(Find).OfType<LobbyBookDataVO>().Distinct().ToList();
        var additional = answer.booksForAdditionalSlots.Select(Find).OfType<LobbyBookDataVO>();
        foreach (var (placed, (book, slot)) in additional.Zip(answer.additionalSlotIndices).Index())
        {
            var place = slot + placed;
            books.Insert(place >= 0 && place < books.Count ? place : books.Count, book);
        }
        return books;
    }

    private LobbyBookDataVO? Find(string fullBookId) =>
        facade.GetLoadedLobbyBooksProxy().GetDataForBookIdOrNull(fullBookId) is { } book
        && book.bookManifest is { isExclusiveCollectionBook: false, isExclusiveNovel: false }
            ? book
            : null;
}
