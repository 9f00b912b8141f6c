/*
 * Checks how a saved place in a book is fitted to the chapters that are out, and which play button
 * follows from it. Load turns a list into the loaded books, and PlayButtonState.Of then judges one
 * of them. What is saved before Load is fitted by it; progress set on the loaded book afterwards
 * is taken as it stands. The last test goes through LobbyBooksLoader itself with damaged files.
 */
using Storylamp.Game.Books;
using Storylamp.Game.Lobby;
using Storylamp.Game.Story;
using static Storylamp.Game.Tests.Harness.TestBooks;

namespace Storylamp.Game.Tests.Lobby;

public sealed class PlaceInBookTests : IDisposable
{
    private readonly TestGame _game = new();

    public PlaceInBookTests() => _game.Facade.RegisterProxy(new PremiumContentSaveDataProxy(_game.Facade));

    public void Dispose() => _game.Dispose();

    /// <summary>
    /// A completed chapter 3 of 5 moves on to 4, which is open. Chapter 7 of 5 falls back to 5 as
    /// completed, and with no chapters at all the place is 1, also completed. The story state is
    /// kept unless the place lay beyond the last chapter, because it would then belong to a chapter
    /// that is gone.
    /// </summary>
    [Theory]
    [InlineData(3, true, 5, 4, false, true)]    // chapters were added since
    [InlineData(7, false, 5, 5, true, false)]   // chapters were withdrawn
    [InlineData(3, false, 0, 1, true, false)]
    [InlineData(2, false, 5, 2, false, true)]
    [InlineData(5, true, 5, 5, true, true)]
    public void The_place_fits_the_chapters_that_are_out(
        int chapter, bool hasCompleted, int available, int expectedChapter, bool expectedCompleted, bool keepsStory)
    {
        BookProgressUtility.SetChapterProgressFor(
            _game.Facade, "a1", new BookProgressCurrentChapterVO { chapterNumber = chapter, hasCompleted = hasCompleted });
        BookProgressUtility.SetStoryStateFor(_game.Facade, "a1", new StoryStateJsonDataVO(), null);
        Load(_game, List(Book("a1", available)));
        var place = _game.Facade.GetLoadedLobbyBooksProxy().books[0].chapterProgress;
        Assert.Equal((expectedChapter, expectedCompleted), (place.chapterNumber, place.hasCompleted));
        Assert.Equal(keepsStory, BookProgressUtility.GetStoryStateFor(_game.Facade, "a1") != null);
    }

    /// <summary>
    /// Chapter 1 is free and chapter 2 costs, even when it was already started. After the last
    /// chapter an unreleased book is ComingSoon. A released one is TheEnd without a next book,
    /// NextBook if that is in the catalogue, and ToBeContinued if it is named but missing, as gone9
    /// is.
    /// </summary>
    [Theory]
    [InlineData(0, 1, false, false, true, "", PlayButtonKind.ComingSoon, false)]
    [InlineData(3, 1, false, false, true, "", PlayButtonKind.Play, false)]
    [InlineData(3, 2, false, false, true, "", PlayButtonKind.Play, true)]
    [InlineData(3, 2, true, false, true, "", PlayButtonKind.Continue, true)]
    [InlineData(3, 3, false, true, false, "", PlayButtonKind.ComingSoon, false)]
    [InlineData(3, 3, false, true, true, "", PlayButtonKind.TheEnd, false)]
    [InlineData(3, 3, false, true, true, "a2", PlayButtonKind.NextBook, false)]
    [InlineData(3, 3, false, true, true, "gone9", PlayButtonKind.ToBeContinued, false)]
    public void The_button_fits_the_place(
        int available, int chapter, bool isStarted, bool isCompleted, bool isReleased, string next, PlayButtonKind expected, bool costs)
    {
        var book = Book("a1", available, isReleased);
        book.nextBookInSeries = next;
        Load(_game, List(book, Book("a2")));
        var data = _game.Facade.GetLoadedLobbyBooksProxy().books[0];
        // Null both for no next book and for one the catalogue lacks; only the name in
        // nextBookInSeries tells the two apart.
        data.nextBookData = _game.Facade.GetLoadedLobbyBooksProxy().GetDataForBookIdOrNull(next);
        data.chapterProgress = new BookProgressCurrentChapterVO { chapterNumber = chapter, hasAlreadyStarted = isStarted, hasCompleted = isCompleted };
        Assert.Equal(new PlayButtonState(expected, costs), PlayButtonState.Of(data, _game.Facade));
    }

    [Fact]
    public void A_chapter_that_was_bought_costs_nothing_more()
    {
        Load(_game, List(Book("a1", 3)));
        var book = _game.Facade.GetLoadedLobbyBooksProxy().books[0];
        // Chapter 2 would cost something, as in the table above, so the false below comes from the
        // purchase.
        book.chapterProgress.chapterNumber = 2;
        BookProgressUtility.SetPremiumContentDataFor(_game.Facade, "a1", new PremiumContentSaveDataVO { boughtChapters = [2] });
        Assert.False(PlayButtonState.Of(book, _game.Facade).IsToBeBought);
    }

    [Theory]
    [InlineData(0, false)]
    [InlineData(60, true)]
    public void A_book_of_the_collection_costs_its_price_if_it_has_one(int price, bool costs)
    {
        // The book stands at chapter 1, which is otherwise free, so a cost can only come from the
        // price of the collection book.
        var book = Book("a1");
        (book.isExclusiveCollectionBook, book.diamondsPrice) = (true, price);
        Load(_game, List(book));
        Assert.Equal(costs, PlayButtonState.Of(_game.Facade.GetLoadedLobbyBooksProxy().books[0], _game.Facade).IsToBeBought);
    }

    [Fact]
    public void What_the_catalogue_lacks_is_left_out()
    {
        // a1 loses its chapter manifest, and the info of its second chapter becomes unreadable,
        // while b1 stays whole.
        var files = Files(List(Book("a1", 2), Book("b1")))
            .Where(file => !file.Item1.StartsWith("a_book1_manifest_1", StringComparison.Ordinal))
            .Select(file => file.Item1 == "a_book1_chapter_info_2.json" ? (file.Item1, "no text"u8.ToArray()) : file);
        var lists = Engine.Bundles.Bundle.Open("lists", Engine.Bundles.BundleFile.Pack(files));
        _game.Facade.RegisterProxy(new BooksListProxy(_game.Facade));
        // The list of books has to be registered and filled before the loader runs.
        _game.Facade.GetBooksListProxy().SetBooksList(CatalogueReader.MergeBookListManifestsFromLobbyBundle(lists, "en"));
        var loader = new LobbyBooksLoader(_game.Facade);
        loader.LoadBooks(lists);
        loader.UpdateBooksProgress();
        // The damaged a1 stays in the list without a chapter manifest, and b1 after it is still
        // loaded.
        Assert.Equal([false, true], _game.Facade.GetLoadedLobbyBooksProxy().books.Select(book => book.chapterManifest != null));
    }
}
