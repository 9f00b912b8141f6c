using Avalonia.Controls;
using Avalonia.Media;
using Storylamp.Engine.Bundles;
using Storylamp.Game.Books;
using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Events;
using Storylamp.Game.Localization;
using Storylamp.Game.Story;
using Storylamp.Game.Ui;

namespace Storylamp.Game.Lobby;

/// <summary>Lets covers show their books, and remembers which cover shows which, so that a change touches only those it concerns.</summary>
public sealed class BookListScreenFiller(IFacade facade)
{
    /// <summary>The notifications after which covers may have something else to say: a price, a tag, how far the book is read.</summary>
    public static readonly string[] ChangesOfCovers =
    [
        BookPassesStorageProxy.OnPassActivated, BookPassesStorageProxy.OnPassFinished,
        CouponStorageProxy.CouponStorageCouponAdded, CouponStorageProxy.CouponStorageCouponRemoved, CouponStorageProxy.CouponStorageCouponActivated,
        NovelFestivalProxy.OnNovelFestivalDiscountBought, ResetBookCommand.OnBookReset,
    ];

    private readonly Dictionary<CommonBookCoverTemplate, LobbyBookDataVO> _placed = [];

    public IReadOnlyList<CommonBookCoverTemplate> GetCoversForBook(string fullBookId) =>
        [.. _placed.Where(pair => pair.Value.GetFullId() == fullBookId).Select(pair => pair.Key)];

    /// <summary>Writes the name of a group over its row, beside its icon.</summary>
    public void ApplyGroupToBookListTemplate(string group, BookListTemplate row)
    {
        row.groupName = group;
        ButtonId.SetId(row, group.TrimStart('#'));
        row.Title.SetText(group.ToLocalized(facade));
        row.ViewAllButton.SetSpokenName($"{group.ToLocalized(facade)}: {"#lobby_view_all".ToLocalized(facade)}");
        row.Icon.IsVisible = facade.GetLobbyGroupIconsProxy().TryToGetLobbyGroupIcon(group, out var icon);
        row.Icon.Source = icon;
    }

    /// <summary>Shows a book on a cover, with all that is written on it and its picture, as far as that is loaded.</summary>
    public void Fill(CommonBookCoverTemplate cover, LobbyBookDataVO book)
    {
        _placed[cover] = book;
        ApplyBookDataToBookCover(cover, book);
        ApplyBookCover(cover, book, withAnimation: false);
    }

    public void ClearCachedBookCovers() => _placed.Clear();

    /// <summary>Writes the texts of a book's covers anew; of all covers without an id.</summary>
    public void Refill(string? fullBookId = null)
    {
        foreach (var (cover, placed) in _placed.ToList())
        {
            if (fullBookId != null && placed.GetFullId() != fullBookId)
                continue;
            var book = facade.GetLoadedLobbyBooksProxy().GetDataForBookIdOrNull(placed.GetFullId()) ?? placed;
            _placed[cover] = book;
            ApplyBookDataToBookCover(cover, book);
        }
    }

    /// <summary>Lets the countdowns of a running pass go on.</summary>
    public void RefreshPassTimers(UIBookPassButtonMediator pass)
    {
        foreach (var (cover, book) in _placed)
        {
            if (book.GetFullId() == pass.BookPass.bookId)
                TagsOf(cover)?.Show(book, facade);
        }
    }

    /// <summary>Lets the countdowns of reduced prices go on.</summary>
    public void RefreshEventTimers()
    {
        foreach (var (cover, book) in _placed)
        {
            if (PriceOf(cover) is not { } price)
                continue;
            price.RefreshCountdown(facade);
            Name(cover, book);
        }
    }

    /// <summary>Puts the pictures that the book has now on all of its covers.</summary>
    public void UpdateBookCovers(LobbyBookDataVO book)
    {
        foreach (var cover in GetCoversForBook(book.GetFullId()))
            ApplyBookCover(cover, book, withAnimation: true);
    }

    public static void ApplyBookCover(CommonBookCoverTemplate cover, LobbyBookDataVO book, bool withAnimation) =>
        cover.cover?.Show(PictureFor(cover, book), withAnimation);

    public void ApplyBookDataToBookCover(CommonBookCoverTemplate cover, LobbyBookDataVO book)
    {
        cover.manifest = book.bookManifest;
        ButtonId.SetId(cover, book.GetFullId());
        Name(cover, book);
        switch (cover)
        {
            case LobbyBookCoverTemplate row:
                FillRowCover(row, book);
                break;
            case ExclusiveLobbyBookCoverTemplate exclusive:
                FillExclusiveCover(exclusive, book);
                break;
            case MoreBooksInSeriesCoverTemplate series:
                FillSeriesCover(series, book);
                break;
            case LobbyQuickContinueBookCover quick:
                FillQuickContinueCover(quick, book);
                break;
        }
    }

    /// <summary>Fits the play button to the book; its colour tells of a pass or coupon that the player has for it.</summary>
    public void RefreshPlayButton(PlayBookButtonEnablerBehavior button, LobbyBookDataVO book)
    {
        button.SetBackground(PlayButtonBackground(book.GetFullId()));
        button.RefreshButton(book, facade);
    }

    /// <summary>Shows the weekday on which new chapters come, while there are any to come and a day is set.</summary>
    /// <param name="badge">The badge.</param>
    /// <param name="text">What stands on it.</param>
    /// <param name="book">The book.</param>
    /// <param name="isProgressTold">Whether the number of chapters stands beside it. An unfinished book always has a badge then, lest it look whole.</param>
    public void ApplyReleaseDay(Border badge, TextBlock text, LobbyBookDataVO book, bool isProgressTold = false)
    {
        var manifest = book.bookManifest;
        var hasDay = manifest.updateDay.Length > 0;
        badge.IsVisible = !manifest.isExclusiveCollectionBook && !manifest.isFullyReleased && (hasDay || isProgressTold);
        if (!badge.IsVisible)
            return;
        text.SetText((hasDay ? manifest.updateDay : "#lobby_ongoing").ToLocalized(facade));
        if (LobbyUIConfig.WeekdayBackground(manifest.updateDay) is { } background)
            badge.Background = background;
        else if (hasDay)
            Ovrix.LogWarning("Cannot find day of week bubble for key " + manifest.updateDay);
        else
            badge.ClearValue(Border.BackgroundProperty);
    }

    /// <summary>Shows whether the book is new, and when new chapters come. Books that are sold whole have neither.</summary>
    public void ApplyNews(Control newFlag, Border releaseDay, TextBlock releaseDayText, LobbyBookDataVO book, bool isProgressTold = false)
    {
        newFlag.IsVisible = book.bookManifest is { isNew: true, isExclusiveCollectionBook: false };
        ApplyReleaseDay(releaseDay, releaseDayText, book, isProgressTold);
    }

    /// <summary>For who hears the screen: the book, and what it costs if it is sold whole.</summary>
    private void Name(CommonBookCoverTemplate cover, LobbyBookDataVO book)
    {
        var manifest = book.bookManifest;
        cover.SetSpokenName(manifest.previewBookName, manifest.isSold && !IsBought(book)
            ? SpokenPrice.Of(facade.GetExclusiveCollectionEventProxy().GetPriceOf(manifest).Now, discount: null, facade)
            : "");
    }

    private static CoverTags? TagsOf(CommonBookCoverTemplate cover) => cover switch
    {
        LobbyBookCoverTemplate row => row.Tags,
        MoreBooksInSeriesCoverTemplate series => series.Tags,
        _ => null,
    };

    private static ExclusivePriceTag? PriceOf(CommonBookCoverTemplate cover) => cover switch
    {
        ExclusiveLobbyBookCoverTemplate exclusive => exclusive.Price,
        MoreBooksInSeriesCoverTemplate series => series.Price,
        _ => null,
    };

    private static Sprite? PictureFor(CommonBookCoverTemplate cover, LobbyBookDataVO book) => cover switch
    {
        LobbyQuickContinueBookCover => book.covers?.preview,
        ExclusiveLobbyBookCoverTemplate => book.covers?.exclusiveCover,
        _ => book.covers?.lobby,
    };

    private IBrush PlayButtonBackground(string fullBookId)
    {
        if (facade.GetBookPassesStorageProxy().GetActivePassOrNullForBook(fullBookId) is { } pass)
            return LobbyUIConfig.BackgroundOf(pass.type);
        return facade.GetCouponStorageProxy().GetActiveCouponForBook(fullBookId) is { } coupon
            ? LobbyUIConfig.BackgroundOf(coupon.couponType)
            : LobbyUIConfig.defaultButtonBackground;
    }

    private bool IsBought(LobbyBookDataVO book) => facade.GetPremiumContentSaveDataProxy()
        .IsChapterAlreadyBought(book.GetFullId(), book.chapterProgress.chapterNumber);

    private void FillRowCover(LobbyBookCoverTemplate cover, LobbyBookDataVO book)
    {
        var manifest = book.bookManifest;
        ApplyNews(cover.NewFlag, cover.ReleaseDay, cover.ReleaseDayText, book);
        cover.Title.SetText(manifest.previewBookName);
        cover.Genre.SetText(manifest.keyTag);
        cover.Tags.Show(book, facade);
        cover.Progress.Value = manifest.availableChapters == 0
            ? 0
            : (double)book.chapterProgress.chapterNumber / manifest.availableChapters;
    }

    private void FillExclusiveCover(ExclusiveLobbyBookCoverTemplate cover, LobbyBookDataVO book)
    {
        var manifest = book.bookManifest;
        var isBought = !manifest.isSold || IsBought(book);
        cover.Price.IsVisible = !isBought;
        cover.Bought.IsVisible = isBought;
        var state = PlayButtonState.Of(book, facade);
        cover.PlayIcon.IsVisible = state.CanBePressed;
        cover.PlayText.SetText(state.TextKey.ToLocalized(facade));
        cover.Title.SetText(manifest.lobbyBookName.ConvertNewLinesFromHtml());
        cover.TagText.SetText(manifest.keyTag);
        cover.Price.Show(manifest, facade);
        cover.Face.Background = manifest.isExclusiveNovel
            ? LobbyUIConfig.novellBackgroundGradient
            : LobbyUIConfig.exclusiveBackgroundGradient;
        cover.TagFace.Background = manifest.isExclusiveNovel ? LobbyUIConfig.NovellBlue : LobbyUIConfig.ExclusiveOrange;
    }

    private void FillSeriesCover(MoreBooksInSeriesCoverTemplate cover, LobbyBookDataVO book)
    {
        var manifest = book.bookManifest;
        ApplyNews(cover.NewFlag, cover.ReleaseDay, cover.ReleaseDayText, book);
        cover.Title.SetText(manifest.previewBookName);
        cover.Genre.SetText(manifest.keyTag);
        cover.Tags.Show(book, facade);
        cover.TagFace.IsVisible = manifest.isExclusiveCollectionBook;
        cover.TagText.SetText((manifest.isExclusiveNovel ? "#festival_tag" : "#exclusive_tag").ToLocalized(facade));
        cover.TagFace.Background = manifest.isExclusiveNovel ? LobbyUIConfig.NovellBlue : LobbyUIConfig.ExclusiveOrange;
        cover.PriceFace.IsVisible = manifest.isSold && !IsBought(book);
        cover.Price.Show(manifest, facade);
    }

    private void FillQuickContinueCover(LobbyQuickContinueBookCover cover, LobbyBookDataVO book)
    {
        var manifest = book.bookManifest;
        RefreshPlayButton(cover.PlayButton, book);
        cover.Description.SetText(manifest.previewBookName);
        cover.Progress.SetText(BookTexts.GetChapterText(book.chapterProgress.chapterNumber, manifest.availableChapters, facade));
        cover.NewFlag.IsVisible = manifest.isNew;
        ApplyReleaseDay(cover.ReleaseDay, cover.ReleaseDayText, book, isProgressTold: true);
    }
}
