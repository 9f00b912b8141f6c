/*
 * Turns a time span into countdown text, always with invariant formatting, so the player's culture
 * does not change the digits. The fixed layouts share one formatting helper; those without a day
 * field count days into the hours. The testable layout builds its text unit by unit and takes the
 * unit names from the caller.
 */
using System.Globalization;
using System.Text;

namespace Storylamp.Game.Core;

/// <summary>The texts of countdowns.</summary>
public static class TimerTexts
{
    private const int Counters = 4;

    public static string ConvertToShortTimerText(this TimeSpan timeSpan) =>
        Format("{0:D2}:{1:D2}:{2:D2}", TotalHours(timeSpan), timeSpan.Minutes, timeSpan.Seconds);

    public static string ConvertToDefaultTimerText(this TimeSpan timeSpan) =>
        Format("{0:D2} : {1:D2} : {2:D2}", TotalHours(timeSpan), timeSpan.Minutes, timeSpan.Seconds);

    public static string ConvertToExtendedTimerText(this TimeSpan timeSpan) =>
        Format("{0} d {1:D2} h {2:D2} m {3:D2} s", timeSpan.Days, timeSpan.Hours, timeSpan.Minutes, timeSpan.Seconds);

    public static string ConvertToTimerTextWithDaysAndHoursOnly(this TimeSpan timeSpan) =>
        Format("{0}d {1:D2}h", timeSpan.Days, timeSpan.Hours);

    /// <summary>
    /// Days, hours, minutes and seconds, each followed by its unit text. Leading zeros are left out, but the last
    /// <paramref name="minCounters"/> are always written; no more than <paramref name="maxCounters"/> are.
    /// </summary>
    public static string ConvertToTestableTimerText(
        this TimeSpan timeSpan, IReadOnlyList<string> texts, int minCounters = 1, int maxCounters = 4, bool zerofill = false)
    {
        // Ordered from the largest unit down; texts has to follow the same order.
        int[] counters = [timeSpan.Days, timeSpan.Hours, timeSpan.Minutes, timeSpan.Seconds];
        var text = new StringBuilder();
        var written = 0;
        for (var i = 0; i < Counters && written < maxCounters; i++)
        {
            // Only zeros before the first written unit are skipped. With units d, h, m, s, one
            // hour and five seconds give "1h 0m 5s", and an empty span still gives "0s".
            if (i < Counters - minCounters && written == 0 && counters[i] < 1)
                continue;
            if (written > 0)
                text.Append(' ');
            text.Append(counters[i].ToString(zerofill ? "D2" : "D", CultureInfo.InvariantCulture)).Append(texts[i]);
            written++;
        }
        return text.ToString();
    }

    /// <summary>
    /// 1 day and 2 hours give 26.
    /// </summary>
    private static int TotalHours(TimeSpan timeSpan) => (int)Math.Floor(timeSpan.TotalHours);

    private static string Format(string format, params object[] values) =>
        string.Format(CultureInfo.InvariantCulture, format, values);
}
