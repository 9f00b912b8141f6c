using Storylamp.Game.Economy;
using Storylamp.Game.Sync;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>What the player has taken from this month's calendar.</summary>
public sealed class CalendarStateVO
{
    [SaveStateProperty("calendar_date")]
    private long _date;

    [SaveStateProperty("calendar_ads_date")]
    private long _adsDate;

    [SaveStateProperty("calendar_available_days")]
    private List<int> _availableDays = [];

    [SaveStateProperty("calendar_rewarded_days")]
    private List<RewardedDay> _rewardedDays = [];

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

    public List<int> availableDays => _availableDays;

    public List<RewardedDay> rewardedDays => _rewardedDays;

    public sealed class RewardedDay
    {
        public int day;
        public PurchaseItemVO[] items = [];
    }
}
