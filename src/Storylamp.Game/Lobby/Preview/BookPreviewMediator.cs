/*
 * Drives the preview window of a single book and the list of its series beside it. ShowWithBook
 * either opens the window or turns the open one to another book, and later notifications about
 * books, coupons and passes refresh it. Being on the closable window stack is the test for being
 * open: Open adds the window, Close removes it first, and the refreshing methods do nothing
 * without it. The full-screen stack is told by notification once the window has arrived and again
 * when it closes, which decides whether the lobby is drawn behind it.
 */
using Storylamp.Game.Books;
using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Offers;
using Storylamp.Game.Story;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Lobby;

/// <summary>Shows one book before it is read: its cover, what it is about, where the player stands, and its series.</summary>
public abstract class BookPreviewMediator : UIWindowMediator
{
    private readonly BookListScreenFiller _filler;
    private readonly MoreBooksInSeriesMediator _moreBooks;
    /// <summary>
    /// The book on show; null until ShowWithBook is first called, and replaced when newer data for
    /// the same book arrives.
    /// </summary>
    private LobbyBookDataVO? _bookData;

    /// <param name="name">The name of this mediator.</param>
    /// <param name="seriesName">The name of the one that shows the series.</param>
    /// <param name="window">The view.</param>
    /// <param name="facade">The game.</param>
    protected BookPreviewMediator(string name, string seriesName, PlayBookPreviewWindow window, IFacade facade)
        : base(name, facade)
    {
        Window = window;
        _filler = new BookListScreenFiller(facade);
        _moreBooks = new MoreBooksInSeriesMediator(seriesName, window.MoreBooks, facade);
        facade.RegisterMediator(_moreBooks);
        window.PlayButton.Pressed += OnPlayButtonPressed;
        window.RestartButton.Click += (_, _) =>
        {
            // Not while it slides out.
            if (Stack.ContainsWindow(this))
                facade.GetUIBookResetWindowMediator().Show();
        };
        On(LoadedLobbyBooksProxy.BookDataChanged, notification => OnBookDataChanged(notification.body));
        On(OnFullScreenUIWindowHidden, OnUncovered);
        // The price is checked again each second only while a reduced one is in sight. Once it is
        // no longer reduced, RefreshButtons hides it and these checks stop by themselves.
        On(TickerCommand.OneSecondHasPassed, () =>
        {
            if (window.ReducedPrice.IsEffectivelyVisible)
                RefreshButtons();
        });
        // Each of these can change what the buttons offer, so they are redrawn without touching
        // the cover or the texts.
        OnAny(RefreshButtons, ChapterUnlock.OnChapterBoughtEvent,
            CouponStorageProxy.CouponStorageCouponAdded, CouponStorageProxy.CouponStorageCouponActivated,
            BookPassesStorageProxy.OnPassActivated, BookPassesStorageProxy.OnPassFinished);
    }

    public PlayBookPreviewWindow Window { get; }

    private CurrentClosableWindowStackProxy Stack => facade.GetCurrentClosableWindowStackProxy();

    private CommonClosableWindow Frame => (CommonClosableWindow)Window.closableWindow!;

    /// <summary>Opens the window on a book, or turns the open window to it.</summary>
    public void ShowWithBook(LobbyBookDataVO book, bool withAnimation)
    {
        _bookData = book;
        // Read once, before Open puts the window on the stack; asked again further down, the
        // answer would be true in both cases.
        var isOpen = Stack.ContainsWindow(this);
        if (isOpen)
            Window.FadeOutCover();
        else
            ShowSeries(book, _moreBooks);
        // Open has to come between this and UpdatePreviewUIForBook, because RefreshButtons returns
        // early while the window is not on the stack.
        Describe(book);
        if (!isOpen)
            Open(withAnimation);
        SendNotification(ActivePromotionsPanelMediator.SetActivePromotionIconsLayout, mediatorName);
        UpdatePreviewUIForBook(book, withCoverAnimation: false);
        if (!isOpen)
        {
            Window.ReserveDescription(_moreBooks.GetBooksList().Select(other => BookTexts.GetDescriptionText(other, facade)));
            Window.Scroll.SnapToFirst();
        }
        Window.Description.SetText(BookTexts.GetDescriptionText(book, facade));
        _moreBooks.SetSelectedBook(book);
    }

    public override void Close(Action? onComplete = null)
    {
        // Off the stack first, so that events arriving during the slide out no longer refresh this
        // window, and OnUncovered does not take it for the top one.
        Stack.RemoveWindowFromStack(this);
        // Before it is told: a preview that comes to light then notes its own book.
        facade.RemoveProxyIfExists(CurrentlyPreviewingBookProxy.Name);
        SendNotification(OnFullScreenUIWindowHidden, this);
        Frame.SlideOut(withAnimation: true);
        // Runs as soon as the slide has been started, without being handed to it as a callback.
        onComplete?.Invoke();
    }

    public override void SetWindowActive(bool active)
    {
        Window.IsVisible = active;
        if (active)
            SendNotification(ActivePromotionsPanelMediator.SetActivePromotionIconsLayout, mediatorName);
    }

    public override bool HasAnotherCloseButton() => Window.closeButton is { IsVisible: true };

    /// <summary>
    /// The series mediator was registered by the constructor, so it is removed together with its
    /// owner.
    /// </summary>
    public override void OnRemove()
    {
        facade.RemoveMediator(_moreBooks.mediatorName);
        Window.Destroy();
    }

    /// <summary>
    /// Called only when the window opens, not when an open one turns to another book, so an
    /// override fills the series once per opening.
    /// </summary>
    protected virtual void ShowSeries(LobbyBookDataVO book, MoreBooksInSeriesMediator series) => series.SetBookData(book);

    private void Open(bool withAnimation)
    {
        Stack.AddWindowToStack(this);
        Window.PutOnTop();
        if (withAnimation)
        {
            Frame.SlideIn(OnShown, new Avalonia.Vector(-1, 0));
            return;
        }
        Frame.SlideInWithoutAnimation();
        OnShown();
    }

    private void OnShown()
    {
        // Sent only after the slide in, since the full-screen stack hides the lobby on it; sent
        // earlier, the lobby would vanish while the window is still on its way.
        SendNotification(OnFullScreenUIWindowShown, this);
        var player = facade.GetPlayerPlaythroughProgressProxy();
        if (player.HasSeenBookPreviewV2InitialAnimation())
            return;
        // Marked before the scrolling starts, so closing the window early does not bring the hint
        // back next time.
        player.SetSeenBookPreviewV2InitialAnimation();
        facade.host.Loop.Start(ShowWhatLiesBelow);
    }

    /// <summary>Tells a new player that there is more to see.</summary>
    private async Task ShowWhatLiesBelow()
    {
        var loop = facade.host.Loop;
        await loop.Seconds(0.5);
        // The page heads for its last stop after half a second and turns back to the first at
        // about two seconds.
        Window.Scroll.SetScrollPositionToLast();
        await loop.Seconds(1.5);
        Window.Scroll.SetScrollPositionToFirst();
    }

    private void Describe(LobbyBookDataVO book)
    {
        var manifest = book.bookManifest;
        Window.Title.SetText(manifest.previewBookName);
        _filler.ApplyNews(Window.NewFlag, Window.ReleaseDay, Window.ReleaseDayText, book, isProgressTold: true);
        Window.ExclusiveFlag.Show(manifest, facade);
        Window.SetTags(manifest.previewTags.Prepend(BookTexts.GetStoryLanguage(manifest, facade)));
    }

    private void UpdatePreviewUIForBook(LobbyBookDataVO book, bool withCoverAnimation)
    {
        Window.Cover.Show(book.covers?.loading, withCoverAnimation);
        Window.Progress.SetText(BookTexts.GetProgressText(book, facade));
        Window.Description.SetText(BookTexts.GetDescriptionText(book, facade));
        RefreshButtons();
    }

    /// <summary>
    /// Compares full ids and not objects, because changed data may come as a new object for the
    /// same book.
    /// </summary>
    private bool IsPreviewed(LobbyBookDataVO book) =>
        book.GetFullId() == _bookData?.GetFullId() && Stack.ContainsWindow(this);

    private void OnPlayButtonPressed()
    {
        if (_bookData != null)
            SendNotification(TryPlayingBookCommand.Name, new TryPlayingBookCommand.Config { fullBookId = _bookData.GetFullId() });
    }

    private void OnBookDataChanged(object? changed)
    {
        if (changed is not LobbyBookDataVO book)
            Ovrix.LogError("Incorrect type of notification body", mediatorName);
        else if (IsPreviewed(book))
            UpdatePreviewUIForBook(_bookData = book, withCoverAnimation: true);
    }

    private void OnUncovered()
    {
        // Any full-screen window that closes leads here, so only the preview now on top may note
        // its chapter.
        if (Stack.IsTopStackWindow(this))
            CurrentlyPreviewingBookProxy.Note(_bookData?.chapterManifest, facade);
    }

    private void RefreshButtons()
    {
        if (_bookData == null || !Stack.ContainsWindow(this))
            return;
        _filler.RefreshPlayButton(Window.PlayButton, _bookData);
        Window.RestartButton.IsVisible = _bookData.chapterProgress.hasBegun;
        if (_bookData.bookManifest.isExclusiveCollectionBook)
            Window.Savings.IsVisible = false;
        else
            Window.Savings.Show(_bookData, facade);
        // All three must hold: the book is sold as a whole, the play button stands at buying, and
        // the event gives a reduced price.
        Window.ReducedPrice.IsVisible = _bookData.bookManifest.isSold && PlayButtonState.Of(_bookData, facade).IsToBeBought
            && facade.GetExclusiveCollectionEventProxy().GetPriceOf(_bookData.bookManifest).IsReduced;
        Window.ReducedPrice.Show(_bookData.bookManifest, facade);
    }
}
