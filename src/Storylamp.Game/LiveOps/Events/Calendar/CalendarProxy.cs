using Storylamp.Game.Ads;
using Storylamp.Game.Analytics;
using Storylamp.Game.Economy;
using Storylamp.Game.Lobby;
using Storylamp.Game.Operator;
using Storylamp.Game.Sync;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>
/// A gift for each day of the month, in UTC. A missed one comes back for a video, one each day. What was opened and not taken
/// by the end of the month is given all the same. It is there while the operator broadcasts what it holds.
/// </summary>
public sealed class CalendarProxy : StorageFileProxy<CalendarStateVO>
{
    public const string Name = "CalendarProxy";
    public const string Placement = "Calendar";
    public const string CalendarMonthStarted = "CalendarMonthStarted";

    /// <summary>Sent with the day whose gift was taken, or came back.</summary>
    public const string CalendarRewardStateChanged = "CalendarRewardStateChanged";

    /// <summary>Sent with the date of the gift.</summary>
    public const string CalendarAnalyticsRewardClaimed = "CalendarAnalyticsRewardClaimed";

    private const string Source = "advent_calendar";

    private CalendarConfig? _config;

    /// <summary>Whether the calendar is the last known one, since the server did not answer.</summary>
    private bool _isLastKnown;

    public CalendarProxy(IFacade facade)
        : base(Name, facade)
    {
        LoadOrReset();
        facade.GetLobbyLoadingStepsProxy().Join(LobbyLoadingStep.Calendar, _ => Initialize());
    }

    public bool isReady => _config != null;

    /// <summary>The name of today's look; null while there is no calendar.</summary>
    public string? template => _config?.GetTemplateName(today);

    public DateTime today => Now.Date;

    public TimeSpan timeToNextDay => today.AddDays(1) - Now;

    /// <summary>How long until another missed day can be opened; the next day in UTC brings a new chance.</summary>
    public TimeSpan adsLeftTime => proxyData.adsDate.Date - Now + TimeSpan.FromDays(1);

    public bool adsAvailable => !adsLeftTime.IsPositive();

    /// <summary>How much of the waiting is over, from 0 to 1.</summary>
    public double adsElapsedTimeNormalized => Math.Clamp(1 - adsLeftTime / TimeSpan.FromDays(1), 0, 1);

    /// <summary>Whether the month is still to be announced.</summary>
    public bool needToShowPromo
    {
        get => proxyData.needShowPromo;
        set
        {
            proxyData.needShowPromo = value;
            Save();
        }
    }

    protected override string _savePath => GetPath("clndr");

    private DateTime Now => facade.GetTimeServerProxy().GetUtcDateNow();

    /// <summary>Reads what the operator broadcasts; the first calendar of the server's that can be read holds until the game ends.</summary>
    public void Initialize()
    {
        var isKnown = facade.GetBroadcastsProxy().AreKnown;
        if (_isLastKnown && isKnown)
            _config = null;
        _isLastKnown = !isKnown;
        if (isReady || facade.GetBroadcastsProxy().GetBroadcasts(CalendarConfig.BroadcastType).FirstOrDefault() is not { } broadcast
            || !broadcast.TryParsePayload<CalendarConfig>(out var config))
            return;
        SetConfig(config);
    }

    public void SetConfig(CalendarConfig config) => _config = config;

    public CalendarRewardState GetRewardState(int day) =>
        proxyData.IsRewarded(day) ? CalendarRewardState.Claimed
        : GetReward(day).Length == 0 ? CalendarRewardState.Empty
        : day == today.Day || proxyData.IsAvailable(day) ? CalendarRewardState.Available
        : day > today.Day ? CalendarRewardState.Pending
        : CalendarRewardState.Missed;

    public bool IsSpecial(int day) => !proxyData.IsRewarded(day) && _config?.IsSpecial(GetDate(day)) == true;

    /// <summary>That day of the month that the calendar shows.</summary>
    public DateTime GetDate(int day) => proxyData.date.Date.AddDays(day - proxyData.date.Day);

    /// <summary>What the day brings, or what it has brought.</summary>
    public PurchaseItemVO[] GetReward(int day) =>
        proxyData.IsRewarded(day) ? proxyData.GetReward(day) : _config?.GetReward(GetDate(day)) ?? [];

    /// <summary>The first date after a day, and after today, on which there is a gift; null when there is none in a year.</summary>
    public DateTime? FindNextGift(int day) => Enumerable.Range(1, 366).Select(days => GetDate(Math.Max(day, today.Day)).AddDays(days))
        .Cast<DateTime?>().FirstOrDefault(date => _config?.GetReward(date!.Value).Length > 0);

    /// <summary>The first day that is over and whose gift was not taken.</summary>
    public bool TryGetFirstMissedDay(out int day)
    {
        day = Enumerable.Range(1, today.Day).FirstOrDefault(day => GetRewardState(day) == CalendarRewardState.Missed);
        return day != 0;
    }

    /// <summary>Gives the player the day's gift and tells what it was; null when it is not due.</summary>
    public PurchaseItemVO[]? ClaimReward(int day)
    {
        if (GetRewardState(day) != CalendarRewardState.Available)
            return null;
        var items = GetReward(day);
        facade.ChangeTogether(() =>
        {
            for (var i = 0; i < items.Length; i++)
                items[i].ClaimOnce(facade, Source, AddCurrencyObjectId.Calendar, CurrencyTrackingProxy.NameGift(GetDate(day), $"{Source} {i}"));
            proxyData.SetRewarded(day, items);
            Save();
        });
        SendNotification(SynchronizationRequestConfig.SynchronizeGameState, SynchronizationRequestConfig.Important());
        SendNotification(CalendarRewardStateChanged, day);
        SendNotification(CalendarAnalyticsRewardClaimed, GetDate(day));
        return items;
    }

    /// <summary>A gift that was scratched free waits for the player, also when its day is over.</summary>
    public void KeepAvailable(int day)
    {
        proxyData.SetAvailable(day);
        Save();
    }

    /// <summary>Shows a video that brings a missed day back.</summary>
    public void SetAvailable(int day)
    {
        if (GetRewardState(day) != CalendarRewardState.Missed)
            return;
        var date = GetDate(day);
        facade.WatchVideo(result =>
        {
            // The progress of another device may have brought another month while the video ran.
            if (!result.IsEarned(facade) || GetDate(day) != date)
                return;
            proxyData.adsDate = Now;
            proxyData.SetAvailable(day);
            Save();
            SendNotification(CalendarRewardStateChanged, day);
        }, Placement);
    }

    /// <summary>Remembers the look in which the player has seen the month announced.</summary>
    public void SetTemplate(DateTime date)
    {
        proxyData.template = _config?.GetTemplateName(date) ?? "";
        Save();
    }

    /// <summary>Begins the month anew when there is another one than the last time.</summary>
    public void ResetMonthIfNeeded()
    {
        if (EqualsMonth(proxyData.date, today))
            return;
        GiveAllThatWaits();
        needToShowPromo = proxyData.TurnTo(Now);
        SendNotification(CalendarMonthStarted);
        SendNotification(SynchronizationRequestConfig.SynchronizeGameState, SynchronizationRequestConfig.Important());
    }

    public static bool EqualsMonth(DateTime a, DateTime b) => (a.Year, a.Month) == (b.Year, b.Month);

    protected override CalendarStateVO GetDefault() => new();

    protected override void FitTimes(CalendarStateVO record, ClockChange change) =>
        record.adsDate = change.LastTaken(record.adsDate.Date);

    private void GiveAllThatWaits()
    {
        var items = proxyData.FindWaitingDays().SelectMany(day => ClaimReward(day) ?? [])
            .GroupBy(item => item.type, item => item.amount)
            .Select(kind => new PurchaseItemVO(kind.Key, kind.Sum())).ToList();
        if (items.Count > 0)
        {
            facade.GetAfterShowingStepsProxy().ShowInTurn(
                () => SendNotification(UIPurchaseCompletedWindowDefaultMediator.FreeItemsAdded, items), isOwed: true);
        }
    }
}
