/*
 * Fills the popup with a book, keeps it current while it is open, and turns a tap on the buy
 * button into an unlock command. Show stores the book and the source, which the handlers read
 * later. The tap itself does not close the popup; that waits for the event that the chapter was
 * bought. A purchase and a plain close both end in CloseWindow, which takes back what Show set up
 * and tells whether the book was bought.
 */
using Storylamp.Game.Books;
using Storylamp.Game.Content;
using Storylamp.Game.Economy;
using Storylamp.Game.Localization;
using Storylamp.Game.Story;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Lobby;

/// <summary>Sells a book of the exclusive collection, in the lobby and between the chapters of another book.</summary>
public sealed class UIExclusiveCollectionPopupMediator : UIWindowMediator
{
    public const string Name = "UIExclusiveCollectionPopupMediator";

    /// <summary>Sent with whether the book was bought.</summary>
    public const string OnWindowClosedEvent = "OnExclusiveCollectionEventWindowClosed";

    /// <summary>These two are sent with an <see cref="AnalyticsExclusiveCollectionVO"/>.</summary>
    public const string ExclusiveCollectionPopupShown = "ExclusiveCollectionPopupShown";
    public const string ExclusiveCollectionBookBought = "ExclusiveCollectionBookBought";

    /// <summary>From where the player comes, for analytics.</summary>
    public const string SourceEndChapter = "end_chapter";
    public const string SourceLobby = "lobby";

    private readonly UIExclusiveCollectionPopup _window;
    /// <summary>
    /// Null until the first accepted Show; the handlers check for that, since they listen from
    /// construction on.
    /// </summary>
    private LobbyBookDataVO? _currentBookData;
    /// <summary>
    /// Goes into the analytics, and also decides whether a close counts as a declined offer.
    /// </summary>
    private string _source = "";
    /// <summary>
    /// True only while the top bar is on because of this popup; a bar that was already active stays
    /// when the popup closes.
    /// </summary>
    private bool _shouldCloseTopPanelOnCloseWindow;

    public UIExclusiveCollectionPopupMediator(UIExclusiveCollectionPopup window, IFacade facade)
        : base(Name, facade)
    {
        _window = window;
        window.CloseButton.Click += (_, _) => Close();
        window.BuyButton.Click += (_, _) => OnBuyButtonPressed();
        On<ChapterManifest>(ChapterUnlock.OnChapterBoughtEvent, OnChapterBought);
        // Takes over the new data object only for the book on show, so that a cover that arrives
        // late can fade in.
        On<LobbyBookDataVO>(LoadedLobbyBooksProxy.BookDataChanged, book =>
        {
            if (book.GetFullId() == _currentBookData?.GetFullId())
                ApplyBookDataToWindow(_currentBookData = book, withCoverAnimation: true);
        });
        // Keeps the countdown moving, and the price too when a reduction begins or ends.
        On(TickerCommand.OneSecondHasPassed, () => window.Price.RefreshCountdown(facade));
    }

    /// <summary>
    /// Takes only books of the exclusive collection. Any other is logged and refused before
    /// anything changes, so no OnWindowClosedEvent follows for it.
    /// </summary>
    public void Show(LobbyBookDataVO book, string source)
    {
        if (!book.bookManifest.isExclusiveCollectionBook)
        {
            Ovrix.LogError("Showing exclusive popup for non-exclusive book is not available: " + book.GetFullId());
            return;
        }
        (_currentBookData, _source) = (book, source);
        facade.GetCurrentClosableWindowStackProxy().AddWindowToStack(this);
        ApplyBookDataToWindow(book, withCoverAnimation: false);
        _window.PutOnTop();
        _window.closableWindow!.FadeIn(null);
        ShowTopBar();
        SendNotification(ExclusiveCollectionPopupShown, Describe(book));
    }

    /// <summary>
    /// Closing by this way always counts as not bought, which after a chapter also declines the
    /// offer.
    /// </summary>
    public override void Close(Action? onComplete = null) => CloseWindow(isBought: false, onComplete);

    public override bool HasAnotherCloseButton() => true;

    public override void OnRemove() => _window.Destroy();

    private void ApplyBookDataToWindow(LobbyBookDataVO book, bool withCoverAnimation)
    {
        var manifest = book.bookManifest;
        // Without covers the picture is null, and the cover shows its paper and spinner until
        // changed book data brings one.
        _window.Cover.Show(book.covers?.preview, withCoverAnimation);
        _window.Flag.Show(manifest, facade);
        _window.Title.SetText(manifest.previewBookName);
        _window.TagText.SetText(manifest.keyTag);
        _window.LanguageText.SetText(BookTexts.GetStoryLanguage(manifest, facade));
        _window.LanguageTag.IsVisible = manifest.storyLanguage.Length > 0;
        _window.Description.SetText(BookTexts.GetPopupDescription(book));
        _window.Price.Show(manifest, facade);
        _window.BuyButton.SetSpokenName("#shop_buy".ToLocalized(facade), SpokenPrice.Of(facade.GetExclusiveCollectionEventProxy().GetPriceOf(manifest).Now, discount: null, facade));
    }

    /// <summary>
    /// Called after the window was put on top, so that the bar ends up above the popup.
    /// </summary>
    private void ShowTopBar()
    {
        var bar = facade.GetTopMenuPanelMediator();
        if (!bar.IsActive())
        {
            bar.SetPanelActive(true);
            _shouldCloseTopPanelOnCloseWindow = true;
        }
        bar.PutOnTop();
    }

    /// <summary>
    /// Only sends the request; the popup stays open until OnChapterBought hears of this book.
    /// Without a chapter manifest the tap does nothing.
    /// </summary>
    private void OnBuyButtonPressed()
    {
        if (_currentBookData?.chapterManifest is { } chapter)
            SendNotification(UnlockAndPlayChapterCommand.Name, new UnlockAndPlayChapterCommand.Config { chapterManifest = chapter });
    }

    /// <summary>
    /// Purchases of other books arrive here too and are passed over by comparing full ids. The
    /// analytics go out before the window closes.
    /// </summary>
    private void OnChapterBought(ChapterManifest chapter)
    {
        if (_currentBookData == null || chapter.GetFullId() != _currentBookData.GetFullId())
            return;
        SendNotification(ExclusiveCollectionBookBought, Describe(_currentBookData));
        CloseWindow(isBought: true, null);
    }

    /// <summary>
    /// Leaves the window stack, restores the top bar and fades out before it tells the outcome.
    /// With the source "end_chapter" and no purchase the offer is declined; with "lobby", or after
    /// a purchase, it is not.
    /// </summary>
    private void CloseWindow(bool isBought, Action? onComplete)
    {
        facade.GetCurrentClosableWindowStackProxy().RemoveWindowFromStack(this);
        if (_shouldCloseTopPanelOnCloseWindow)
            facade.GetTopMenuPanelMediator().SetPanelActive(false);
        // Reset so that another close does not switch off a bar that something else has turned on
        // since.
        _shouldCloseTopPanelOnCloseWindow = false;
        _window.closableWindow!.FadeOut(false, onComplete);
        if (!isBought && _source == SourceEndChapter && _currentBookData != null)
            facade.GetLoadedLobbyBooksProxy().DeclineOfferAfterChapter(_currentBookData);
        SendNotification(OnWindowClosedEvent, isBought);
    }

    /// <summary>
    /// The event counts as active only if the book was not bought with the festival discount: a
    /// running event with such a purchase gives false.
    /// </summary>
    private AnalyticsExclusiveCollectionVO Describe(LobbyBookDataVO book) => new()
    {
        bookData = book,
        source = _source,
        eventIsActive = facade.GetExclusiveCollectionEventProxy().IsEventActiveFor(book.GetFullId())
            && !facade.GetNovelFestivalProxy().IsFestivalDiscountBoughtForBook(book.GetFullId()),
    };
}
