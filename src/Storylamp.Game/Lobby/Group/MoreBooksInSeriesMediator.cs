/*
 * Keeps a strip of covers in step with a list of books. SetBookData asks the lobby's book list for
 * the series of a book, hands it to SetBooksList, which builds the covers anew, and then sets the
 * help bubble by the number of books found. The covers are filled by a BookListScreenFiller, which
 * the constructor also ties to notifications about book data, bought chapters and timers.
 * SetSelectedBook marks the covers present at that moment, so it has to follow the setting of the
 * list.
 */
using Storylamp.Game.Books;
using Storylamp.Game.Content;
using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Events;
using Storylamp.Game.Story;

namespace Storylamp.Game.Lobby;

/// <summary>Fills a strip with the books of one series.</summary>
[DontGenerateFacadeExtension]
public sealed class MoreBooksInSeriesMediator : Mediator
{
    private readonly MoreBooksInSeries _panel;
    private readonly BookListScreenFiller _filler;
    private readonly List<LobbyBookDataVO> _books = [];

    public MoreBooksInSeriesMediator(string name, MoreBooksInSeries panel, IFacade facade)
        : base(name, facade)
    {
        _panel = panel;
        _filler = new BookListScreenFiller(facade);
        On<LobbyBookDataVO>(LoadedLobbyBooksProxy.BookDataChanged, _filler.UpdateBookCovers);
        On<ChapterManifest>(ChapterUnlock.OnChapterBoughtEvent, chapter => _filler.Refill(chapter.GetFullId()));
        On<UIBookPassButtonMediator>(UIBookPassButtonMediator.RefreshBookPassTimers, _filler.RefreshPassTimers);
        On(TickerCommand.OneSecondHasPassed, _filler.RefreshEventTimers);
        OnAny(() => _filler.Refill(), BookListScreenFiller.ChangesOfCovers);
    }

    /// <summary>Shows the series of a book, or why the book is the only one.</summary>
    public void SetBookData(LobbyBookDataVO book)
    {
        SetBooksList(facade.GetLobbyBookListProxy().GetSortedMoreBooksInSeries(book));
        RefreshHelpBubble(book, _books.Count);
    }

    /// <summary>
    /// Hands out the live list, not a copy: the next SetBooksList changes it in place, and passing
    /// it back there would empty it before it is read.
    /// </summary>
    public IReadOnlyList<LobbyBookDataVO> GetBooksList() => _books;

    public void SetBooksList(IReadOnlyList<LobbyBookDataVO> books)
    {
        _books.Clear();
        _books.AddRange(books);
        _filler.ClearCachedBookCovers();
        _panel.Scroll.Offset = default;
        _panel.Covers.Children.Clear();
        foreach (var book in books)
        {
            var cover = new MoreBooksInSeriesCoverTemplate();
            _panel.Covers.Children.Add(cover);
            _filler.Fill(cover, book);
        }
    }

    public void SetSelectedBook(LobbyBookDataVO? book)
    {
        // Books are matched by full id; null takes the mark from all covers.
        foreach (var cover in _panel.Covers.Children.OfType<MoreBooksInSeriesCoverTemplate>())
            cover.SetSelected(book != null && cover.manifest?.GetFullId() == book.GetFullId());
    }

    public void RefreshHelpBubble(LobbyBookDataVO book, int count)
    {
        _panel.HelpBubble.IsVisible = count < 2;
        // A fully released book without a next one gives case2; a book still being released, or
        // one with a next book, gives case1.
        var isToGoOn = !book.bookManifest.isFullyReleased || book.bookManifest.hasNextBook;
        var reason = isToGoOn ? "case1" : "case2";
        _panel.HelpBubble.Say($"#morebooks_{reason}_title_v2", $"#morebooks_{reason}_msg_v2", facade);
    }
}
