using Storylamp.Game.Books;
using Storylamp.Game.Content;
using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Events;
using Storylamp.Game.LiveOps.Offers;
using Storylamp.Game.Lobby;
using Storylamp.Game.Sync;

namespace Storylamp.Game.Story;

/// <summary>
/// The gate between a play button and a chapter: what is not the player's yet is unlocked, for free, for a key or for
/// diamonds.
/// </summary>
public sealed class UnlockAndPlayChapterCommand(IFacade facade) : SimpleCommand(facade)
{
    public const string Name = "UnlockAndPlayChapterCommand";

    private readonly ChapterUnlock _unlock = new(facade);
    private readonly ChapterStart _start = new(facade);

    public override string executeOnNotification => Name;

    public override void Execute(INotification notification)
    {
        if (notification.body is not Config config)
            throw new ArgumentException($"The body of the notification {Name} must be an object of the type {nameof(Config)}");
        var chapter = config.chapterManifest;
        if (facade.GetLoadedLobbyBooksProxy().GetDataForBookIdOrNull(chapter.GetFullId()) is not { } book)
        {
            Ovrix.LogError("Cannot find book data for book " + chapter.GetFullId());
            return;
        }
        ForgetGenreOfOtherBooks(book);
        if (IsPlayersAlready(book, chapter))
            _start.Play(book, chapter, config.cancelInterstitialShowing);
        else if (_unlock.TryUnlock(book, chapter, config.isFree))
            HandOn(book, chapter, config.cancelInterstitialShowing);
    }

    private bool IsPlayersAlready(LobbyBookDataVO book, ChapterManifest chapter)
    {
        var premium = facade.GetPremiumContentSaveDataProxy();
        premium.InitializeForBook(book.GetFullId());
        return premium.IsChapterAlreadyBought(book.chapterProgress.chapterNumber)
            || (!book.bookManifest.isExclusiveCollectionBook && chapter.chapterNumber == BookProgressCurrentChapterVO.FirstChapter);
    }

    /// <summary>What the new player said to like no longer counts when another kind of book is read.</summary>
    private void ForgetGenreOfOtherBooks(LobbyBookDataVO book)
    {
        var softStart = facade.GetSoftStartProxy();
        if (softStart.IsCompleted() && softStart.GetSelectedGenre() is not SoftStartGenre.Other and var genre
            && !book.bookManifest.belongsToGroups.Contains(SoftStartProxy.GetGenreKey(genre)))
            softStart.ForgetSelectedGenre();
    }

    private void HandOn(LobbyBookDataVO book, ChapterManifest chapter, bool cancelInterstitialShowing)
    {
        if (book.bookManifest.isExclusiveCollectionBook)
            ShowBoughtBook(book);
        else if (!TryOfferGoldenPass(book))
            _start.Play(book, chapter, cancelInterstitialShowing);
        SendNotification(SynchronizationRequestConfig.SynchronizeGameState, SynchronizationRequestConfig.Important(book.GetFullId()));
    }

    /// <summary>The book's preview opens now, or when the player is back in the lobby.</summary>
    private void ShowBoughtBook(LobbyBookDataVO book)
    {
        if (facade.GetCurrentGameStateProxy().IsChapter())
            facade.RegisterProxy(new PendingBookPreviewProxy(book.GetFullId(), facade));
        else
            SendNotification(OpenBookPreviewCommand.Name, book.bookManifest);
        facade.GetPiggyBankProxy().AddRewardFor(PiggyBankProxy.RewardType.ExclusiveBookPurchased);
    }

    /// <summary>False when there is nothing to offer, or when that fails: the paid chapter begins then.</summary>
    private bool TryOfferGoldenPass(LobbyBookDataVO book)
    {
        var isOffered = false;
        facade.host.Try(() => isOffered = OfferGoldenPass(book));
        return isOffered;
    }

    private bool OfferGoldenPass(LobbyBookDataVO book)
    {
        var pass = facade.GetGoldenPassProxy();
        pass.RefreshOffer();
        if (!facade.GetCurrentGameStateProxy().IsChapter() || !pass.HasGoldenPassAvailable(book.GetFullId()))
            return false;
        SendNotification(GoldenPassProxy.ShowGoldenPassOffer, book.GetFullId(), "AutoShow");
        // Its window leads to the chapter; it may not have been loaded.
        return facade.HasMediator(UIGoldenPassOfferPopupMediator.Name);
    }

    public sealed class Config
    {
        /// <summary>Whether the chapter is unlocked without a charge.</summary>
        public bool isFree;

        public bool cancelInterstitialShowing;
        public ChapterManifest chapterManifest = new();
    }
}
