/*
 * Sells hour and day passes while a broadcast offers them, and remembers what each player bought
 * or refused. RefreshConfig turns the broadcast into the offer that the availability checks,
 * prices and purchases read. A purchase carries the book's id as its payload; once it is paid, the
 * seller's OnPaid hands that id back, the sale is written in this record and the pass starts in
 * BookPassesStorageProxy. BookPassMediator brings the windows' wishes and a tick each second, on
 * which TryToFinishPasses clears what has ended. Both records hold a bought pass, so changes to
 * its life have to keep them in step.
 */
using Storylamp.Game.Analytics;
using Storylamp.Game.Content;
using Storylamp.Game.Lobby;
using Storylamp.Game.Localization;
using Storylamp.Game.Operator;
using Storylamp.Game.Sync;
using Type = Storylamp.Game.Economy.BookPassStorageVO.Type;

namespace Storylamp.Game.Economy;

/// <summary>Sells passes for an hour or a day, while a broadcast says so. What was bought runs in <see cref="BookPassesStorageProxy"/>.</summary>
public sealed class BookPassProxy : StorageFileProxy<BookPassVO>
{
    public const string Name = "BookPassProxy";

    /// <summary>Sent with the full id of the book.</summary>
    public const string ShowHourPassInfoWindow = "ShowHourPassInfoWindow";

    public const string CloseHourPassInfoWindow = "CloseHourPassInfoWindow";
    public const string ShowDayPassPromo = "ShowDayPassPromo";
    public const string CloseDailyPassPromoWindow = "CloseDailyPassPromoWindow";

    /// <summary>
    /// Null while nothing is on offer. It is not saved but read anew from the broadcasts by
    /// RefreshConfig.
    /// </summary>
    private BookPassOffer? _offer;

    public BookPassProxy(IFacade facade)
        : base(Name, facade)
    {
        LoadOrReset();
        // Joined for as long as the proxy lives, not only during an offer, so a payment that
        // completes late still finds its seller.
        facade.GetSellersProxy().Join(PurchasedProductType.HourPass, new Seller
        {
            WalletSource = "", AnalyticsFeature = "pass", Title = _ => "#hour_pass_button".ToLocalized(facade),
            ResultWindow = "UIPurchaseCompletedWindowHourlyPass", OnPaid = bought => AddAndActivatePurchasedHourPassFor(bought.payload),
        });
        facade.GetSellersProxy().Join(PurchasedProductType.DayPass, new Seller
        {
            WalletSource = "", AnalyticsFeature = "pass", Title = _ => "#day_pass_button".ToLocalized(facade),
            ResultWindow = "UIPurchaseCompletedWindowDailyPass", OnPaid = bought => AddAndActivatePurchasedDayPassFor(bought.payload),
        });
        // Has to run before the windows' step: BookPassWindows asks IsOfferAvailable, and without
        // the offer it would leave out the info, confirm and promo windows.
        facade.GetLobbyLoadingStepsProxy().Join(LobbyLoadingStep.BookPassConfig, _ => RefreshConfig());
        facade.GetLobbyLoadingStepsProxy().Join(LobbyLoadingStep.BookPassWindows, _ => new BookPassWindows(facade).Load());
        facade.GetLobbyLoadingStepsProxy().Join(LobbyLoadingStep.BookPasses, _ => Passes.Refresh());
        facade.GetAfterShowingStepsProxy().Join(AfterShowingStep.BookPasses, _ => facade.GetAfterShowingStepsProxy().ShowInTurn(TryShowDayPassPromo));
    }

    protected override string _savePath => GetPath("bpss");

    private BookPassesStorageProxy Passes => facade.GetBookPassesStorageProxy();

    private PlayerPlaythroughProgressProxy Player => facade.GetPlayerPlaythroughProgressProxy();

    /// <summary>
    /// Made on each access from the present proxyData, so it is not tied to a record that has been
    /// replaced by loading.
    /// </summary>
    private SoldPass HourPass => new(proxyData, Type.Hour);

    private SoldPass DayPass => new(proxyData, Type.Day);

    public override void OnRegister() => facade.RegisterMediator(new BookPassMediator(this, facade));

    public override void OnRemove() => facade.RemoveMediatorIfExists(BookPassMediator.Name);

    /// <summary>Reads what is on offer now.</summary>
    public void RefreshConfig()
    {
        // Clears the old offer first, so that it does not live on when the broadcast is gone or
        // its dates or payload can't be read.
        SetOffer(null);
        if (facade.GetBroadcastsProxy().GetBroadcasts(BookPassConfig.BroadcastType).FirstOrDefault() is { } broadcast
            && broadcast.TryToGetData(out var dates) && broadcast.TryParsePayload<BookPassConfig>(out var config))
            SetOffer(new BookPassOffer(broadcast.id, config, dates.endDate));
        MigrateActivatedPasses();
    }

    /// <summary>Puts passes on offer, or ends the offer.</summary>
    public void SetOffer(BookPassOffer? offer)
    {
        // Set before the check below, because IsDayPassAvailable reads this field. For null the
        // check is false, so offer is not null where it is used.
        _offer = offer;
        if (IsDayPassAvailable())
            AddOrUpdateDayPassOffer(offer!);
    }

    public bool IsOfferAvailable() => GetOfferTimeLeft() > TimeSpan.Zero;

    /// <summary>
    /// Zero without an offer, and negative once the end has passed; callers that show it should ask
    /// IsOfferAvailable first.
    /// </summary>
    public TimeSpan GetOfferTimeLeft() => _offer == null ? TimeSpan.Zero : _offer.EndDate - Now();

    /// <summary>Whether a day pass can be bought; there is one for each broadcast.</summary>
    public bool IsDayPassAvailable() =>
        IsOfferAvailable() && _offer!.Config.dayPass != null && !DayPass.IsActive && _offer.BroadcastId != DayPass.BroadcastId;

    /// <summary>Whether to offer an hour pass to a player who lacks diamonds in this chapter.</summary>
    public bool IsHourPassAvailableFor(ChapterManifest chapter)
    {
        var bookId = chapter.GetFullId();
        // The cheap checks on the offer come first and guard the later ones. The chapter check
        // leaves out the end of the book: with 10 available chapters, number 8 passes (8 < 9) and
        // 9 does not. An unknown book counts as 0 chapters, so the limit is -1 and no pass is
        // offered. Diamonds must be below maxDiamonds, while the payment group may equal
        // minPaymentGroup.
        return IsOfferAvailable()
            && _offer!.Config.hourPass is { } pass
            && !Passes.PassIsActiveFor(bookId)
            && _offer.BroadcastId != HourPass.BroadcastId
            && !IsHourPassWasRejectedForBook(bookId)
            && Player.proxyData.totalChaptersPlayed > 0
            && chapter.chapterNumber < (facade.GetBooksListProxy().GetManifestForBook(bookId)?.availableChapters ?? 0) - 1
            && facade.GetPlayerMonetaryDataProxy().totalDiamonds < pass.maxDiamonds
            && facade.GetPlayerMonetaryDataProxy().purchases.CalculateCurrentPaymentGroup() >= pass.minPaymentGroup;
    }

    /// <summary>Offers an hour pass if that fits; then the caller need not offer anything else.</summary>
    public bool TryOfferHourPassFor(ChapterManifest chapter)
    {
        if (!IsHourPassAvailableFor(chapter))
            return false;
        SendNotification(ShowHourPassInfoWindow, chapter.GetFullId());
        return true;
    }

    /// <summary>Does not offer the hour pass for this book again while the broadcast runs.</summary>
    public void SetHourPassRejectedFor(string bookId)
    {
        // Only a new refusal is saved and synchronised; repeating one costs nothing.
        if (proxyData.rejectedHourPassBooks.AddIfNotPresent(RejectionOf(bookId)))
            SaveAndSynchronize(isImportant: false);
    }

    public bool IsHourPassWasRejectedForBook(string bookId) => proxyData.rejectedHourPassBooks.Contains(RejectionOf(bookId));

    /// <summary>
    /// Null when the offer has no hour pass or its sku is empty.
    /// </summary>
    public PurchaseExecutor? CreateHourPassPurchaseExecutorOrNull(string bookId) => CreateExecutorOrNull(
        SkuOf(Type.Hour), bookId, PurchasedProductType.HourPass, OfferId.HourPass, OfferWindow.HourPassInfo);

    public PurchaseExecutor? CreateDayPassPurchaseExecutorOrNull(string bookId) => CreateExecutorOrNull(
        SkuOf(Type.Day), bookId, PurchasedProductType.DayPass, OfferId.DayPass, OfferWindow.BookPreview);

    public void BuyHourPassProduct(string bookId) =>
        SendNotification(InitializePaymentCommand.Name, CreateHourPassPurchaseExecutorOrNull(bookId));

    public void BuyDayPassProduct(string bookId)
    {
        SendNotification(InitializePaymentCommand.Name, CreateDayPassPurchaseExecutorOrNull(bookId));
        // TryShowDayPassPromo looks at the same mark, so a player who has already gone to buy is
        // not shown this broadcast's promo.
        if (_offer != null)
            Player.SetPromoWindowViewed(_offer.BroadcastId);
    }

    public string GetHourPassLocalizedPrice() =>
        facade.GetRecSysMultiplierProxy().ApplyMultiplierAndReturnLocalizedPrice(SkuOf(Type.Hour));

    public string GetDayPassLocalizedPrice() =>
        facade.GetRecSysMultiplierProxy().ApplyMultiplierAndReturnLocalizedPrice(SkuOf(Type.Day));

    /// <summary>Tells of the day pass, once for each broadcast.</summary>
    public void TryShowDayPassPromo()
    {
        if (!IsOfferAvailable() || _offer!.Config.dayPass == null || Player.IsPromoWindowViewed(_offer.BroadcastId))
            return;
        // Marked before the window is asked for, so a further call stops at the check above.
        Player.SetPromoWindowViewed(_offer.BroadcastId);
        SendNotification(ShowDayPassPromo);
        SendNotification(SynchronizationRequestConfig.SynchronizeGameState, SynchronizationRequestConfig.NotImportant());
    }

    /// <summary>Lets a bought pass run. What was paid is given, whether it is still on offer or not.</summary>
    public void AddAndActivatePurchasedHourPassFor(string bookId)
    {
        Begin(HourPass, bookId);
        Passes.AddAndActivatePurchasedPass(bookId, Type.Hour);
        SendNotification(CloseHourPassInfoWindow);
    }

    /// <inheritdoc cref="AddAndActivatePurchasedHourPassFor"/>
    public void AddAndActivatePurchasedDayPassFor(string bookId)
    {
        Begin(DayPass, bookId);
        // The day pass may lie in the storage as an offer, which this call takes out first. Hour
        // passes are never stored as offers, so they don't go this way; there it would use up one
        // from the player's stock.
        Passes.ActivatePurchasedOfferPass(bookId, Type.Day);
    }

    /// <summary>Forgets the bought passes whose time is over, and with the hour pass all refusals.</summary>
    public void TryToFinishPasses()
    {
        // Runs each second, so saving and synchronising happen only when a pass has just ended.
        // Both passes are checked, as they may end on the same tick.
        if (TryEnd(HourPass))
        {
            proxyData.rejectedHourPassBooks.Clear();
            SaveAndSynchronize(isImportant: true);
        }
        if (TryEnd(DayPass))
        {
            SendNotification(CloseDailyPassPromoWindow);
            SaveAndSynchronize(isImportant: true);
        }
    }

    protected override BookPassVO GetDefault() => new();

    protected override void FitTimes(BookPassVO record, ClockChange change)
    {
        record.hourPassStartTime = change.NotAhead(record.hourPassStartTime);
        record.dayPassStartTime = change.NotAhead(record.dayPassStartTime);
        record.dayPassOfferStartTime = change.NotAhead(record.dayPassOfferStartTime);
    }

    /// <summary>
    /// The book's id travels as the payload, from which OnPaid later learns where the pass shall
    /// run.
    /// </summary>
    private static PurchaseExecutor? CreateExecutorOrNull(
        string? sku, string bookId, PurchasedProductType product, OfferId offer, OfferWindow window) => string.IsNullOrEmpty(sku)
        ? null
        : new PurchaseExecutor
        {
            originalSku = sku, payload = bookId, product = product,
            qeltRecommendationsOfferId = offer, qeltRecommendationsOfferWindow = window, qeltRecommendationsOfferType = OfferType.Offer,
        };

    /// <summary>
    /// Keeps one day pass entry in the storage for the offer. If an offer ending at 10:00 is still
    /// held when a new broadcast ending at 12:00 arrives, no second entry is added; the held one
    /// moves to 12:00.
    /// </summary>
    private void AddOrUpdateDayPassOffer(BookPassOffer offer)
    {
        var held = Passes.GetPassOrNull(Type.Day);
        if (proxyData.dayPassOfferIsSavedInStorageForBroadcastId != offer.BroadcastId)
        {
            if (held == null)
            {
                Passes.AddPass(new BookPassStorageVO
                {
                    type = Type.Day, state = BookPassStorageVO.State.Offer, startDate = Now(), endDate = offer.EndDate,
                });
            }
            // Noted even if a pass was held already, so that this broadcast does not add another
            // entry once that one is gone.
            proxyData.dayPassOfferIsSavedInStorageForBroadcastId = offer.BroadcastId;
            Save();
        }
        // Also carries over a new end date of the same broadcast. The entry is changed in place,
        // so the storage has to be saved here.
        if (held is { state: BookPassStorageVO.State.Offer } && held.endDate != offer.EndDate)
        {
            held.endDate = offer.EndDate;
            Passes.Save();
        }
    }

    /// <summary>
    /// Anything but Hour is taken as the day pass; null without an offer or without that pass in
    /// it.
    /// </summary>
    private string? SkuOf(Type type) => type == Type.Hour ? _offer?.Config.hourPass?.sku : _offer?.Config.dayPass?.sku;

    private void Begin(SoldPass pass, string bookId)
    {
        // A payment may complete after the offer has ended. Then the broadcast id noted before is
        // kept and the sku is null, but the pass still begins.
        pass.Begin(bookId, Now(), _offer?.BroadcastId ?? pass.BroadcastId, SkuOf(pass.Type), (int)Passes.GetDurationByType(pass.Type));
        Save();
    }

    /// <summary>
    /// Ends the pass at its very end time, not a moment after: one until 12:00:00 is over at
    /// 12:00:00. It does not save; a caller that gets true must.
    /// </summary>
    private bool TryEnd(SoldPass pass)
    {
        if (!pass.IsActive || Now() < pass.GetEnd())
            return false;
        pass.End();
        return true;
    }

    /// <summary>Earlier versions kept running passes only in this record.</summary>
    private void MigrateActivatedPasses()
    {
        Migrate(HourPass, hoursIfUnknown: 1);
        // AddPass refuses a second day pass, so the held one makes room for the running one. The
        // condition matches the one in Migrate, whose AddPass then saves the removal too.
        if (DayPass is { IsActive: true, IsStored: false } && Passes.GetPassOrNull(Type.Day) is { } held)
            Passes.RemovePass(held);
        Migrate(DayPass, hoursIfUnknown: 24);
    }

    private void Migrate(SoldPass pass, int hoursIfUnknown)
    {
        if (!pass.IsActive || pass.IsStored)
            return;
        Passes.AddPass(new BookPassStorageVO
        {
            type = pass.Type, state = BookPassStorageVO.State.IsActive, bookId = pass.Book,
            startDate = pass.Start, endDate = pass.GetEnd(hoursIfUnknown),
        });
        // RefreshConfig comes here each time, and this mark keeps a running pass from being added
        // again.
        pass.SetStored();
        Save();
    }

    /// <summary>
    /// Ties a refusal to the broadcast: book b1 refused in broadcast x gives b1_x, so under another
    /// broadcast the same book can be offered again.
    /// </summary>
    private string RejectionOf(string bookId) => $"{bookId}_{_offer?.BroadcastId}";

    private void SaveAndSynchronize(bool isImportant)
    {
        // Saved first, so that the record is already written when the synchronisation is asked
        // for.
        Save();
        SendNotification(
            SynchronizationRequestConfig.SynchronizeGameState,
            isImportant ? SynchronizationRequestConfig.Important() : SynchronizationRequestConfig.NotImportant());
    }

    /// <summary>
    /// Server time, the same clock the pass storage uses, so both judge an end alike.
    /// </summary>
    private DateTime Now() => facade.GetTimeServerProxy().GetUtcDateNow();
}
