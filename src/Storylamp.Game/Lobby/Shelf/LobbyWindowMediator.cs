using Storylamp.Engine.Controls;
using Storylamp.Game.Ads;
using Storylamp.Game.Books;
using Storylamp.Game.Content;
using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Events;
using Storylamp.Game.LiveOps.Offers;
using Storylamp.Game.Story;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Lobby;

/// <summary>The shelf of all books, with the one to go on with at its head.</summary>
public sealed class LobbyWindowMediator : Mediator
{
    public const string Name = "LobbyWindowMediator";

    /// <summary>Tells that the lobby is on the screen, complete.</summary>
    public const string OnLobbyLoadedEvent = "OnLobbyLoadedEvent";

    /// <summary>Sent with the record of the book that is to stand at the head.</summary>
    public const string UpdateQuickContinueUI = "UpdateQuickContinueUI";

    /// <summary>Lets the lobby look like the season that the calendar has.</summary>
    public const string UpdateLobbyFx = "UpdateLobbyFx";

    /// <summary>Sent with how far the page was moved up.</summary>
    public const string Scrolled = "LobbyScrolled";

    private const string AdsPanelName = "LobbyWatchAdsPanelMediator";

    private readonly BookListScreenFiller _filler;
    private readonly LobbyShelf _shelf;
    private readonly MoreBooksInSeriesMediator _moreBooks;
    private OrderedDictionary<string, List<LobbyBookDataVO>> _groups = [];
    private string _currentBookId = "";

    public LobbyWindowMediator(UILobbyWindow window, IFacade facade)
        : base(Name, facade)
    {
        this.window = window;
        _filler = new BookListScreenFiller(facade);
        _shelf = new LobbyShelf(window.BookLists, _filler, facade);
        _moreBooks = new MoreBooksInSeriesMediator("MoreBooksInSeriesLobbyMediator", window.MoreBooks, facade);
        facade.RegisterMediator(_moreBooks);
        facade.RegisterMediator(new WatchAdsPanelMediator(AdsPanelName, window.ViewAdsPanel, facade));
        if (facade.FindNavigationBarMediator() is { } bar)
            window.Scroll.Margin = new Avalonia.Thickness(0, 0, 0, bar.GetHeight() - facade.GetCommonCanvasMediator().bottomOffset);
        window.Scroll.ScrollChanged += (_, _) => SendNotification(Scrolled, window.Scroll.Offset.Y);
        window.EachFrame(_ => _shelf.FadeInNext(window.Scroll));
        window.QuickPlay.PlayButton.Pressed += OnPlayButtonPressed;
        On<LobbyBookDataVO>(LoadedLobbyBooksProxy.BookDataChanged, OnBookDataChanged);
        On<ChapterManifest>(ChapterUnlock.OnChapterBoughtEvent, chapter => _filler.Refill(chapter.GetFullId()));
        On<LobbyBookDataVO>(UpdateQuickContinueUI, SetQuickContinueBook);
        On(UpdateLobbyFx, () =>
        {
            window.ShowSeason(facade.GetCalendarProxy().template);
            window.Hearts.IsPlaying = facade.GetSeasonalOfferProxy().IsTimeOfLove();
        });
        On(LoadChapterContentsCommand.LoadBookContents, () => window.QuickPlay.PlayButton.IsHitTestVisible = false);
        On<GenericCoupon>(CouponStorageProxy.CouponStorageCouponActivated, ShowRedeemedBook);
        On<UIBookPassButtonMediator>(UIBookPassButtonMediator.RefreshBookPassTimers, _filler.RefreshPassTimers);
        On(TickerCommand.OneSecondHasPassed, _filler.RefreshEventTimers);
        OnAny(() => _filler.Refill(), BookListScreenFiller.ChangesOfCovers);
    }

    public UILobbyWindow window { get; }

    public override void OnRemove()
    {
        facade.RemoveMediator(_moreBooks.mediatorName);
        facade.RemoveMediator(AdsPanelName);
        window.Destroy();
    }

    public void Show()
    {
        if (window.IsVisible)
            return;
        window.IsVisible = true;
        if (!facade.GetCurrentClosableWindowStackProxy().HasSomeWindow)
            SendNotification(ActivePromotionsPanelMediator.SetActivePromotionIconsLayout, Name);
    }

    public void Hide() => window.IsVisible = false;

    public void BuildAndFillLobbyLayout(OrderedDictionary<string, List<LobbyBookDataVO>> groups)
    {
        _groups = groups;
        _shelf.Show([.. groups]);
    }

    /// <summary>Sorts all books into rows anew; the row of the genre that the player likes best comes first.</summary>
    public void RefreshRows(string genreGroup)
    {
        var books = facade.GetLobbyBookListProxy();
        books.UpdateLobbyBookList();
        BuildAndFillLobbyLayout(books.lobbyBookList);
        ShowSelectedGenreFirst(genreGroup);
    }

    /// <summary>Moves the row of the genre that the player likes best to the top.</summary>
    public void ShowSelectedGenreFirst(string genreGroup) => ReorderLobbyLayout([genreGroup, .. _groups.Keys.Where(key => key != genreGroup)]);

    /// <summary>Puts the rows in another order; those that it does not name come last.</summary>
    public void ReorderLobbyLayout(IReadOnlyList<string> order)
    {
        var places = order.Index().ToDictionary(pair => pair.Item, pair => pair.Index);
        _shelf.Show([.. _groups.OrderBy(group => places.GetValueOrDefault(group.Key, int.MaxValue))]);
    }

    private void ShowQuickContinueBook(LobbyBookDataVO book) => _filler.Fill(window.QuickPlay, book);

    private void OnPlayButtonPressed()
    {
        if (_currentBookId.Length == 0)
            Ovrix.LogError("Cannot launch book from lobby play section. Currently previewing book id is empty");
        else
            SendNotification(TryPlayingBookCommand.Name, new TryPlayingBookCommand.Config { fullBookId = _currentBookId });
    }

    private void OnBookDataChanged(LobbyBookDataVO book)
    {
        if (book.GetFullId() == _currentBookId)
            ShowQuickContinueBook(book);
        _filler.UpdateBookCovers(book);
    }

    /// <summary>Whoever has used a coupon for a book is about to read it.</summary>
    private void ShowRedeemedBook(GenericCoupon coupon)
    {
        if (facade.GetLoadedLobbyBooksProxy().GetDataForBookIdOrNull(coupon.redeemedForBook ?? "") is { } book)
            SetQuickContinueBook(book);
    }

    private void SetQuickContinueBook(LobbyBookDataVO book)
    {
        _currentBookId = book.GetFullId();
        ShowQuickContinueBook(book);
        _moreBooks.SetBookData(book);
    }
}
