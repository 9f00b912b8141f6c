/*
 * Runs the quiz event as a saved state machine. A broadcast moves it from IsNotActive to
 * QuizIsNotStarted, StartQuiz to QuizIsInProgress, the last answer to CouponIsNotBought, the
 * payment to CouponIsNotApplied and the choice of a book to CouponIsApplied; finishing that book
 * ends it. The first three active states can also run out in time. BeforeLobbyShown settles the
 * state before OnLobbyShown picks a window for it. The coupon itself lives in the coupon storage,
 * and this record keeps what is needed to restore it.
 */
using Storylamp.Game.Analytics;
using Storylamp.Game.Economy;
using Storylamp.Game.Lobby;
using Storylamp.Game.Localization;
using Storylamp.Game.Operator;
using Storylamp.Game.Sync;
using static Storylamp.Game.LiveOps.Events.HalloweenVO.State;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>A quiz in the last days of October, and the coupon that it earns: bought, it makes one book cheaper.</summary>
public sealed class HalloweenProxy : StorageFileProxy<HalloweenVO>
{
    public const string Name = "HalloweenProxy";
    public const string LogChannel = "Halloween";
    public const string ShowHalloweenPromoWindowNotification = "ShowHalloweenPromoWindowNotification";
    public const string ShowHalloweenStartWindowNotification = "ShowHalloweenStartWindowNotification";
    public const string ShowHalloweenEndWindowNotification = "ShowHalloweenEndWindowNotification";
    public const string ShowHalloweenCouponWindowNotification = "ShowHalloweenCouponWindowNotification";
    public const string HalloweenStateChangedNotification = "HalloweenStateChangedNotification";

    /// <summary>Sent with where the player comes from: "start" or "lobby".</summary>
    public const string ShowQuizWindowNotification = "ShowQuizWindowNotification";

    /// <summary>The player does not want the coupon now.</summary>
    public const string CancelledCouponOfferNotification = "CancelledCouponOfferNotification";

    public const string AnalyticsHalloweenPromoOkClickedEvent = "AnalyticsHalloweenPromoOkClickedEvent";

    /// <summary>Sent with the number of right answers.</summary>
    public const string AnalyticsHalloweenQuizFinishedEvent = "AnalyticsHalloweenQuizFinishedEvent";

    /// <summary>
    /// The cap for GetDiscountPercent, and also the discount against which the coupon's price is
    /// checked in HalloweenConfigVO.
    /// </summary>
    public const int MaxDiscount = 70;

    private const string BroadcastType = "halloween";
    /// <summary>
    /// The sum is held between 10 and MaxDiscount when it is read: no right answer still gives 10
    /// percent, four give 40, and eight would give 70.
    /// </summary>
    private const int PercentPerAnswer = 10;

    private static readonly string[] Languages = ["en", "ru", "fr", "de", "cs", "pl"];

    private readonly HalloweenInLobby _lobby;
    /// <summary>
    /// Keeps the end window, which offers the coupon, from opening by itself more than once. It is
    /// not saved, so the window can come again after a restart, and a new event clears it.
    /// </summary>
    private bool _startWindowWasShown;

    public HalloweenProxy(IFacade facade)
        : base(Name, facade)
    {
        _lobby = new HalloweenInLobby(facade);
        LoadOrReset();
        // Joined whatever the state of the event, since a payment may arrive after the event has
        // ended.
        facade.GetSellersProxy().Join(PurchasedProductType.HalloweenCoupon, new Seller
        {
            WalletSource = "halloween", AnalyticsFeature = "halloween", Title = _ => "#hlw_coupon_title".ToLocalized(facade),
            ResultWindow = "UIPurchaseCompletedWindowHalloween", OnPaid = OnCouponBought,
        });
        facade.GetLobbyLoadingStepsProxy().Join(LobbyLoadingStep.Halloween, _ => BeforeLobbyShown());
        // What was begun runs out; an invitation can wait.
        facade.GetAfterShowingStepsProxy().Join(AfterShowingStep.Halloween, _ => facade.GetAfterShowingStepsProxy().ShowInTurn(
            OnLobbyShown, isOwed: GetState() is QuizIsInProgress or CouponIsNotBought));
    }

    /// <summary>Nothing before the quiz is prepared.</summary>
    public QuizVO? quiz { get; private set; }

    /// <summary>How many questions are answered.</summary>
    public int quizQuestionIndex => proxyData.halloweenCurrentQuestionIndex;

    public int rightAnswersNum => proxyData.halloweenRightAnswersNum;

    protected override string _savePath => GetPath("hlw");

    private CouponStorageProxy Coupons => facade.GetCouponStorageProxy();

    public HalloweenVO.State GetState() => proxyData.halloweenState;

    public bool IsSupportedLanguage() => Languages.Contains(facade.GetLocalizationProxy().GetCurrentLanguageCode());

    public DateTime GetActivationDate() => proxyData.activationDate;

    public TimeSpan GetTimeLeft()
    {
        // Never negative: zero means that the time is up.
        var left = proxyData.deactivationDate - Now();
        return left > TimeSpan.Zero ? left : TimeSpan.Zero;
    }

    /// <summary>Ends the event in time, or begins a new one, and brings its windows.</summary>
    public async Task BeforeLobbyShown()
    {
        // An old event has to end first, so that a new broadcast can begin in the same pass.
        TryToDeactivateByTimer();
        if (!IsActive())
            TryToActivateFromBroadcast();
        TryMigrateToCouponProxy();
        // Blocked in all active states, also while a bought coupon waits for its book.
        facade.FindPiggyBankProxy()?.SetBlockedBy(Name, IsActive());
        if (IsActive())
            await _lobby.LoadWindows();
        _lobby.RefreshIcons();
    }

    public void OnLobbyShown()
    {
        if (!IsSupportedLanguage())
            return;
        switch (GetState())
        {
            case CouponIsNotBought when !_startWindowWasShown:
                _startWindowWasShown = true;
                SendNotification(ShowHalloweenEndWindowNotification);
                break;
            case QuizIsInProgress:
                SendNotification(ShowQuizWindowNotification, "lobby");
                break;
            // The broadcast's id is saved before the window opens, so the promo comes by itself
            // once for each broadcast. States without a case here open nothing.
            case QuizIsNotStarted when proxyData.halloweenLastPromoShownForBroadcastId != proxyData.halloweenBroadcastId:
                proxyData.halloweenLastPromoShownForBroadcastId = proxyData.halloweenBroadcastId;
                Save();
                SendNotification(ShowHalloweenPromoWindowNotification);
                Synchronize(SynchronizationRequestConfig.NotImportant());
                break;
        }
    }

    /// <summary>The quiz and the offer of its coupon end in time; a coupon that was bought does not.</summary>
    public void TryToDeactivateByTimer()
    {
        // While the server's time is not known the event goes on, as the end would rest on a clock
        // that may be wrong.
        if (GetState() is not (QuizIsNotStarted or QuizIsInProgress or CouponIsNotBought) || GetTimeLeft() > TimeSpan.Zero
            || !facade.GetTimeServerProxy().isKnown)
            return;
        // Read before Deactivate overwrites the state. A quiz that was never started ends without
        // a notice.
        var wasBegun = GetState() != QuizIsNotStarted;
        // Remembered so that FitTimes can bring the event back if a corrected clock shows that it
        // had not ended. It must be set before Deactivate, which saves.
        proxyData.halloweenStateAtEnd = GetState();
        Deactivate();
        if (wasBegun)
            SendNotification(EndNoticesMediator.SomethingRanOut, "#hlw_over");
        Synchronize(SynchronizationRequestConfig.Important());
    }

    public void ShowStartWindow() => SendNotification(ShowHalloweenStartWindowNotification);

    public void StartQuiz()
    {
        if (GetState() != QuizIsNotStarted)
            return;
        SetState(QuizIsInProgress);
        SendNotification(ShowQuizWindowNotification, "start");
        Synchronize(SynchronizationRequestConfig.Important());
    }

    /// <summary>Reads the questions in the player's language.</summary>
    public void PrepareQuiz()
    {
        // In the other states an already prepared quiz stays as it is.
        if (GetState() is QuizIsNotStarted or QuizIsInProgress)
            quiz = QuizTable.ReadBuiltIn(facade.GetLocalizationProxy().GetCurrentLanguageCode());
    }

    /// <summary>
    /// Null without a prepared quiz, and also past the last question: with five questions, index 5
    /// gives null, which is how the end of the quiz is noticed.
    /// </summary>
    public QuizQuestionVO? GetCurrentQuestion() => quiz?.questions.ElementAtOrDefault(quizQuestionIndex);

    public bool HasQuestion() => GetCurrentQuestion() != null;

    /// <summary>
    /// PrepareQuiz must have run before. Without a quiz there is no next question, and the first
    /// answer would finish it.
    /// </summary>
    public void OnQuizAnswer(bool right)
    {
        if (GetState() != QuizIsInProgress)
            return;
        if (right)
        {
            proxyData.halloweenEarnedDiscountPercent += PercentPerAnswer;
            proxyData.halloweenRightAnswersNum++;
        }
        // Counted for wrong answers too, and before HasQuestion, which then looks at the next
        // question.
        proxyData.halloweenCurrentQuestionIndex++;
        if (HasQuestion())
            Save();
        else
            FinishQuiz();
    }

    /// <summary>What the coupon takes off, in percent.</summary>
    public int GetDiscountPercent() => Math.Clamp(proxyData.halloweenEarnedDiscountPercent, 10, MaxDiscount);

    public string GetCouponLocalizedPrice() =>
        facade.GetRecSysMultiplierProxy().ApplyMultiplierAndReturnLocalizedPrice(proxyData.halloweenConfig?.couponSku);

    /// <summary>
    /// The broadcast and the discount travel with the payment, so that OnCouponBought can give the
    /// right coupon even if the event has changed by then.
    /// </summary>
    public void BuyCoupon() => SendNotification(InitializePaymentCommand.Name, new PurchaseExecutor
    {
        originalSku = proxyData.halloweenConfig?.couponSku ?? "", product = PurchasedProductType.HalloweenCoupon,
        payload = new HalloweenCoupon { broadcastId = proxyData.halloweenBroadcastId, discount = GetDiscountPercent() }.ToJson(),
    });

    /// <summary>Gives what was paid for, also when the event has ended meanwhile or another one runs.</summary>
    public void OnCouponBought(PurchaseExecutor purchase)
    {
        // A payment for another broadcast, or for one whose coupon is already held, only adds a
        // coupon and leaves the running event alone. A payment without a payload counts for the
        // current event.
        if (purchase.payload.Length > 0 && purchase.payload.FromJson<HalloweenCoupon>() is var paid
            && (paid.broadcastId != proxyData.halloweenBroadcastId || Coupons.Holds(paid.broadcastId)))
        {
            Coupons.AddBoughtCoupon(paid);
            return;
        }
        SetState(CouponIsNotApplied);
        // Set before AddCoupon, which passes this date on. SetState has saved already, so the date
        // needs the Save below.
        proxyData.couponBoughtDate = Now();
        AddCoupon(AddCurrencyObjectId.Purchase, redeemedForBook: null);
        Save();
    }

    /// <summary>Redeems the coupon for a book. If the book has another one already, this one stays as it is.</summary>
    public void ApplyCoupon(string bookId) => facade.ChangeTogether(() =>
    {
        var coupon = Coupons.GetRedeemableCoupon(CouponType.Halloween);
        Coupons.TryActivateCouponForBook(coupon, bookId);
        // The coupon itself tells whether it was redeemed. With no coupon, or one that did not go
        // to this book, the event's state stays unchanged.
        if (coupon?.redeemedForBook != bookId)
            return false;
        // Set before SetState, which saves and notifies, so that listeners asking for the coupon's
        // book get this one.
        proxyData.halloweenCouponBookId = bookId;
        SetState(CouponIsApplied);
        Synchronize(SynchronizationRequestConfig.Important());
        return true;
    });

    /// <summary>The book that the coupon makes cheaper.</summary>
    public string? GetCouponBookIdOrNull() => GetState() == CouponIsApplied ? proxyData.halloweenCouponBookId : null;

    /// <summary>The coupon goes with the book that it was used for, and the event with it.</summary>
    public void OnBookFinished(string fullBookId)
    {
        // Asked before Deactivate, after which GetCouponBookIdOrNull gives null. A quiz coupon
        // from another event is removed from its book too, but does not end this one.
        var isOfThisEvent = GetCouponBookIdOrNull() == fullBookId;
        if (!isOfThisEvent && Coupons.GetActiveCouponForBook(fullBookId) is not HalloweenCoupon)
            return;
        facade.ChangeTogether(() =>
        {
            if (isOfThisEvent)
                Deactivate();
            return Coupons.RemoveActiveCoupon(fullBookId);
        });
        Synchronize(SynchronizationRequestConfig.Important());
    }

    protected override HalloweenVO GetDefault() => new();

    protected override void FitTimes(HalloweenVO record, ClockChange change)
    {
        // Only an event that ran out in time has a state at its end, so one that ended with its
        // book is not revived. The remembered state is cleared in the same step.
        if (record.halloweenState == IsNotActive && record.halloweenStateAtEnd != IsNotActive && change.TakesBackEnd(record.deactivationDate))
            (record.halloweenState, record.halloweenStateAtEnd) = (record.halloweenStateAtEnd, IsNotActive);
        record.activationDate = change.NotAhead(record.activationDate);
        record.couponBoughtDate = change.NotAhead(record.couponBoughtDate);
        // First the time of the quiz, then that of the coupon.
        var longest = Math.Max(record.halloweenConfig?.durationHours ?? 0, record.halloweenConfig?.couponDurationHours ?? 0);
        // The record does not tell which of the two durations set the end, so the longer one is
        // the limit: with 72 and 24 hours, the end may lie at most 72 hours from now.
        record.deactivationDate = change.NotAhead(record.deactivationDate, change.Now.PlusHours(longest));
    }

    private bool IsActive() => GetState() != IsNotActive;

    private void TryToActivateFromBroadcast()
    {
        if (!IsSupportedLanguage())
            return;
        // The ids of all events begun so far are kept, not just the latest, so that an older
        // broadcast cannot start its quiz again.
        var broadcast = facade.GetBroadcastsProxy().GetNewBroadcasts(BroadcastType)
            .FirstOrDefault(one => !proxyData.halloweenBroadcastIds.Contains(one.id));
        // A payload that cannot be read changes nothing and its id is not kept, so it is tried
        // again next time.
        if (broadcast == null || !broadcast.TryParsePayload<HalloweenConfigVO>(out var config))
            return;
        proxyData.deactivationDate = Now().PlusHours(config.durationHours);
        proxyData.activationDate = Now();
        // Set directly and not through SetState, so no listener is told of a half-filled record.
        // BeforeLobbyShown refreshes the icons afterwards.
        proxyData.halloweenState = QuizIsNotStarted;
        proxyData.halloweenStateAtEnd = IsNotActive;
        proxyData.halloweenBroadcastId = broadcast.id;
        proxyData.halloweenBroadcastIds.Add(broadcast.id);
        proxyData.halloweenConfig = config;
        proxyData.halloweenEarnedDiscountPercent = proxyData.halloweenRightAnswersNum = proxyData.halloweenCurrentQuestionIndex = 0;
        proxyData.halloweenCouponBookId = "";
        _startWindowWasShown = false;
        Save();
        Synchronize(SynchronizationRequestConfig.Important());
    }

    private void FinishQuiz()
    {
        // The coupon's time replaces what is left of the quiz's time. It is set before SetState so
        // that both are saved together.
        proxyData.deactivationDate = Now().PlusHours(proxyData.halloweenConfig?.couponDurationHours ?? 0);
        SetState(CouponIsNotBought);
        SendNotification(AnalyticsHalloweenQuizFinishedEvent, rightAnswersNum);
        Synchronize(SynchronizationRequestConfig.Important());
    }

    private void Deactivate()
    {
        SetState(IsNotActive);
        // Released at once, without waiting for the next BeforeLobbyShown.
        facade.FindPiggyBankProxy()?.SetBlockedBy(Name, false);
    }

    private void SetState(HalloweenVO.State state)
    {
        proxyData.halloweenState = state;
        // Saved before the notification, so listeners react to a state that is already stored.
        Save();
        SendNotification(HalloweenStateChangedNotification);
    }

    /// <summary>Brings back the coupon that the player owns and the store of coupons has lost.</summary>
    private void TryMigrateToCouponProxy()
    {
        // Also true when the storage holds no quiz coupon at all. One from an earlier broadcast
        // does not count as this one.
        if (GetState() is CouponIsNotApplied or CouponIsApplied
            && Coupons.GetCouponsOfType(CouponType.Halloween).All(coupon => coupon.broadcastId != proxyData.halloweenBroadcastId))
            AddCoupon(AddCurrencyObjectId.Ignored, proxyData.halloweenCouponBookId);
    }

    /// <summary>
    /// The discount is worked out again from the saved answers, so a restored coupon takes off as
    /// much as the one that was lost.
    /// </summary>
    private void AddCoupon(AddCurrencyObjectId reason, string? redeemedForBook) => Coupons.AddCoupon(
        new HalloweenCoupon { broadcastId = proxyData.halloweenBroadcastId, discount = GetDiscountPercent(), redeemedForBook = redeemedForBook },
        reason,
        proxyData.couponBoughtDate);

    private void Synchronize(SynchronizationRequestConfig request) =>
        SendNotification(SynchronizationRequestConfig.SynchronizeGameState, request);

    private DateTime Now() => facade.GetTimeServerProxy().GetUtcDateNow();
}
