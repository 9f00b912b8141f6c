/*
 * Leads the player through the end of a chapter. Show fills the reward panel and opens the window;
 * Collect or an earned video then leads to OfferWhatIsNext, by way of the reward animation if
 * there is a reward. From there an exclusive popup comes first, or OpenNextChapterPart follows at
 * once. The closable window stack, entered in Show and left in Close, tells late callbacks whether
 * the screen is still open. The later steps read the book, the chapter and the reward that Show
 * has stored.
 */
using Storylamp.Engine.Controls;
using Storylamp.Game.Ads;
using Storylamp.Game.Analytics;
using Storylamp.Game.Books;
using Storylamp.Game.Content;
using Storylamp.Game.Economy;
using Storylamp.Game.Lobby;
using Storylamp.Game.Localization;
using Storylamp.Game.Story;
using Storylamp.Game.Sync;
using Storylamp.Game.Ui;

namespace Storylamp.Game.StoryView;

/// <summary>
/// Shows the reward of a chapter, which the wallet holds already, and offers to double it; then the next chapter, another
/// book, or the end. Closing it leaves the story.
/// </summary>
public sealed class UIEndChapterScreenMediator : UIWindowMediator, IEndChapterScreen
{
    public const string Name = IEndChapterScreen.MediatorName;

    /// <summary>Sent with the reward that a video doubled.</summary>
    public const string EndChapterRewardedVideoReceived = "EndChapterRewardedVideoReceived";

    private const string Placement = "GiftBox";
    private const string RewardSource = "end_chapter_ad";

    private static readonly string[] Previews = [PlayBookPreviewWindowMediator.Name, UIExclusiveBookPreviewWindowMediator.Name];

    private readonly UIEndChapterScreen _window;
    private readonly MoreBooksInSeriesMediator _moreBooksInSeries;
    private readonly BookListScreenFiller _filler;
    private ChapterManifest _completedChapterManifest = new();
    /// <summary>
    /// Not null from the start, because the handler for a bought chapter may read it before Show
    /// has set it.
    /// </summary>
    private LobbyBookDataVO _book = new();
    private int _reward;

    public UIEndChapterScreenMediator(UIEndChapterScreen window, IFacade facade)
        : base(Name, facade)
    {
        _window = window;
        _filler = new BookListScreenFiller(facade);
        _moreBooksInSeries = new MoreBooksInSeriesMediator("MoreBooksInSeriesEndChapterScreenMediator", window.MoreBooks, facade);
        // Registered by this mediator and not by a window of its own, so OnRemove has to take it
        // out again by its name.
        facade.RegisterMediator(_moreBooksInSeries);
        window.CollectButton.Click += (_, _) => Collect();
        window.RewardButton.Click += (_, _) => ClaimDoubleReward();
        window.CloseButton.Click += (_, _) => Close();
        window.ChapterPlayButton.Pressed += PlayNextChapter;
        On<UIWindowMediator>(OnFullScreenUIWindowShown, CloseForPreview);
        On<UIWindowMediator>(OnFullScreenUIWindowHidden, CloseForPreview);
        On(UIExclusiveCollectionPopupMediator.OnWindowClosedEvent, OnExclusivePopupClosed);
        On(ChapterUnlock.OnChapterBoughtEvent, () => _filler.RefreshPlayButton(window.ChapterPlayButton, _book));
    }

    /// <summary>The player's diamonds without the reward.</summary>
    public int oldDiamonds { get; set; }

    public override void OnRemove()
    {
        facade.RemoveMediator(_moreBooksInSeries.mediatorName);
        _window.Destroy();
    }

    public override bool HasAnotherCloseButton() => true;

    public void Show(ChapterManifest chapter, int diamondsBefore, int diamondsAfter)
    {
        // The wallet holds the reward already, so it is the difference: 100 before and 115 after
        // give 15. Zero is allowed and turns the screen into a plain confirmation.
        _reward = diamondsAfter - diamondsBefore;
        SetOldDiamonds(diamondsBefore);
        _window.RewardText.Text = $"{_reward}";
        _completedChapterManifest = chapter;
        // A book the lobby does not know throws here, before the screen is on the stack or
        // visible.
        _book = facade.GetLoadedLobbyBooksProxy().GetDataForBookIdOrNull(chapter.GetFullId())
            ?? throw new InvalidOperationException($"The book {chapter.GetFullId()} is not in the lobby");
        facade.GetCurrentClosableWindowStackProxy().AddWindowToStack(this);
        _moreBooksInSeries.SetBookData(_book);
        DescribeReward();
        _window.Reward.IsVisible = _window.RewardDescription.IsVisible = _reward > 0;
        // The label follows the same test as Collect: above zero there is something to collect,
        // otherwise the button only confirms.
        Localized.SetKey(_window.CollectButton, _reward > 0 ? "#purchase_button_collect" : "#button_ok");
        _window.CollectButton.SetSpokenName(_reward > 0
            ? "#spoken_collect_format".ToLocalized(facade).Replace("${text}", PurchaseItemVO.Type.Diamonds.ToAmount(facade, _reward))
            : "#button_ok".ToLocalized(facade));
        // Doubling needs a reward, no forced interstitials and a video that is available now.
        // Comparing with true also hides the button when there is no rewarded video object at all.
        _window.RewardButton.IsVisible = _reward > 0 && !facade.GetInterstitialAdsProxy().IsForced() && facade.FindRewardedVideos()?.IsAvailable() == true;
        _window.SubscriptionBadge.IsVisible = facade.GetPremiumSubscriptionProxy().HasActiveSubscription();
        _window.Open();
        facade.GetSoundEffectsMediator().Play("reward");
    }

    public override void Close(Action? onComplete = null)
    {
        // A preview can call this both when it is shown and when it is hidden; once the window has
        // faded out, a further call ends here.
        if (!_window.IsVisible)
            return;
        facade.GetCurrentClosableWindowStackProxy().RemoveWindowFromStack(this);
        _window.Close();
    }

    public void SetDiamondsActive(bool isActive) => _window.DiamondsParent.IsVisible = isActive;

    /// <summary>
    /// Takes the reward off the current total, since that includes it: a total of 115 with a reward
    /// of 15 shows 100.
    /// </summary>
    public void RefreshOldDiamonds() => SetOldDiamonds(facade.GetPlayerMonetaryDataProxy().totalDiamonds - _reward);

    /// <summary>A preview that is left while it still slides in was never shown, so its hiding counts, too.</summary>
    private void CloseForPreview(UIWindowMediator window)
    {
        if (Previews.Contains(window.mediatorName))
            Close();
    }

    private void OnExclusivePopupClosed(INotification notification)
    {
        // The popup's notification may come after this screen was closed, and then it must not
        // open a next chapter.
        if (!facade.GetCurrentClosableWindowStackProxy().ContainsWindow(this))
            return;
        // Only a body of true closes the screen; false, null or anything else goes on to the next
        // part.
        if (notification.body is true)
            Close();
        else
            OpenNextChapterPart();
    }

    private void SetOldDiamonds(int amount)
    {
        oldDiamonds = amount;
        _window.DiamondsText.Text = $"{amount}";
    }

    private void DescribeReward()
    {
        var isTheEnd = LoadedLobbyBooksProxy.IsFullyRead(_book);
        _window.Classes.Set("novel", _book.bookManifest.isExclusiveNovel);
        // The two classes exclude each other: a novel that is also a collection book gets only
        // "novel".
        _window.Classes.Set("exclusive", _book.bookManifest is { isExclusiveCollectionBook: true, isExclusiveNovel: false });
        // Having read everything is the end only if the book is fully released. Otherwise the
        // title says that it will be continued, and with chapters left to read it names the
        // completed chapter.
        var isWholeBook = isTheEnd && _book.bookManifest.isFullyReleased;
        _window.BookCover.Show(_book.covers?.loading, withAnimation: true);
        _window.BookCover.IsVisible = isWholeBook;
        _window.RewardTitle.SetText(isWholeBook ? "#story_the_end".ToLocalized(facade)
            : isTheEnd ? "#lobby_to_be_continued".ToLocalized(facade)
            : WithChapter("#chapter_completed_format", _completedChapterManifest));
        _window.RewardDescription.SetText(
            (isWholeBook ? "#book_end_reward_description" : "#chapter_end_reward_description").ToLocalized(facade));
    }

    private string WithChapter(string key, ChapterManifest chapter) =>
        key.ToLocalized(facade).Replace("${chapter}", $"{chapter.chapterNumber}");

    private void Collect()
    {
        if (_reward > 0)
        {
            ShowRewardAnimation(_reward);
            return;
        }
        // Without a reward there is nothing to animate, so the panel fades and the next step
        // follows directly.
        _window.RewardWindow.FadeOut();
        SetDiamondsActive(false);
        OfferWhatIsNext();
    }

    private void ShowRewardAnimation(int amount)
    {
        _window.RewardWindow.FadeOut();
        SetDiamondsActive(false);
        var animation = facade.FindRewardAnimation(RewardType.Diamonds)!;
        animation.SetStartPositions(_window.RewardPicture, _window.RewardText);
        // Counts up from the amount without the reward: with 100 old diamonds and a reward of 15
        // it ends at 115, or at 130 when a video has doubled it. The next step is handed over as
        // the callback.
        animation.Show(oldDiamonds, oldDiamonds + amount, OfferWhatIsNext);
    }

    private void ClaimDoubleReward()
    {
        // The reward of a video that was left may still come for a moment.
        _window.RewardWindow.IsEnabled = false;
        // Show reveals the button only if it has found a rewarded video object, which the
        // null-forgiving operator relies on.
        facade.FindRewardedVideos()!.WatchRewardedAd(OnVideoFinished, Placement);
    }

    private void OnVideoFinished(VideoAdResult result)
    {
        // Comes before the test of the result, so that a player whose video did not count can
        // still collect the plain reward.
        _window.RewardWindow.IsEnabled = true;
        if (!result.IsEarned(facade))
            return;
        // Who has left the story meanwhile has earned it all the same.
        if (facade.GetCurrentClosableWindowStackProxy().ContainsWindow(this))
            ShowRewardAnimation(2 * _reward);
        // Adds the reward once, not twice, because the wallet already has the first half: the
        // animation shows 30 for a reward of 15, and 15 are added here.
        facade.GetPlayerMonetaryDataProxy().AddDiamonds(_reward, RewardSource, AddCurrencyObjectId.EndChapterAd);
        // Sent after the diamonds are added, so that the state to be synchronized includes them.
        SendNotification(SynchronizationRequestConfig.SynchronizeGameState, SynchronizationRequestConfig.Important());
        SendNotification(EndChapterRewardedVideoReceived, _reward);
    }

    private void OfferWhatIsNext()
    {
        // The player has gone back while the reward flew.
        if (!facade.GetCurrentClosableWindowStackProxy().ContainsWindow(this))
            return;
        // Both an offer and the popup's mediator are needed; if either is missing, the next part
        // opens at once. With the popup, OnExclusivePopupClosed decides how it goes on.
        if (facade.GetLoadedLobbyBooksProxy().TryGetExclusivePopupAfterChapter(_completedChapterManifest, out var offered)
            && facade.FindUIExclusiveCollectionPopupMediator() is { } popup)
        {
            popup.Show(offered!, UIExclusiveCollectionPopupMediator.SourceEndChapter);
            return;
        }
        OpenNextChapterPart();
    }

    private void OpenNextChapterPart()
    {
        var topBar = facade.GetTopMenuPanelMediator();
        // A book read to its end has no chapter to offer, so its preview is requested instead.
        // When one of the windows in Previews is shown, CloseForPreview closes this screen.
        if (LoadedLobbyBooksProxy.IsFullyRead(_book))
            SendNotification(OpenBookPreviewCommand.Name, _book.bookManifest);
        else
            ShowNextChapter();
        topBar.SetPanelActive(true, withTween: false);
        // Opening the screen has put it on top, so the bar has to be raised again to stand above
        // it.
        topBar.PutOnTop();
        topBar.SetKeysActive(true);
        topBar.SetTicketsActive(true);
    }

    private void ShowNextChapter()
    {
        // Without a chapter manifest the title stays empty, and a missing description is treated
        // the same way.
        _window.ChapterTitle.SetText(_book.chapterManifest is { } next ? WithChapter("#chapter_number_format", next) : "");
        _window.ChapterDescription.SetText(_book.localizedChapterInfo?.description ?? "");
        _filler.RefreshPlayButton(_window.ChapterPlayButton, _book);
        _window.Stars.Stop();
        _window.ChapterWindow.FadeIn();
    }

    private void PlayNextChapter() =>
        SendNotification(TryPlayingBookCommand.Name, new TryPlayingBookCommand.Config { fullBookId = _book.GetFullId() });
}
