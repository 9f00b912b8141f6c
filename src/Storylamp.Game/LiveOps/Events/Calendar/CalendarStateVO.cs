using Storylamp.Game.Economy;
using Storylamp.Game.Sync;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>What the player has taken from this month's calendar.</summary>
public sealed class CalendarStateVO : IGiftsRecord
{
    /// <summary>So many months are remembered beside the one that runs, for a clock that was wrong.</summary>
    private const int KeptMonths = 3;

    [SaveStateProperty("calendar_date")]
    private long _date;

    [SaveStateProperty("calendar_ads_date")]
    private long _adsDate;

    [SaveStateProperty("calendar_available_days")]
    private List<int> _availableDays = [];

    [SaveStateProperty("calendar_rewarded_days")]
    private List<RewardedDay> _rewardedDays = [];

    [SaveStateProperty("calendar_last_month")]
    private Month? _lastMonth;

    [SaveStateProperty("calendar_template")]
    public string template = "";

    [SaveStateProperty("calendar_needs_to_show_promo")]
    public bool needShowPromo;

    /// <summary>When the month was begun.</summary>
    public DateTime date
    {
        get => _date.ToUtcDate();
        set => _date = value.Ticks;
    }

    /// <summary>When a missed day was last opened again by a video.</summary>
    public DateTime adsDate
    {
        get => _adsDate.ToUtcDate();
        set => _adsDate = value.Ticks;
    }

    /// <summary>A day that a video has brought back would be missed again.</summary>
    public string Worth => string.Join(' ', FindWaitingDays().Order());

    private Month Current => new() { date = _date, availableDays = _availableDays, rewardedDays = _rewardedDays, before = _lastMonth };

    public bool IsRewarded(int day) => Current.IsRewarded(day);

    /// <summary>Whether the day's gift can be taken at any time: it was scratched free, or opened again.</summary>
    public bool IsAvailable(int day) => _availableDays.Contains(day);

    /// <summary>What was given on a day that is rewarded, whatever the calendar promises now.</summary>
    public PurchaseItemVO[] GetReward(int day) => _rewardedDays.Find(rewarded => rewarded.day == day)!.items;

    public void SetRewarded(int day, PurchaseItemVO[] items)
    {
        if (!IsRewarded(day))
            _rewardedDays.Add(new RewardedDay { day = day, items = items });
    }

    public void SetAvailable(int day) => _availableDays.AddIfNotPresent(day);

    /// <summary>The days whose gifts can be taken at any time, and were not.</summary>
    public List<int> FindWaitingDays() => _availableDays.FindAll(day => !IsRewarded(day));

    /// <summary>Begins another month, or goes on with one of the last, if only the clock was wrong.</summary>
    /// <returns>Whether the month is new to the player.</returns>
    public bool TurnTo(DateTime now)
    {
        var left = Current;
        List<Month> others = [left];
        for (var month = _lastMonth; month != null; month = month.before)
            others.Add(month);
        var known = others.Find(month => CalendarProxy.EqualsMonth(month.date.ToUtcDate(), now));
        others = [.. others.Where(month => month != known).Take(KeptMonths)];
        for (var i = 0; i < others.Count; i++)
            others[i].before = others.ElementAtOrDefault(i + 1);
        _lastMonth = left;
        (_availableDays, _rewardedDays) = known == null ? ([], []) : (known.availableDays, known.rewardedDays);
        date = now;
        return known == null;
    }

    public void Add(IGiftsRecord other)
    {
        var theirs = (CalendarStateVO)other;
        if (!CalendarProxy.EqualsMonth(date, theirs.date))
        {
            var (ended, running) = date < theirs.date ? (Current, theirs.Current) : (theirs.Current, Current);
            // Gifts that still wait in a month that is over on the other device are given before the player goes on there.
            if (ended.availableDays.Exists(day => !ended.IsRewarded(day) && !running.WasRewarded(ended.date, day)))
                ended.before = running;
            else
                ended = running;
            (_date, _availableDays, _rewardedDays, _lastMonth) = (ended.date, ended.availableDays, ended.rewardedDays, ended.before);
        }
        else
        {
            theirs._availableDays.ForEach(SetAvailable);
            theirs._rewardedDays.ForEach(rewarded => SetRewarded(rewarded.day, rewarded.items));
        }
        _adsDate = Math.Max(_adsDate, theirs._adsDate);
    }

    public sealed class Month
    {
        public long date;
        public List<int> availableDays = [];
        public List<RewardedDay> rewardedDays = [];

        /// <summary>The month in which the player was before this one.</summary>
        public Month? before;

        public bool IsRewarded(int day) => rewardedDays.Exists(rewarded => rewarded.day == day);

        /// <summary>Whether a day's gift was taken in one of the months before this one.</summary>
        public bool WasRewarded(long month, int day) =>
            before != null && ((CalendarProxy.EqualsMonth(before.date.ToUtcDate(), month.ToUtcDate()) && before.IsRewarded(day)) || before.WasRewarded(month, day));
    }

    public sealed class RewardedDay
    {
        public int day;
        public PurchaseItemVO[] items = [];
    }
}
