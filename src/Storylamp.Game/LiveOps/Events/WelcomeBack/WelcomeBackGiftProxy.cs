using System.Globalization;
using Storylamp.Engine.Records;
using Storylamp.Game.Analytics;
using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Offers;
using Storylamp.Game.Lobby;
using Storylamp.Game.Localization;
using Storylamp.Game.Operator;
using Storylamp.Game.Platform;
using Storylamp.Game.Sync;
using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>
/// Greets players who were away for days with a gift, the larger the longer they stayed. Each start plans a reminder for
/// every gift anew, and so does who goes on playing in a game that stays open. The last reminder whose time has passed when the
/// player is there again tells which gift it is. It waits for the lobby, however long the player reads before.
/// </summary>
public sealed class WelcomeBackGiftProxy : StorageFileProxy<WelcomeBackGiftProxy.Data>
{
    public const string Name = "WelcomeBackGiftProxy";

    /// <summary>Sent with the number of the gift, counted from 1.</summary>
    public const string WelcomeBackBonusReceived = "WelcomeBackBonusReceived";

    private const string Source = "welcome_back_gift";

    /// <summary>Nobody is called by night: the hours of the player's day in which a reminder may come.</summary>
    private const int FirstHour = 12;

    private const int LastHour = 22;

    /// <summary>The reminders' ids, by gift.</summary>
    private static readonly int[] pushIdByTierIndex = [4, 5, 6, 7, 8, 9, 10];

    /// <summary>So long is a plan as good as new.</summary>
    private static readonly TimeSpan Freshness = TimeSpan.FromHours(1);

    private readonly NotificationObserver _start;
    private readonly NotificationObserver _player;
    private DateTime _plannedAt;
    private bool _qeltIsLoggedIn;
    private bool _isPlaying;
    private bool _isGreeting;

    public WelcomeBackGiftProxy(IFacade facade)
        : base(Name, facade)
    {
        LoadOrReset();
        facade.GetAfterShowingStepsProxy().Join(AfterShowingStep.WelcomeBackGift, GiveIfDue);
        // Some go on in a chapter from here, and close the game before they ever see the lobby.
        _start = new NotificationObserver(facade, OnSplashLoadingProgressChangedCommand.OnLobbyLoadingCompleted);
        _start.onNotificationReceived += _ =>
        {
            _isPlaying = true;
            RefreshIfReady();
        };
        _player = new NotificationObserver(facade, ApplicationEvents.ButtonClick);
        _player.onNotificationReceived += _ => OnPlayerIsThere();
    }

    /// <summary>The most gifts that there can be.</summary>
    public static int MaxTiers => pushIdByTierIndex.Length;

    /// <summary>What the player gets for coming back now; null when there is nothing.</summary>
    public IReadOnlyList<PurchaseItemVO>? currentRewards { get; private set; }

    public int currentTierIndex { get; private set; }

    protected override string _savePath => GetPath("wbg");

    public void OnQeltLoggedIn()
    {
        _qeltIsLoggedIn = true;
        RefreshIfReady();
    }

    /// <summary>
    /// A game that stays open, as it does while the computer sleeps, reminds its player, too. Whoever follows that finds the
    /// gift in the lobby.
    /// </summary>
    public Task Follow(QeltNotification notification) =>
        pushIdByTierIndex.Contains(notification.Id) ? GreetInLobby() : Task.CompletedTask;

    /// <summary>Finds the gift that is due by what was planned at an earlier start.</summary>
    public void RefreshCurrentRewards()
    {
        var due = FindDueTier();
        currentTierIndex = due ?? currentTierIndex;
        currentRewards = due is { } index ? proxyData.config!.tiers[index].GetRewards() : null;
    }

    /// <summary>Gives the gift, and forgets what was planned, so that it cannot come twice.</summary>
    public void AddRewards() => facade.ChangeTogether(() =>
    {
        var now = facade.GetTimeServerProxy().GetUtcDateNow();
        foreach (var reward in currentRewards!)
            reward.ClaimOnce(facade, Source, AddCurrencyObjectId.WelcomeBackGift, CurrencyTrackingProxy.NameGift(now, Source));
        proxyData.scheduledTiersDateTicks = null;
        proxyData.lastGiven = now;
        Save();
        SendNotification(WelcomeBackBonusReceived, currentTierIndex + 1);
        SendNotification(SynchronizationRequestConfig.SynchronizeGameState, SynchronizationRequestConfig.Important());
    });

    protected override Data GetDefault() => new();

    protected override void FitTimes(Data record, ClockChange change) => record.lastGiven = change.LastTaken(record.lastGiven);

    private async Task GiveIfDue(LobbySourceProxy.Source? source)
    {
        if (source == LobbySourceProxy.Source.Book || FindDueTier() == null)
            return;
        await facade.LoadWindow("UIWelcomeBackGiftWindow", UIWelcomeBackGiftWindowMediator.Name);
        facade.GetAfterShowingStepsProxy().ShowInTurn(GiveAndShow, isOwed: true);
    }

    /// <summary>The gift is given when the player sees it, or the counters would tell of it before.</summary>
    private void GiveAndShow()
    {
        RefreshCurrentRewards();
        if (currentRewards == null)
            return;
        AddRewards();
        RefreshIfReady();
        facade.GetUIWelcomeBackGiftWindowMediator().Show();
    }

    /// <summary>
    /// Where a server's clock was put right, nobody was away for that time. So it must have passed by the device's, too. And where
    /// the clock was ahead for a while, the player may have been away since the last gift only.
    /// </summary>
    private int? FindDueTier()
    {
        if (proxyData is not { config: { } config, scheduledTiersDateTicks: { } dates })
            return null;
        var time = facade.GetTimeServerProxy();
        var now = time.GetUtcDateNow().Ticks + Math.Min(0, time.deviceLead.Ticks - proxyData.deviceLeadTicks);
        // In spring, a day can have an hour less.
        var daysSinceGift = TimeSpan.FromTicks(now - proxyData.lastGiven.Ticks + TimeSpan.TicksPerHour).TotalDays;
        var index = config.tiers.Zip(dates, (tier, ticks) => ticks > 0 && ticks < now && tier.days <= daysSinceGift).ToList().LastIndexOf(true);
        return index >= 0 ? index : null;
    }

    private void OnPlayerIsThere()
    {
        if (!_qeltIsLoggedIn || !_isPlaying || facade.GetTimeServerProxy().GetUtcDateNow() - _plannedAt < Freshness)
            return;
        Refresh();
        if (FindDueTier() != null)
            facade.host.Loop.Start(GreetInLobby);
    }

    private async Task GreetInLobby()
    {
        if (_isGreeting)
            return;
        _isGreeting = true;
        var plan = proxyData.scheduledTiersDateTicks;
        await facade.host.Loop.Until(() => proxyData.scheduledTiersDateTicks != plan
            || (facade.GetAfterShowingStepsProxy().HaveRun && FindDueTier() != null));
        _isGreeting = false;
        if (proxyData.scheduledTiersDateTicks == plan)
            await GiveIfDue(null);
    }

    private void RefreshIfReady()
    {
        if (_qeltIsLoggedIn && _isPlaying)
            Refresh();
    }

    /// <summary>
    /// Plans the reminders from now on, by what the operators say today. While a gift waits, only those for larger ones begin anew:
    /// who plays meanwhile is not away.
    /// </summary>
    private void Refresh()
    {
        facade.GetQeltControllerMediator().RemovePendingNotifications(
            pushIdByTierIndex.Select(id => id.ToString(CultureInfo.InvariantCulture)));
        _plannedAt = facade.GetTimeServerProxy().GetUtcDateNow();
        if (FindDueTier() is { } due)
        {
            var (tiers, dates) = (proxyData.config!.tiers, proxyData.scheduledTiersDateTicks!);
            for (var i = due + 1; i < Math.Min(tiers.Length, dates.Count); i++)
                dates[i] = PlanReminder(tiers[i], i);
        }
        else
        {
            proxyData.config = facade.GetRemoteConfigControllerMediator().GetObjectFromRemoteConfig<Config?>("welcome_back_gift", null);
            proxyData.scheduledTiersDateTicks = proxyData.config?.tiers.Select(PlanReminder).ToList();
        }
        proxyData.deviceLeadTicks = facade.GetTimeServerProxy().deviceLead.Ticks;
        Save();
        SendNotification(SynchronizationRequestConfig.SynchronizeGameState, SynchronizationRequestConfig.Important());
    }

    private long PlanReminder(Tier tier, int index)
    {
        var date = GetNextPushDate(tier.days);
        var text = $"#welcome_back_push{Math.Min(index + 1, 3)}";
        SendNotification(SendLocalNotificationCommand.Name, new QeltNotification(
            pushIdByTierIndex[index], $"{text}_title".ToLocalized(facade), "", $"{text}_desc".ToLocalized(facade),
            QeltNotificationTrigger.TriggerWithTimeInterval(
                (long)(date - facade.GetTimeServerProxy().GetUtcDateNow()).TotalSeconds, facade.host.Clock)));
        return date.Ticks;
    }

    /// <summary>The instant, in UTC, at which the player may be reminded after so many days.</summary>
    private DateTime GetNextPushDate(float days)
    {
        var date = facade.GetTimeServerProxy().GetLocalDateNow().AddDays(days);
        if (date.Hour >= LastHour)
            date = date.Date.AddDays(1).AddHours(FirstHour);
        else if (date.Hour < FirstHour)
            date = date.Date.AddHours(FirstHour);
        return TimeZoneInfo.ConvertTimeToUtc(
            DateTime.SpecifyKind(date, DateTimeKind.Unspecified), facade.host.Loop.Clock.LocalTimeZone);
    }

    public sealed class Tier : ICheckedRecord
    {
        /// <summary>How long the player was away; may be a part of a day.</summary>
        public float days;

        public int outfitTickets;
        public int haircutTickets;
        public int choiceTickets;
        public int keys;
        public int diamonds;

        /// <summary>What there is to choose with comes first, and diamonds last.</summary>
        public IReadOnlyList<PurchaseItemVO> GetRewards() =>
            [.. OfferGoods.Of(0, 0, outfitTickets, haircutTickets, choiceTickets), .. OfferGoods.Of(0, keys), .. OfferGoods.Of(diamonds, 0)];

        public IEnumerable<string?> FindSlips() => [Slip.OfDays(days), Slip.OfItems(GetRewards())];
    }

    [OperatorValue("welcome_back_gift")]
    public sealed class Config : ICheckedRecord
    {
        public Tier[] tiers = [];

        public IEnumerable<string?> FindSlips() =>
        [
            Slip.If(tiers.Length is 0 || tiers.Length > MaxTiers, $"there can be 1 to {MaxTiers} gifts, not {tiers.Length} (tiers)"),
            Slip.OfOrder(tiers.Select(tier => tier.days), mayRepeat: true, nameof(tiers)),
        ];
    }

    public sealed class Data : IGiftsRecord
    {
        [SaveStateProperty("welcomeBackGiftScheduledTiersDateTicks")]
        public List<long>? scheduledTiersDateTicks;

        [SaveStateProperty("welcomeBackGiftConfig")]
        public Config? config;

        /// <summary>How far this device's clock was ahead of the server's when that was planned.</summary>
        public long deviceLeadTicks;

        /// <summary>When the player got the last gift. Where the clock goes back after it, that absence has had its gift.</summary>
        public DateTime lastGiven;

        /// <summary>Whoever was on one of the devices lately was not away.</summary>
        public void Add(IGiftsRecord other)
        {
            var theirs = (Data)other;
            if (theirs.scheduledTiersDateTicks is not { } dates)
                scheduledTiersDateTicks = [];
            else if (scheduledTiersDateTicks != null && dates.LastOrDefault() > scheduledTiersDateTicks.LastOrDefault())
                (scheduledTiersDateTicks, config) = (dates, theirs.config);
        }
    }
}
