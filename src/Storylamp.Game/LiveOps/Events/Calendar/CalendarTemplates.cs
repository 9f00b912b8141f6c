using Template = Storylamp.Game.LiveOps.Events.CalendarConfig.Template;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>Chooses the calendar's look by the date.</summary>
internal static class CalendarTemplates
{
    public const string Default = "Autumn";

    /// <summary>
    /// Of the looks that have begun this year the last one holds, or else the one that last year ended with. One with a
    /// length, such as a festival, is not replaced while it lasts.
    /// </summary>
    public static string NameOn(DateTime date, IEnumerable<Template> templates)
    {
        var sorted = templates
            .Where(template => template is { startMonth: >= 1 and <= 12, startDay: >= 1 and <= 31 })
            .OrderBy(template => template.startMonth).ThenBy(template => template.startDay).ThenBy(template => template.length)
            .ToList();
        var current = sorted.FindLast(template => template.length < 0 || IsRunning(template, date, date.Year - 1));
        foreach (var template in sorted.TakeWhile(template => StartIn(template, date.Year) <= date.Date))
        {
            if (template.length < 0 ? current is not { length: > 0 } : IsRunning(template, date, date.Year))
                current = template;
        }
        return current is { name.Length: > 0 } ? current.name : Default;
    }

    private static bool IsRunning(Template template, DateTime date, int year) =>
        (date - StartIn(template, year)).Days < template.length;

    /// <summary>A day that the month lacks, such as the 29th of February, is its last one.</summary>
    private static DateTime StartIn(Template template, int year) => new(
        year, template.startMonth, Math.Min(template.startDay, DateTime.DaysInMonth(year, template.startMonth)), 0, 0, 0, DateTimeKind.Utc);
}
