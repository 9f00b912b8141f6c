using Storylamp.Game.Analytics;
using Storylamp.Game.Books;
using Storylamp.Game.Localization;
using Storylamp.Game.Sync;
using Type = Storylamp.Game.Economy.BookPassStorageVO.Type;

namespace Storylamp.Game.Economy;

/// <summary>Sells the pass that makes everything premium in one book free for good, to players who have paid in that book before.</summary>
public sealed class GoldenPassProxy : StorageFileProxy<GoldenPassConfig>
{
    public const string Name = "GoldenPassProxy";

    /// <summary>Sent with a full book id; the type "AutoShow" says that the player did not ask for it.</summary>
    public const string ShowGoldenPassOffer = "ShowGoldenPassOffer";

    /// <summary>Sent with the full id of a book that has the pass.</summary>
    public const string ShowGoldenPassInfo = "ShowGoldenPassInfo";

    private const int ChaptersOfLongBook = 9;

    public GoldenPassProxy(IFacade facade)
        : base(Name, facade)
    {
        Reset();
        facade.GetSellersProxy().Join(PurchasedProductType.GoldenPass, new Seller
        {
            WalletSource = "golden_pass", AnalyticsFeature = "golden_pass", Title = _ => "#gold_pass_title".ToLocalized(facade),
            ResultWindow = "GoldenPass/UIPurchaseCompletedGoldenPassPopup", OnPaid = bought => Passes.ActivatePurchasedOfferPass(bought.payload, Type.Gold),
        });
    }

    protected override string _savePath => GetPath("gldnpss");

    private BookPassesStorageProxy Passes => facade.GetBookPassesStorageProxy();

    /// <summary>The name of the button of a golden pass; all that are on offer share one.</summary>
    public static string? GetUniqueNameForBookPass(BookPassStorageVO? pass) =>
        pass?.type == Type.Gold ? $"{Name}_{pass.bookId}" : null;

    /// <summary>Takes the operator's prices, and offers one pass for each book that may have one.</summary>
    public void RefreshOffer()
    {
        if (ReadConfig() is not { } config)
            return;
        var books = facade.FindLoadedLobbyBooksProxy()?.books ?? [];
        var missing = books.Count(book => BookIsEligible(book.GetFullId())) - Passes.GetNotActivePassesAmount(Type.Gold);
        for (var i = 0; i < missing; i++)
        {
            Passes.AddPass(new BookPassStorageVO
            {
                type = Type.Gold, state = BookPassStorageVO.State.Offer,
                startDate = facade.GetTimeServerProxy().GetUtcDateNow(), endDate = DateTime.MaxValue,
            });
        }
        var isKnown = proxyData.goldenPassSkuShortBook == config.goldenPassSkuShortBook
            && proxyData.goldenPassSkuLongBook == config.goldenPassSkuLongBook;
        if (missing <= 0 && isKnown)
            return;
        data = config;
        Save();
        SendNotification(SynchronizationRequestConfig.SynchronizeGameState, SynchronizationRequestConfig.Important());
    }

    /// <summary>Whether the book is out as a whole and not read to its end, and the player has paid for something in it.</summary>
    public bool BookIsEligible(string fullId) =>
        facade.FindLoadedLobbyBooksProxy()?.GetDataForBookIdOrNull(fullId) is { } book
        && !Passes.PassIsActiveFor(fullId)
        && BookProgressUtility.GetPremiumContentDataFor(facade, fullId)?.HasPremiumChoicesBought == true
        && book is { bookManifest.isFullyReleased: true, chapterProgress.hasCompleted: false };

    public bool HasGoldenPassAvailable(string fullBookId) =>
        Passes.GetNotActivePassOrNull(Type.Gold) != null && BookIsEligible(fullBookId) && GetSkuForBook(fullBookId) != null;

    public bool IsGoldenPassActiveForBook(string bookId) => Passes.GetActivePassOrNullForBook(bookId)?.type == Type.Gold;

    /// <summary>The product for this book; a longer one costs more.</summary>
    public string? GetSkuForBook(string bookId)
    {
        if (proxyData is { goldenPassSkuShortBook: null, goldenPassSkuLongBook: null })
            data = ReadConfig() ?? proxyData;
        var chapters = facade.GetLoadedLobbyBooksProxy().GetDataForBookIdOrNull(bookId)?.bookManifest.availableChapters;
        return chapters < ChaptersOfLongBook ? proxyData.goldenPassSkuShortBook : proxyData.goldenPassSkuLongBook;
    }

    public PurchaseExecutor CreatePurchaseExecutor(string bookId) => new()
    {
        payload = bookId,
        product = PurchasedProductType.GoldenPass,
        originalSku = GetSkuForBook(bookId) ?? "",
        qeltRecommendationsOfferType = OfferType.Offer,
        qeltRecommendationsOfferId = OfferId.GoldenPass,
        qeltRecommendationsOfferWindow = OfferWindow.BookPreview,
    };

    public void BuyGoldenPass(string bookId) => SendNotification(InitializePaymentCommand.Name, CreatePurchaseExecutor(bookId));

    public string GetLocalizedPrice(string bookId) =>
        facade.GetRecSysMultiplierProxy().ApplyMultiplierAndReturnLocalizedPrice(GetSkuForBook(bookId));

    protected override GoldenPassConfig GetDefault() => new();

    private GoldenPassConfig? ReadConfig() =>
        facade.GetRemoteConfigControllerMediator().GetObjectFromRemoteConfig<GoldenPassConfig?>("golden_pass", null);
}
