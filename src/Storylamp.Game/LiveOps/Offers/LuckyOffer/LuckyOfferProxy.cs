/*
 * Runs the lucky offer from a personal broadcast to its end and keeps it in a save file. When the
 * lobby is shown at a start of the game, the offer's time is checked, a new message may begin
 * another, and its windows are loaded. The per-second tick or a purchase ends it. Activation and
 * ending go through SetIsActive, which tells the others but does not save, so its callers must.
 * While the offer is active, the piggy bank is blocked under this proxy's name.
 */
using System.Globalization;
using Storylamp.Engine.Records;
using Storylamp.Game.Analytics;
using Storylamp.Game.Economy;
using Storylamp.Game.Lobby;
using Storylamp.Game.Operator;
using Storylamp.Game.Platform;
using Storylamp.Game.Sync;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>Diamonds at a discount, for some minutes, for players whom the server has chosen.</summary>
[Offer]
public sealed class LuckyOfferProxy : StorageFileProxy<LuckyOfferProxy.Data>
{
    public const string Name = "LuckyOfferProxy";
    public const string OnDeactivated = "LuckyOfferProxy.OnDeactivated";
    public const string LuckyOfferActivated = "LuckyOfferActivated";
    public const string LuckyOfferBought = "LuckyOfferBought";

    private const string BroadcastType = "lucky_offer";

    /// <summary>
    /// Messages that have begun an offer in this run; they are not saved.
    /// </summary>
    private readonly HashSet<string> _usedMessages = [];

    public LuckyOfferProxy(IFacade facade)
        : base(Name, facade)
    {
        LoadOrReset();
        facade.GetSellersProxy().Join(PurchasedProductType.LuckyOffer, new Seller
        {
            WalletSource = "lucky_offer", AnalyticsFeature = "lucky_offer",
            ResultWindow = "UIPurchaseCompletedWindowLuckyOffer", OnPaid = OnOfferBought,
        });
        facade.GetAfterShowingStepsProxy().Join(AfterShowingStep.Offers, ShowInLobby, Name);
    }

    public bool isActive => proxyData.isActive;

    protected override string _savePath => GetPath("lo");

    /// <summary>Tells this offer from an earlier one, whose payment may arrive while it runs.</summary>
    private string OfferKey => proxyData.activationDate.Ticks.ToString(CultureInfo.InvariantCulture);

    /// <summary>Ends the offer if its time is over, and begins a new one if there is any.</summary>
    public async Task RefreshActivation()
    {
        // An expired offer must end first, for none can begin while one is active.
        var hasEnded = TryToDeactivateByTimer();
        // The attempt stands on the left so that it is made even when an offer has just ended; the
        // other way round it would be skipped.
        if (await TryToActivate() || hasEnded)
            SaveAndSynchronize();
    }

    public void OnOneSecondHasPassed()
    {
        // The tick only ends an offer; a new one waits for RefreshActivation.
        if (TryToDeactivateByTimer())
            SaveAndSynchronize();
    }

    public TimeSpan GetActivityTimeLeft()
    {
        // An offer of 90 minutes begun at 12:00 has 30 minutes left at 13:00, and zero rather than
        // a negative time at 14:00.
        var left = GetEnd(proxyData) - Now();
        return left > TimeSpan.Zero ? left : TimeSpan.Zero;
    }

    public void TryToBuy(OfferWindow window)
    {
        if (isActive)
            SendNotification(InitializePaymentCommand.Name, GetPurchaseExecutorOrNull(window));
    }

    /// <summary>
    /// The payload carries the offer's key, so that OnOfferBought can tell which offer a late
    /// payment belongs to.
    /// </summary>
    public PurchaseExecutor? GetPurchaseExecutorOrNull(OfferWindow window) => !isActive ? null : new PurchaseExecutor
    {
        originalSku = proxyData.config.sku, product = PurchasedProductType.LuckyOffer, source = BroadcastType, payload = OfferKey,
        diamonds = proxyData.config.diamonds, qeltRecommendationsOfferId = OfferId.LuckyOffer,
        qeltRecommendationsOfferWindow = window, qeltRecommendationsOfferType = OfferType.Offer,
    };

    /// <summary>Ends the offer, unless what was bought is an earlier one.</summary>
    public void OnOfferBought(PurchaseExecutor bought)
    {
        // Sent before the key is compared, so a payment for an earlier offer is reported too; cost
        // and diamonds come from the purchase, not from the running offer.
        SendNotification(LuckyOfferBought, new AnalyticsLuckyOfferVO
        {
            cost = StoreProducts.PriceOf(bought.originalSku) ?? 0, diamonds = bought.diamonds, paygroup = proxyData.paymentGroup,
        });
        // A purchase without a payload counts as one of the current offer.
        if (bought.payload.Length > 0 && bought.payload != OfferKey)
            return;
        SetIsActive(false);
        // Without its date, a sold offer has no recent end that a clock change could take back. An
        // offer that ends by the timer keeps its date for that check in FitTimes.
        proxyData.activationDate = default;
        Save();
        facade.FindPiggyBankProxy()?.SetBlockedBy(Name, false);
    }

    protected override Data GetDefault() => new();

    protected override void FitTimes(Data record, ClockChange change)
    {
        // A clock change that takes back the end makes the offer active again. This is asked
        // before the date is fitted, because the end is reckoned from it.
        record.isActive = record.isActive || change.TakesBackEnd(GetEnd(record));
        record.activationDate = change.NotAhead(record.activationDate);
    }

    /// <summary>
    /// This can only switch the offer off, when its stored terms do not pass the check; it never
    /// switches one on.
    /// </summary>
    protected override void Mend(Data record) => record.isActive &= RecordCheck.IsFine(record.config);

    /// <summary>
    /// Dividing by 60.0 keeps parts of an hour: 90 minutes give 1.5.
    /// </summary>
    private static DateTime GetEnd(Data record) => record.activationDate.PlusHours(record.config.minutesOfActivity / 60.0);

    /// <summary>Begins when the game is started, and not after a chapter.</summary>
    private async Task ShowInLobby(LobbySourceProxy.Source? source)
    {
        // A missing source is turned away here as well.
        if (source is not (LobbySourceProxy.Source.SoftStart or LobbySourceProxy.Source.Startup))
            return;
        await RefreshActivation();
        // Set from the state after the refresh, so an offer restored from the save blocks the
        // piggy bank again, and no offer lifts the block.
        facade.FindPiggyBankProxy()?.SetBlockedBy(Name, isActive);
        if (!isActive)
            return;
        // The windows are loaded before the turn is asked for, since showing looks up the window's
        // mediator and does nothing without it.
        await facade.LoadWindow("UILuckyOfferWindow", UILuckyOfferWindowMediator.Name);
        await facade.LoadWindow("UILuckyOfferIcon", UILuckyOfferIconMediator.Name);
        await facade.LoadWindow("UILuckyOfferCard", UILuckyOfferCardMediator.Name);
        await facade.LoadWindow("UIPurchaseCompletedWindowLuckyOffer", UIPurchaseCompletedWindowLuckyOfferMediator.Name);
        facade.GetAfterShowingStepsProxy().ShowInTurn(() => facade.FindUILuckyOfferWindowMediator()?.Show());
    }

    private async Task<bool> TryToActivate()
    {
        // The pattern does not match null, so having no offer also ends here.
        if (isActive || FindOffer() is not var (messageId, config, group))
            return false;
        // Noted before the wait, so that a call made meanwhile cannot pick the same message.
        _usedMessages.Add(messageId);
        await facade.GetBroadcastsProxy().ConsumePersonalizedMessages([messageId]);
        // The new record starts inactive. SetIsActive therefore sees a change and sends the
        // notification, whose description is read from this record, so it must be in place first.
        data = new Data { config = config, paymentGroup = group, activationDate = Now() };
        SetIsActive(true);
        return true;
    }

    private (string MessageId, PaymentGroupConfig Config, int Group)? FindOffer()
    {
        // Only the first unused message is examined. If it cannot be read or has no row for the
        // player's group, it is neither noted nor consumed, and the next refresh examines it
        // again.
        var message = facade.GetBroadcastsProxy().GetPersonalizedBroadcasts(BroadcastType).FirstOrDefault(one => !_usedMessages.Contains(one.id));
        if (message == null)
            return null;
        if (!message.TryParsePayload<Config>(out var offers))
            return null;
        var group = facade.GetPlayerMonetaryDataProxy().purchases.CalculateCurrentPaymentGroup();
        // Rows may be null; such a row matches no group.
        var config = Array.Find(offers.paymentGroups, row => row?.groupNumber == group);
        return config != null ? (message.id, config, group) : null;
    }

    /// <summary>
    /// True tells the caller that the state has changed and must be saved.
    /// </summary>
    private bool TryToDeactivateByTimer()
    {
        if (!isActive || GetActivityTimeLeft() > TimeSpan.Zero)
            return false;
        SetIsActive(false);
        facade.FindPiggyBankProxy()?.SetBlockedBy(Name, false);
        return true;
    }

    private void SetIsActive(bool value)
    {
        // Setting the same value again must not repeat the notification.
        if (value == isActive)
            return;
        proxyData.isActive = value;
        if (value)
            SendNotification(LuckyOfferActivated, Describe());
        else
            SendNotification(OnDeactivated);
    }

    private AnalyticsLuckyOfferVO Describe() => new()
    {
        cost = StoreProducts.PriceOf(proxyData.config.sku) ?? 0, diamonds = proxyData.config.diamonds, paygroup = proxyData.paymentGroup,
    };

    private void SaveAndSynchronize()
    {
        Save();
        SendNotification(SynchronizationRequestConfig.SynchronizeGameState, SynchronizationRequestConfig.Important());
    }

    private DateTime Now() => facade.GetTimeServerProxy().GetUtcDateNow();

    [Broadcast("lucky_offer", isPersonal: true)]
    public sealed class Config : ICheckedRecord
    {
        /// <summary>Null where nothing can be sold.</summary>
        public PaymentGroupConfig?[] paymentGroups = [];

        public IEnumerable<string?> FindSlips() => [Slip.OfList(paymentGroups)];
    }

    /// <summary>
    /// One payment group's terms. The chosen row is stored with the offer, so a running offer does
    /// not depend on its message any more.
    /// </summary>
    public sealed class PaymentGroupConfig : ISoldRecord
    {
        public int groupNumber;
        public string sku = "";

        /// <summary>The product whose price is crossed out.</summary>
        public string crossedSku = "";

        /// <summary>
        /// Only shown and checked: 30 gives the badge -30%, while the price comes from the product.
        /// </summary>
        public int discountPercent;
        public float minutesOfActivity;
        public int diamonds;

        /// <summary>
        /// The saving against the crossed-out product is checked only if the amount of diamonds has
        /// no slip.
        /// </summary>
        public IEnumerable<string?> FindSlips() =>
        [
            Slip.OfProduct(sku), Slip.OfProduct(crossedSku), Slip.OfAmount(diamonds) ?? Slip.OfSaving(diamonds, keys: 0, sku, crossedSku),
            Slip.OfPercentage(discountPercent), Slip.OfHours(minutesOfActivity / 60, nameof(minutesOfActivity)),
        ];

        public IEnumerable<string?> FindDoubts() => [Slip.OfDiscount(discountPercent, sku, crossedSku)];

        public string? FindOverprice() => Slip.OfPrice(sku, OfferGoods.Of(diamonds, keys: 0));

        /// <param name="priceOf">Writes the price of a product.</param>
        public OfferPage GetPage(Func<string, string> priceOf) =>
            new("#lucky_offer_title", "#lucky_offer_text", OfferGoods.Of(diamonds, keys: 0), priceOf(sku))
            {
                FullPrice = priceOf(crossedSku), Badge = $"-{discountPercent}%", Emblem = "CloverPicture",
            };
    }

    public sealed class Data
    {
        [SaveStateProperty("luckyOfferIsActive")]
        public bool isActive;

        /// <summary>
        /// Starts as an empty row and not as null, so the end can be reckoned before there has been
        /// an offer.
        /// </summary>
        [SaveStateProperty("luckyOfferConfig")]
        public PaymentGroupConfig config = new();

        [SaveStateProperty("luckyOfferPaymentGroup")]
        public int paymentGroup;

        /// <summary>
        /// The date is saved as ticks; the property below converts it both ways.
        /// </summary>
        [SaveStateProperty("luckyOfferActivationDate")]
        private long _activationDateTicks;

        public DateTime activationDate
        {
            get => _activationDateTicks.ToUtcDate();
            set => _activationDateTicks = value.Ticks;
        }
    }
}
