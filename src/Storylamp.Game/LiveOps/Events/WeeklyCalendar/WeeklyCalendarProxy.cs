using Storylamp.Engine.Records;
using Storylamp.Game.Analytics;
using Storylamp.Game.Books;
using Storylamp.Game.Economy;
using Storylamp.Game.Lobby;
using Storylamp.Game.Operator;
using Storylamp.Game.Sync;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>
/// Six gifts and a book for the first week of a new player. A gift waits until it is taken; the next one comes with the
/// next day in UTC.
/// </summary>
public sealed class WeeklyCalendarProxy : StorageFileProxy<WeeklyCalendarProxy.Data>
{
    public const string Name = "WeeklyCalendarProxy";
    public const string LogChannel = Name;
    public const string ConfigKey = "weekly_calendar";
    public const string OnDeactivated = Name + ".onDeactivated";
    public const string OnDataChanged = Name + ".OnDataChanged";

    /// <summary>Sent each second while the next gift is awaited.</summary>
    public const string OnTimerChanged = Name + ".OnTimerChanged";

    private const int DailyGifts = 6;
    private const string Source = "weekly_calendar";
    private const AddCurrencyObjectId ObjectId = AddCurrencyObjectId.WeeklyCalendar;

    public WeeklyCalendarProxy(IFacade facade)
        : base(Name, facade)
    {
        LoadOrReset();
        facade.GetAfterShowingStepsProxy().Join(AfterShowingStep.WeeklyCalendar, source => new WeeklyCalendarInLobby(facade).Run(source));
    }

    public enum ExclusiveState
    {
        /// <summary>The book is not in the catalogue of the player's language.</summary>
        NotExists = 0,
        Received = 1,
        NotReceived = 2,
    }

    public bool isActive => proxyData.isActive;

    public DateTime activationDate => proxyData.activationDateTicks.ToUtcDate();

    public bool hasAvailableGift => nextGiftTimer == TimeSpan.Zero;

    public Gift[] gifts => proxyData.config.gifts;

    public int receivedGiftsCounter => proxyData.receivedGiftsCounter;

    /// <summary>The diamonds for whom the book is no gift: its price, or the operator's amount if it is not sold to the player.</summary>
    public int diamondsInsteadOfExclusive => exclusiveBookDataVoOrNull?.bookManifest is { isSold: true } book
        ? book.diamondsPrice
        : proxyData.config.rewardForUnsupportedLocales;

    public LobbyBookDataVO? exclusiveBookDataVoOrNull { get; private set; }

    /// <summary>How long until the next gift; zero when it is there.</summary>
    public TimeSpan nextGiftTimer { get; private set; }

    protected override string _savePath => GetPath("wcp");

    private DateTime Now => facade.GetTimeServerProxy().GetUtcDateNow();

    /// <summary>Whether the week ends with this book.</summary>
    public bool Promises(string fullBookId) => isActive && proxyData.config.exclusive == fullBookId;

    /// <summary>Begins the week if the operator has set one up. The player has this one chance, whenever it comes.</summary>
    /// <returns>Whether the chance was now.</returns>
    public bool TryToActivateOnce()
    {
        var player = facade.GetPlayerPlaythroughProgressProxy();
        if (player.IsPromoWindowViewed(Name) || proxyData.activationDateTicks != 0)
            return false;
        TryToActivate();
        player.SetPromoWindowViewed(Name);
        return true;
    }

    public void TryToActivate()
    {
        var config = facade.GetRemoteConfigControllerMediator().GetObjectFromRemoteConfig<Config?>(ConfigKey, null);
        if (config == null)
            return;
        var now = Now.Ticks;
        data = new Data { isActive = true, config = config, activationDateTicks = now, nextGiftDateTicks = now };
        SaveAndSynchronize();
    }

    /// <summary>Called at each showing of the lobby, whose loading has made new records of the books.</summary>
    public void Initialize()
    {
        RefreshNextGiftTimer();
        exclusiveBookDataVoOrNull = facade.GetLoadedLobbyBooksProxy().GetDataForBookIdOrNull(proxyData.config.exclusive);
    }

    public void OnOneSecondHasPassed()
    {
        var wasAvailable = hasAvailableGift;
        RefreshNextGiftTimer();
        if (wasAvailable != hasAvailableGift)
            SendNotification(OnDataChanged);
        else if (!hasAvailableGift)
            SendNotification(OnTimerChanged);
    }

    /// <summary>Takes the gift that is due; without one nothing happens.</summary>
    public void ReceiveCurrentGift()
    {
        RefreshNextGiftTimer();
        if (!isActive || !hasAvailableGift)
            return;
        if (receivedGiftsCounter < DailyGifts)
            ReceiveDailyGift();
        else
            ReceiveExclusiveOrDiamonds();
    }

    /// <summary>The window opens by itself once a day at most.</summary>
    public bool ShouldToShowWindowOnStartup() =>
        isActive && proxyData.lastWindowAutoShowTicks.ToUtcDate().Date != Now.Date;

    public void RefreshLastWindowAutoShowTicks()
    {
        proxyData.lastWindowAutoShowTicks = Now.Ticks;
        SaveAndSynchronize();
    }

    public bool CheckIfExclusiveIsAvailableToReceive() => receivedGiftsCounter == DailyGifts && hasAvailableGift;

    public ExclusiveState GetExclusiveState()
    {
        if (exclusiveBookDataVoOrNull is not { } book)
            return ExclusiveState.NotExists;
        return facade.GetPremiumContentSaveDataProxy().IsChapterAlreadyBought(book.GetFullId(), book.chapterProgress.chapterNumber)
            ? ExclusiveState.Received
            : ExclusiveState.NotReceived;
    }

    protected override Data GetDefault() => new();

    protected override void FitTimes(Data record, ClockChange change)
    {
        record.activationDateTicks = change.NotAhead(record.activationDateTicks.ToUtcDate()).Ticks;
        var next = record.nextGiftDateTicks.ToUtcDate();
        record.nextGiftDateTicks = (record.receivedGiftsCounter == 0 ? change.NotAhead(next) : change.NextTime(next, hours: 24)).Ticks;
    }

    protected override void Mend(Data record)
    {
        record.receivedGiftsCounter = Math.Clamp(record.receivedGiftsCounter, 0, DailyGifts);
        record.isActive &= RecordCheck.IsFine(record.config);
    }

    private static DateTime NextDay(DateTime time) => time.Date.AddDays(1);

    private void RefreshNextGiftTimer()
    {
        var left = proxyData.nextGiftDateTicks.ToUtcDate() - Now;
        nextGiftTimer = left.IsPositive() ? left : TimeSpan.Zero;
    }

    private void ReceiveDailyGift()
    {
        var gift = gifts[receivedGiftsCounter];
        if (gift.GetItem() is not { } item)
        {
            Ovrix.LogError("Unknown gift type", LogChannel);
            CountGift();
        }
        else
        {
            item.ClaimAndShow(facade, Source, ObjectId, CountGift, $"{Source} {receivedGiftsCounter}");
        }
        RefreshNextGiftTimer();
        SendNotification(OnDataChanged);

        void CountGift()
        {
            proxyData.nextGiftDateTicks = NextDay(Now).Ticks;
            proxyData.receivedGiftsCounter++;
            SaveAndSynchronize();
        }
    }

    private void ReceiveExclusiveOrDiamonds()
    {
        if (GetExclusiveState() != ExclusiveState.NotReceived)
        {
            new PurchaseItemVO(PurchaseItemVO.Type.Diamonds, diamondsInsteadOfExclusive)
                .ClaimAndShow(facade, Source, ObjectId, Deactivate, $"{Source} {receivedGiftsCounter}");
            return;
        }
        SendNotification(TryPlayingBookCommand.Name, new TryPlayingBookCommand.Config
        {
            fullBookId = exclusiveBookDataVoOrNull!.GetFullId(),
            isFree = true,
        });
        // The book may need a newer version of the game; it then waits until that is there.
        if (GetExclusiveState() == ExclusiveState.Received)
            Deactivate();
    }

    private void Deactivate()
    {
        proxyData.isActive = false;
        SaveAndSynchronize();
        SendNotification(OnDeactivated);
    }

    private void SaveAndSynchronize()
    {
        Save();
        SendNotification(SynchronizationRequestConfig.SynchronizeGameState, SynchronizationRequestConfig.Important());
    }

    public enum GiftType
    {
        Keys = 0,
        Diamonds = 1,
        OutfitTicket = 2,
        HaircutTicket = 3,
        ChoiceTicket = 4,
    }

    public sealed class Gift : ICheckedRecord
    {
        public GiftType type;
        public int amount;

        /// <summary>What the gift brings; null for a kind that is not known.</summary>
        public PurchaseItemVO? GetItem() => type switch
        {
            GiftType.Keys => new(PurchaseItemVO.Type.Keys, amount),
            GiftType.Diamonds => new(PurchaseItemVO.Type.Diamonds, amount),
            GiftType.OutfitTicket => new(PurchaseItemVO.Type.OutfitTickets, amount),
            GiftType.HaircutTicket => new(PurchaseItemVO.Type.HaircutTickets, amount),
            GiftType.ChoiceTicket => new(PurchaseItemVO.Type.ChoiceTickets, amount),
            _ => null,
        };

        public IEnumerable<string?> FindSlips() => [Slip.OfItems(GetItem() is { } item ? [item] : [])];
    }

    [OperatorValue("weekly_calendar", "Weekly calendar", "For new players only.")]
    public sealed class Config : ICheckedRecord
    {
        public Gift[] gifts = [];

        /// <summary>The full id of the book that ends the week.</summary>
        public string exclusive = "";

        /// <summary>Diamonds for those in whose language the book does not exist.</summary>
        public int rewardForUnsupportedLocales;

        public IEnumerable<string?> FindSlips() =>
        [
            Slip.If(gifts.Length != DailyGifts, $"there must be {DailyGifts} gifts, not {gifts.Length} (gifts)"),
            Slip.If(exclusive.Length == 0, "there is no book (exclusive)"), Slip.OfAmount(rewardForUnsupportedLocales),
        ];
    }

    public sealed class Data : IGiftsRecord
    {
        [SaveStateProperty("weeklyCalendarIsActive")]
        public bool isActive;

        [SaveStateProperty("weeklyCalendarActivationDateTicks")]
        public long activationDateTicks;

        [SaveStateProperty("weeklyCalendarNextGiftTicks")]
        public long nextGiftDateTicks;

        [SaveStateProperty("weeklyCalendarReceivedGiftsCounter")]
        public int receivedGiftsCounter;

        [SaveStateProperty("weeklyCalendarConfig")]
        public Config config = new();

        [SaveStateProperty("weeklyCalendarLastWindowAutoShowTicks")]
        public long lastWindowAutoShowTicks;

        public void Add(IGiftsRecord other)
        {
            var theirs = (Data)other;
            // Whoever began on a new device has had a week of their own there.
            if (theirs.activationDateTicks != activationDateTicks)
                return;
            isActive &= theirs.isActive;
            nextGiftDateTicks = Math.Max(nextGiftDateTicks, theirs.nextGiftDateTicks);
            receivedGiftsCounter = Math.Max(receivedGiftsCounter, theirs.receivedGiftsCounter);
        }
    }
}
