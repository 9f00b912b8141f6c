using Storylamp.Engine.Records;
using Storylamp.Game.Analytics;
using Storylamp.Game.Books;
using Storylamp.Game.Economy;
using Storylamp.Game.Lobby;
using Storylamp.Game.Operator;
using Storylamp.Game.Platform;
using Storylamp.Game.Sync;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>
/// Novels that come out one after another. After each release, diamonds are sold for a while: first with a discount on all the
/// novels, and to who has that, at each later release, alone.
/// </summary>
public sealed class NovelFestivalProxy : Proxy
{
    public const string Name = "NovelFestivalProxy";
    public const string LogChannel = "Novel festival";
    public const string OnNovelFestivalDiscountBought = "OnNovelFestivalDiscountBought";
    public const string NovelOfferPurchased = "NovelOfferPurchased";
    public const string AnalyticsNovelFestivalStarted = "AnalyticsNovelFestivalStarted";

    /// <summary>Sent with the <see cref="NovelConfig"/> of the release, as is the next.</summary>
    public const string AnalyticsFestivalDiscountBought = "AnalyticsFestivalDiscountBought";
    public const string AnalyticsFestivalSpecialOfferBought = "AnalyticsFestivalSpecialOfferBought";

    private const string BroadcastType = "novel_festival";

    private readonly List<NovelFestivalVO> _festivals = [];
    private int _current = -1;

    public NovelFestivalProxy(IFacade facade)
        : base(Name, facade)
    {
        Sell(PurchasedProductType.NovelFestivalDiamonds, BuySpecialOffer);
        Sell(PurchasedProductType.NovelFestivalDiamondsAndDiscount, BuyFestivalDiscount);
        var lobby = new NovelFestivalInLobby(this, facade);
        facade.GetServicesStepsProxy().Join(ServicesStep.NovelFestival, _ => RefreshFestivalConfig());
        facade.GetLobbyLoadingStepsProxy().Join(LobbyLoadingStep.NovelFestival, _ =>
        {
            // The lobby may be sooner than the services.
            RefreshFestivalConfig();
            return lobby.LoadWindows();
        });
        facade.GetLobbyLoadingStepsProxy().Join(LobbyLoadingStep.NovelFestivalBooks, _ => lobby.LoadCovers());
        facade.GetLobbyEntryStepsProxy().Join(LobbyEntryStep.NovelFestival, _ => lobby.Enter());
    }

    /// <summary>The festival of the player's language.</summary>
    public NovelFestivalVO? novelFestival
    {
        get
        {
            var language = facade.GetLocalizationProxy().GetCurrentLanguageCode();
            return _festivals.Find(festival => festival.config.languages.Contains(language, StringComparer.OrdinalIgnoreCase));
        }
    }

    /// <summary>The latest release, while its time lasts.</summary>
    public NovelConfig? currentFestivalState => FindRelease()?.Novel;

    /// <summary>The full ids of the novels that are out.</summary>
    public IEnumerable<string> ReleasedBooks =>
        novelFestival?.releases.Where(release => release.Date <= Now).Select(release => release.Novel.bookId) ?? [];

    private PlayerPlaythroughProgressProxy Player => facade.GetPlayerPlaythroughProgressProxy();

    private DateTime Now => facade.GetTimeServerProxy().GetUtcDateNow();

    public void RefreshFestivalConfig()
    {
        _festivals.Clear();
        foreach (var broadcast in facade.GetBroadcastsProxy().GetBroadcasts(BroadcastType))
        {
            if (broadcast.TryParsePayload<NovelFestivalConfig>(out var config))
                _festivals.Add(new NovelFestivalVO(broadcast.id, config));
        }
        RefreshFestivalState();
    }

    /// <summary>Adds a festival that no broadcast has announced.</summary>
    public void Add(NovelFestivalVO festival)
    {
        _festivals.Add(festival);
        RefreshFestivalState();
    }

    /// <summary>Called each second.</summary>
    public void RefreshFestivalState()
    {
        _current = novelFestival is { } festival ? FindCurrentRelease(festival) : -1;
        facade.FindPiggyBankProxy()?.SetBlockedBy(Name, IsDiscountAvailable() || IsSpecialOfferAvailable());
    }

    /// <summary>Whether the festival runs, for a player who knows the game a little.</summary>
    public bool IsFestivalActive() => currentFestivalState != null && Player.proxyData.totalChaptersPlayed > 1;

    /// <summary>Whether the player was told of the festival.</summary>
    public bool IsFestivalStarted() => currentFestivalState != null && Player.IsPromoWindowViewed(novelFestival!.id);

    public void SetFestivalStarted()
    {
        if (novelFestival is not { } festival)
            return;
        Player.SetPromoWindowViewed(festival.id);
        SendNotification(AnalyticsNovelFestivalStarted);
    }

    public bool IsFestivalDiscountBought() => novelFestival is { } festival && Player.IsNovelFestivalDiscountBought(festival.id);

    public bool IsFestivalDiscountBoughtForBook(string fullBookId) => Player.IsNovelFestivalDiscountBought(fullBookId);

    public bool IsDiscountAvailable() => !IsFestivalDiscountBought() && GetDiscountOfferTimeLeft() > TimeSpan.Zero;

    public bool IsSpecialOfferAvailable() =>
        IsFestivalDiscountBought() && GetSpecialOfferTimeLeft() > TimeSpan.Zero && IsFestivalBookLoaded()
        && !IsSpecialOfferBought(novelFestival!.id, currentFestivalState!.bookId);

    /// <summary>Whether the latest novel is in the lobby; a game that has run for long does not know it yet.</summary>
    public bool IsFestivalBookLoaded() =>
        currentFestivalState is { } novel && facade.FindLoadedLobbyBooksProxy()?.GetDataForBookIdOrNull(novel.bookId) != null;

    public TimeSpan GetDiscountOfferTimeLeft() => FindRelease() is { } release ? release.Date + novelFestival!.discountTime - Now : TimeSpan.Zero;

    public TimeSpan GetSpecialOfferTimeLeft() => FindRelease() is { } release ? release.Date + novelFestival!.specialOfferTime - Now : TimeSpan.Zero;

    public TimeSpan GetNextReleaseTimeLeft() =>
        FindRelease() != null && _current + 1 < novelFestival!.releases.Count ? novelFestival.releases[_current + 1].Date - Now : TimeSpan.Zero;

    /// <summary>
    /// What a novel costs with the discount. The latest one in the lobby tells, since that is what the player will be asked for,
    /// whatever an operator has promised.
    /// </summary>
    public int GetPriceWithDiscount() =>
        currentFestivalState is { } novel && facade.GetBooksListProxy().GetManifestForBookOrNull(novel.bookId) is { } book
            ? facade.GetExclusiveCollectionEventProxy().GetPriceOf(book, hasDiscount: true).Now
            : novelFestival!.config.bookPriceWithDiscount;

    /// <summary>The pack that is sold now.</summary>
    public PurchaseExecutor? FindPurchase(string sku, OfferWindow window)
    {
        if (currentFestivalState is not { } release || facade.GetPurchaseExecutorsProxy().GetExecutorForSkuOrNull(sku, canUseMultiplier: false) is not { } executor)
            return null;
        var festival = novelFestival!;
        executor.diamonds = executor.product == PurchasedProductType.NovelFestivalDiamondsAndDiscount
            ? festival.config.discountOfferReward
            : festival.config.specialOfferReward;
        executor.payload = RecordJson.Write(new FestivalPurchase
        {
            festivalId = festival.id, release = release, books = [.. festival.releases.Select(other => other.Novel.bookId)],
            bookPriceWithDiscount = GetPriceWithDiscount(),
        });
        executor.qeltRecommendationsOfferWindow = window;
        executor.qeltRecommendationsOfferType = OfferType.Offer;
        executor.source = "novel_info_popup";
        return executor;
    }

    /// <summary>The release during which it is bought has no special offer any more.</summary>
    public void BuyFestivalDiscount(FestivalPurchase purchase)
    {
        Player.SetFestivalDiscountBought(purchase.festivalId);
        Player.SetFestivalDiscountBought(GetSpecialOfferId(purchase.festivalId, purchase.release.bookId));
        foreach (var book in purchase.books)
            Player.SetFestivalDiscountBought(book);
        SendNotification(OnNovelFestivalDiscountBought);
        foreach (var book in purchase.books)
        {
            if (facade.FindLoadedLobbyBooksProxy()?.GetDataForBookIdOrNull(book) is { } record)
                SendNotification(LoadedLobbyBooksProxy.BookDataChanged, record);
        }
        SendNotification(AnalyticsFestivalDiscountBought, purchase.release);
        RefreshFestivalState();
    }

    public void BuySpecialOffer(FestivalPurchase purchase)
    {
        Player.SetFestivalDiscountBought(GetSpecialOfferId(purchase.festivalId, purchase.release.bookId));
        SendNotification(AnalyticsFestivalSpecialOfferBought, purchase.release);
        RefreshFestivalState();
    }

    private void Sell(PurchasedProductType product, Action<FestivalPurchase> buy) => facade.GetSellersProxy().Join(product, new Seller
    {
        WalletSource = "novel_festival", AnalyticsFeature = "festival", ResultWindow = "UIPurchaseCompletedWindowNovelFestival",
        OnPaid = bought =>
        {
            buy(bought.payload.FromJson<FestivalPurchase>());
            SendNotification(NovelOfferPurchased);
        },
    });

    private static string GetSpecialOfferId(string festivalId, string fullBookId) => $"{festivalId}:{fullBookId}";

    private bool IsSpecialOfferBought(string festivalId, string fullBookId) =>
        Player.IsNovelFestivalDiscountBought(GetSpecialOfferId(festivalId, fullBookId));

    private (NovelConfig Novel, DateTime Date)? FindRelease() =>
        _current >= 0 && novelFestival is { } festival && _current < festival.releases.Count ? festival.releases[_current] : null;

    /// <summary>A release lasts until the next one, and the last until there is nothing more to buy.</summary>
    private int FindCurrentRelease(NovelFestivalVO festival)
    {
        var index = festival.releases.Count - 1;
        while (index >= 0 && festival.releases[index].Date > Now)
            index--;
        if (index < 0 || index < festival.releases.Count - 1)
            return index;
        var (novel, date) = festival.releases[index];
        var hasDiscount = Player.IsNovelFestivalDiscountBought(festival.id);
        return (hasDiscount && IsSpecialOfferBought(festival.id, novel.bookId))
            || Now - date >= (hasDiscount ? festival.specialOfferTime : festival.discountTime)
                ? -1
                : index;
    }
}
