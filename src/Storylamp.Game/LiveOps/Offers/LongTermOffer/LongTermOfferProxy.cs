using Storylamp.Engine.Records;
using Storylamp.Game.Analytics;
using Storylamp.Game.Economy;
using Storylamp.Game.Lobby;
using Storylamp.Game.Sync;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Offers;

/// <summary>
/// Diamonds at once and on each of the next days, for one price. The days are the player's own, from midnight to midnight; what
/// is not collected on its day is gone.
/// </summary>
[Offer]
public sealed class LongTermOfferProxy : StorageFileProxy<LongTermOfferProxy.Data>
{
    public const string Name = "LongTermOfferProxy";
    public const string LongTermOfferActivated = "LongTermOfferActivated";
    public const string LongTermOfferBought = "LongTermOfferBought";
    public const string LongTermOfferDailyRewardCollected = "LongTermOfferDailyRewardCollected";

    /// <summary>Opens the offer, or today's reward; of the type "info_button" when the player asked for it in the shop.</summary>
    public const string ShowLongTermOfferInfo = "ShowLongTermOfferInfo";

    private Config? _chosen;
    private bool _infoWasShown;
    private DateTime _shownDay;

    public LongTermOfferProxy(IFacade facade)
        : base(Name, facade)
    {
        LoadOrReset();
        facade.GetSellersProxy().Join(PurchasedProductType.LongTermOffer, new Seller
        {
            WalletSource = "longterm_offer", AnalyticsFeature = "long_term_offer", OnPaid = SetOfferBought,
        });
        facade.GetLobbyLoadingStepsProxy().Join(LobbyLoadingStep.LongTermOffer, _ => LoadWindows());
        facade.GetAfterShowingStepsProxy().Join(AfterShowingStep.LongTermOffer, _ =>
        {
            TryActivateNewOffer();
            _shownDay = Today;
            if (!facade.GetPiggyBankProxy().IsIntroductionDue() && ((IsAvailableToBuy && !_infoWasShown) || HasDailyReward))
                facade.GetAfterShowingStepsProxy().ShowInTurn(() => SendNotification(ShowLongTermOfferInfo), isOwed: HasDailyReward);
        });
    }

    /// <summary>Whether it is bought and there are days left.</summary>
    public bool IsInProgress => Offer != null && proxyData.collectedDays < Offer.days
        && DayOf(proxyData.lastClaimedDailyReward) != LastDayToClaim && Today <= LastDayToClaim;

    public bool IsAvailableToBuy => Offer != null && !IsInProgress;

    public bool HasDailyReward => IsInProgress && Today > DayOf(proxyData.lastClaimedDailyReward);

    /// <summary>What is on offer, or what runs.</summary>
    public Config? Offer => proxyData.longTermOfferHasConfig ? proxyData.longTermOfferConfig : null;

    /// <summary>Whole days until the last reward.</summary>
    public int DaysLeft => (LastDayToClaim - Today).Days;

    protected override string _savePath => GetPath("ltrmo");

    private DateTime Now => facade.GetTimeServerProxy().GetUtcDateNow();

    private DateTime Today => DayOf(Now);

    private DateTime LastDayToClaim => DayOf(proxyData.startDate).AddDays(Offer?.days ?? 0);

    /// <summary>Offers what fits the player's payments now, or nothing any more. What is bought stays.</summary>
    public void TryActivateNewOffer()
    {
        if (IsInProgress || !facade.GetTimeServerProxy().isKnown)
            return;
        var offer = facade.GetABTestsProxy().Get<LongTermOfferAbTest>()
            .GetConfigForMaxPayment(facade.GetPlayerMonetaryDataProxy().purchases.CalculateRecentMaxPayment());
        if (offer == null && Offer != null)
        {
            Store(null);
        }
        else if (offer != null && (offer != _chosen || Offer == null)
            && facade.GetPlayerPlaythroughProgressProxy().proxyData.totalChaptersPlayed >= offer.minChaptersPlayed)
        {
            Store(offer);
            SendNotification(LongTermOfferActivated);
        }
    }

    public PurchaseExecutor? GetPurchaseExecutorOrNull(OfferWindow window) => Offer is not { } offer ? null : new PurchaseExecutor
    {
        originalSku = offer.sku ?? "", product = PurchasedProductType.LongTermOffer, source = "long_term_offer", diamonds = offer.reward,
        payload = RecordJson.Write(offer), qeltRecommendationsOfferId = OfferId.LongTermOffer,
        qeltRecommendationsOfferWindow = window, qeltRecommendationsOfferType = OfferType.Offer,
    };

    /// <summary>Begins the days that were paid for, whatever is on offer by now.</summary>
    public void SetOfferBought(PurchaseExecutor bought)
    {
        var paid = bought.payload.Length > 0 ? RecordJson.Read<Config>(bought.payload) : proxyData.longTermOfferConfig;
        if (IsInProgress && paid != null)
        {
            // It was paid twice, as on two devices. There is room for the days of one; those of the other are paid out.
            bought.PayOut(facade, paid.days * paid.dailyReward, "longterm_offer_daily", AddCurrencyObjectId.LongTermOfferDailyReward);
            return;
        }
        proxyData.longTermOfferConfig = paid;
        proxyData.longTermOfferHasConfig = proxyData.longTermOfferConfig != null;
        proxyData.startDate = proxyData.lastClaimedDailyReward = Now;
        proxyData.collectedDays = 0;
        Save();
        SendNotification(LongTermOfferBought);
    }

    public void CollectDailyReward()
    {
        if (!HasDailyReward)
            return;
        facade.ChangeTogether(() =>
        {
            new PurchaseItemVO(PurchaseItemVO.Type.Diamonds, Offer!.dailyReward).ClaimOnce(
                facade, "longterm_offer_daily", AddCurrencyObjectId.LongTermOfferDailyReward,
                CurrencyTrackingProxy.NameGift(Today, "longterm_offer_daily"));
            proxyData.lastClaimedDailyReward = Now;
            proxyData.collectedDays++;
            Save();
        });
        SendNotification(LongTermOfferDailyRewardCollected);
        SendNotification(SynchronizationRequestConfig.SynchronizeGameState, SynchronizationRequestConfig.Important());
    }

    /// <summary>Shows the reward of a day that has begun since the lobby was shown.</summary>
    public void ShowNextDay()
    {
        if (_shownDay == Today || !HasDailyReward)
            return;
        _shownDay = Today;
        facade.GetAfterShowingStepsProxy().ShowInTurn(() =>
        {
            if (HasDailyReward)
                SendNotification(ShowLongTermOfferInfo);
        }, isOwed: true);
    }

    /// <summary>Notes that the player has seen the offer; it comes by itself once in a run.</summary>
    public void SetInfoShown() => _infoWasShown = true;

    public override void OnRegister() => facade.RegisterMediator(new LongTermOfferMediator(this, facade));

    public override void OnRemove() => facade.RemoveMediatorIfExists(LongTermOfferMediator.Name);

    protected override Data GetDefault() => new();

    protected override void FitTimes(Data record, ClockChange change)
    {
        if (record.ended is { } ended && !IsInProgress
            && change.TakesBackEnd(StartOfDay(ended.startDate).PlusHours(24 * (1 + ended.longTermOfferConfig?.days ?? 0))))
            SaveStateDataConverter.Copy(ended, record);
        record.startDate = change.NotAhead(record.startDate);
        record.lastClaimedDailyReward = change.LastTaken(StartOfDay(record.lastClaimedDailyReward));
    }

    private void Store(Config? offer)
    {
        _chosen = offer;
        var last = proxyData;
        // The days that were paid for belonged to the last offer; a longer one must not go on with them.
        data = new Data { longTermOfferConfig = offer, longTermOfferHasConfig = offer != null, ended = last.startDate == default ? last.ended : last };
        if (last.startDate != default)
            last.ended = null;
        Save();
        SendNotification(SynchronizationRequestConfig.SynchronizeGameState, SynchronizationRequestConfig.Important());
    }

    private DateTime DayOf(DateTime utc) => TimeZoneInfo.ConvertTimeFromUtc(utc, facade.host.Clock.LocalTimeZone).Date;

    private DateTime StartOfDay(DateTime utc) => utc == default ? utc : facade.host.Clock.LocalTimeZone.GetStartOfDay(utc);

    private async Task LoadWindows()
    {
        if (!facade.GetABTestsProxy().Get<LongTermOfferAbTest>().IsAvailable() && Offer == null)
            return;
        await facade.LoadWindow("UILongTermOfferRewardWindow", UILongTermOfferRewardWindowMediator.Name);
        await facade.LoadWindow("UILongTermOfferInfoWindow", UILongTermOfferInfoWindowMediator.Name);
    }

    public sealed class Config : ISoldRecord
    {
        public int minChaptersPlayed;

        /// <summary>The offer is for players who have never paid more, in US dollars.</summary>
        public float maxPayment;

        public int days;
        public int reward;
        public int dailyReward;

        /// <summary>A percentage that is shown.</summary>
        public int maxBonus;

        public string? sku;

        public IEnumerable<string?> FindSlips() =>
            [Slip.OfProduct(sku), Slip.OfDays(days), Slip.OfAmount(reward), Slip.OfAmount(dailyReward)];

        public string? FindOverprice() => Slip.OfPrice(sku, OfferGoods.Of(reward + (days * dailyReward), keys: 0));
    }

    public sealed class Data : IGiftsRecord
    {
        [SaveStateProperty]
        public bool longTermOfferHasConfig;

        [SaveStateProperty]
        public Config? longTermOfferConfig;

        /// <summary>Where the days lie can change with the clock; how many were sold does not.</summary>
        [SaveStateProperty("long_term_offer_collected_days")]
        public int collectedDays;

        [SaveStateProperty("long_term_offer_start_date")]
        private long _startDate;

        [SaveStateProperty("long_term_offer_last_claimed_daily_reward")]
        private long _lastClaimedDailyReward;

        /// <summary>The days that were paid for last, if another offer has taken their place: the clock may have been ahead.</summary>
        [SaveStateProperty("long_term_offer_ended")]
        public Data? ended;

        public DateTime startDate
        {
            get => _startDate.ToUtcDate();
            set => _startDate = value.Ticks;
        }

        public DateTime lastClaimedDailyReward
        {
            get => _lastClaimedDailyReward.ToUtcDate();
            set => _lastClaimedDailyReward = value.Ticks;
        }

        public void Add(IGiftsRecord other)
        {
            var theirs = (Data)other;
            // The offer may have been bought anew on one of them.
            if (theirs._startDate != _startDate)
                return;
            collectedDays = Math.Max(collectedDays, theirs.collectedDays);
            _lastClaimedDailyReward = Math.Max(_lastClaimedDailyReward, theirs._lastClaimedDailyReward);
        }
    }
}
