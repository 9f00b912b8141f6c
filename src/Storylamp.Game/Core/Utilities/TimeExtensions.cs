using System.Globalization;

namespace Storylamp.Game.Core;

/// <summary>Instants and dates. Nothing here converts between local time and UTC.</summary>
public static class TimeExtensions
{
    public static readonly DateTime Epoch = DateTime.UnixEpoch;

    public static DateTime FromUnixTimeSeconds(this long unixTime) => Epoch.AddSeconds(unixTime);

    /// <summary>Whole seconds since <see cref="Epoch"/>, a half going to the even neighbour.</summary>
    public static long ToUnixTimeSeconds(this DateTime dateTime) => (long)Math.Round((dateTime - Epoch).TotalSeconds);

    public static long ToUnixTimeMilliseconds(this DateTime dateTime) =>
        (dateTime - Epoch).Ticks / TimeSpan.TicksPerMillisecond;

    public static DateTime UnixMillisecondsToUtcDateTime(this long unixTimeMilliseconds) =>
        Epoch.AddTicks(checked(unixTimeMilliseconds * TimeSpan.TicksPerMillisecond));

    /// <summary>An instant that was stored as ticks; the default for a number that cannot be one.</summary>
    public static DateTime ToUtcDate(this long ticks) =>
        ticks >= 0 && ticks <= DateTime.MaxValue.Ticks ? new DateTime(ticks, DateTimeKind.Utc) : default;

    /// <summary>The end of a time that somebody has set, however long: one that goes beyond all dates never ends.</summary>
    public static DateTime PlusHours(this DateTime start, double hours)
    {
        var ticks = start.Ticks + hours * TimeSpan.TicksPerHour;
        return ticks >= DateTime.MaxValue.Ticks ? DateTime.MaxValue : ticks > 0 ? start.AddHours(hours) : DateTime.MinValue;
    }

    /// <summary>When the day began there, or the one that comes so many days later; all in UTC.</summary>
    public static DateTime GetStartOfDay(this TimeZoneInfo zone, DateTime utc, int daysLater = 0)
    {
        var midnight = TimeZoneInfo.ConvertTimeFromUtc(utc, zone).Date.AddDays(daysLater);
        // In some countries summer time begins at midnight, and the day at one.
        return TimeZoneInfo.ConvertTimeToUtc(zone.IsInvalidTime(midnight) ? midnight.AddHours(1) : midnight, zone);
    }

    public static DateTime GetDayDate(this DateTime dateTime) => dateTime.Date;

    public static bool IsPositive(this TimeSpan timeSpan) => timeSpan > TimeSpan.Zero;

    public static string ToShortDateStringCultureIndependent(this DateTime dateTime) =>
        dateTime.ToString("dd.MM.yyyy", CultureInfo.InvariantCulture);

    /// <summary>
    /// Moves a moment into a daily window of whole hours, to its next beginning when it lies outside. The window may run
    /// past midnight, such as 20 to 8.
    /// </summary>
    public static DateTime CorrectToAllowedHours(this DateTime date, int minHours, int maxHours)
    {
        var isInsideOneDay = minHours < maxHours;
        var isAllowed = isInsideOneDay
            ? date.Hour >= minHours && date.Hour < maxHours
            : date.Hour >= minHours || date.Hour < maxHours;
        if (isAllowed)
            return date;
        var day = isInsideOneDay && date.Hour >= maxHours ? date.Date.AddDays(1) : date.Date;
        return day.AddHours(minHours);
    }
}
