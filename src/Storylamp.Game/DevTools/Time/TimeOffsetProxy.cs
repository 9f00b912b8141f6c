using Storylamp.Engine.Records;
using Storylamp.Game.Server;

namespace Storylamp.Game.DevTools;

/// <summary>How far the game's clock is ahead of the real one, in the parts that a developer counts up and down.</summary>
public sealed class TimeOffsetProxy(IFacade facade) : Proxy(Name, facade)
{
    public const string Name = "TimeOffsetProxy";

    private const string KeepTimeOffsetBetweenLaunchesPrefsKey = "Ovrix.KeepTimeOffsetBetweenLaunches";
    private const string TimeOffsetDaysPrefsKey = "Ovrix.TimeOffsetDays";
    private const string TimeOffsetHoursPrefsKey = "Ovrix.TimeOffsetHours";
    private const string TimeOffsetMinutesPrefsKey = "Ovrix.TimeOffsetMinutes";

    public int days { get; private set; }

    public int hours { get; private set; }

    public int minutes { get; private set; }

    public TimeSpan offset => new(days, hours, minutes, 0);

    /// <summary>Whether the next start begins with the same offset.</summary>
    public bool isKept
    {
        get => preferences.GetInt(KeepTimeOffsetBetweenLaunchesPrefsKey) != 0;
        set => preferences.Set(KeepTimeOffsetBetweenLaunchesPrefsKey, value ? 1 : 0);
    }

    private Preferences preferences => facade.host.Preferences;

    /// <summary>Takes up the offset of the last start, if it was to be kept.</summary>
    public void Restore()
    {
        int Part(string key) => isKept ? preferences.GetInt(key) : 0;
        Set(Part(TimeOffsetDaysPrefsKey), Part(TimeOffsetHoursPrefsKey), Part(TimeOffsetMinutesPrefsKey));
    }

    public void Set(TimeSpan later) => Set(later.Days, later.Hours, later.Minutes);

    /// <summary>Each part counts by itself and may be negative: a day less three hours is 21 hours.</summary>
    public void Set(int days, int hours, int minutes)
    {
        (this.days, this.hours, this.minutes) = (days, hours, minutes);
        facade.GetTimeServerProxy().debugTimeOffset = offset;
        preferences.Set(TimeOffsetDaysPrefsKey, days);
        preferences.Set(TimeOffsetHoursPrefsKey, hours);
        preferences.Set(TimeOffsetMinutesPrefsKey, minutes);
    }
}
