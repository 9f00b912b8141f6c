/*
 * Builds lobby catalogues from small test books and checks which rows come out, in which order,
 * and which books stand in each. Most tests go through Rows, which loads a catalogue into the game
 * and returns each row as one line of text. The recommendation test calls
 * BuildRecommendedBooksList itself. Progress written by Open goes into the same game, so it must
 * be stored before Rows builds the list.
 */
using Storylamp.Game.Books;
using Storylamp.Game.Content;
using Storylamp.Game.Lobby;
using Storylamp.Game.Story;
using static Storylamp.Game.Tests.Harness.TestBooks;

namespace Storylamp.Game.Tests.Lobby;

public sealed class ShelfOrderTests : IDisposable
{
    private readonly TestGame _game = new();

    public void Dispose() => _game.Dispose();

    /// <summary>
    /// ml1 has no group and was not opened, so it appears in no row. The "#lobby_special" group of
    /// b1 gives no row either.
    /// </summary>
    [Fact]
    public void Rows_stand_in_the_order_of_the_house_and_then_of_the_catalogue()
    {
        Open("a1", day: 1);
        Open("b1", day: 2);
        var gem = Book("gem1", groups: ("#lobby_exclusive_collection", 1));
        gem.isExclusiveCollectionBook = true;
        var rows = Rows(
            Book("ml1"), Book("a1", groups: [("#drama", 2), ("#lobby_weekly_update", 1)]), Book("b1", groups: [("#drama", 1), ("#lobby_special", 1)]),
            gem, Book("c1", groups: [("#lobby_new_original", 1), ("#lobby_recommended_for_you", 1)]), Book("d1", groups: ("#lobby_best_books", 1)));
        // A book may stand in several rows. The begun row goes by the latest opening, b1 before
        // a1, while "#drama" goes by the places 1 and 2 in the group.
        Assert.Equal(
        [
            "#lobby_best_books: d1", "#lobby_recommended_for_you: c1", "#lobby_exclusive_collection: gem1",
            "#currently_playing: b1 a1", "#lobby_weekly_update: a1", "#lobby_new_original: c1", "#drama: b1 a1",
        ], rows);
    }

    [Fact]
    public void The_book_at_the_head_of_the_lobby_is_not_shown_among_the_begun_ones()
    {
        Open("ml1", day: 1);
        Open("a1", day: 2);
        Assert.Equal(["#currently_playing: a1"], Rows(Book("ml1"), Book("a1")));
    }

    /// <summary>
    /// fresh1 leads in spite of its 9 and its place 9, because it is new. Then a1 and b1 with 2
    /// come before long1 with 5. Between those two, a1 has a place and b1 has none, so b1 follows
    /// although the catalogue lists it first.
    /// </summary>
    [Fact]
    public void Weekly_books_begin_with_the_new_ones_and_then_with_the_short_ones()
    {
        var fresh = Book("fresh1", 9, groups: ("#lobby_weekly_update", 9));
        fresh.isNew = true;
        var withoutOrder = Book("b1", 2, groups: ("#lobby_weekly_update", 1));
        withoutOrder.orderInGroups.Clear();
        Assert.Equal(["#lobby_weekly_update: fresh1 a1 b1 long1"], Rows(
            Book("long1", 5, groups: ("#lobby_weekly_update", 1)), withoutOrder, Book("a1", 2, groups: ("#lobby_weekly_update", 4)), fresh));
    }

    /// <summary>
    /// Books that the operators' list leaves out follow the listed ones, as b3 does here. An empty
    /// or unreadable value falls back to the places in the group.
    /// </summary>
    [Theory]
    [InlineData("[\"b2\",\"b1\"]", "b2 b1 b3")]
    [InlineData("", "b1 b2 b3")]
    [InlineData("not a list", "b1 b2 b3")]
    public void Operators_may_order_the_exclusive_collection(string order, string expected)
    {
        var books = new[] { "b1", "b2", "b3" }.Select((id, place) => Book(id, groups: ("#lobby_exclusive_collection", place))).ToArray();
        Assert.Equal(["#lobby_exclusive_collection: " + expected], Rows([("ui_exclusive_collection_group", order)], books));
    }

    [Theory]
    [InlineData("true", "x1 a1 y1 b1 c1 d1")]
    [InlineData("false", "own1")]
    public void The_server_recommends_when_it_may(string isEnabled, string expected)
    {
        _game.WithEconomy(("server_recommendations", isEnabled));
        // The expected row drops the second a1 and unknown1, which is not in the catalogue. The
        // slot indices count recommended books: x1 goes before the first and y1 before the second.
        // No index is left for own1, so it is dropped.
        _game.Facade.RegisterProxy(new RecommendedBooksProxy(_game.Facade)
        {
            recommendations = new RecBookListResult
            {
                recommendedBooks = ["a1", "unknown1", "b1", "a1", "c1", "d1"],
                booksForAdditionalSlots = ["x1", "y1", "own1"],
                additionalSlotIndices = [0, 1],
            },
        });
        Load(_game, List(
            Book("a1"), Book("b1"), Book("c1"), Book("d1"), Book("x1"), Book("y1"), Book("own1", groups: ("#lobby_recommended_for_you", 1))));
        var books = _game.Facade.GetRecommendedBooksProxy().BuildRecommendedBooksList();
        Assert.Equal(expected, string.Join(' ', books.Select(book => book.GetFullId())));
        Assert.Equal(isEnabled == "true", _game.Facade.GetRecommendedBooksProxy().IsRecommendedBook("x1"));
    }

    private void Open(string fullBookId, int day) => BookProgressUtility.SetChapterProgressFor(
        _game.Facade, fullBookId, new BookProgressCurrentChapterVO { lastOpened = new DateTime(2026, 3, day) });

    private List<string> Rows(params LocalizedBookManifest[] books) => Rows([], books);

    /// <summary>
    /// The settings and the recommendations are in place before the books are loaded, and the list
    /// is built last from all of them.
    /// </summary>
    private List<string> Rows((string, string)[] remoteConfig, LocalizedBookManifest[] books)
    {
        _game.WithEconomy(remoteConfig);
        _game.Facade.RegisterProxy(new RecommendedBooksProxy(_game.Facade));
        Load(_game, List(books));
        _game.Facade.RegisterProxy(new LobbyBookListProxy(_game.Facade));
        _game.Facade.GetLobbyBookListProxy().UpdateLobbyBookList();
        return [.. _game.Facade.GetLobbyBookListProxy().lobbyBookList
            .Select(row => $"{row.Key}: {string.Join(' ', row.Value.Select(book => book.GetFullId()))}")];
    }
}
