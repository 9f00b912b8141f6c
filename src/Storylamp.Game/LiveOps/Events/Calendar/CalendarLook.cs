using Storylamp.Game.Ui;

namespace Storylamp.Game.LiveOps.Events;

/// <summary>What the calendar looks like in a season; there is a set of its windows for each.</summary>
public sealed record CalendarLook(string Name)
{
    private static readonly CalendarLook[] All = [new("Winter"), new("Spring"), new("Summer"), new(CalendarTemplates.Default)];

    /// <summary>The look for a template's name, which is an operator's word: an unknown one gives the usual look.</summary>
    public static CalendarLook Of(string? template) => Array.Find(All, look => look.Name == template) ?? All[^1];

    public static bool Exists(string template) => Of(template).Name == template;

    internal static void AddWindowsTo(WindowTemplates windows)
    {
        foreach (var look in All)
        {
            windows.Register($"Calendar/{look.Name}/CalendarWindow", () => new CalendarWindow(look));
            windows.Register($"Calendar/{look.Name}/CalendarPromoIcon", () => new CalendarPromoIcon());
            windows.Register($"Calendar/{look.Name}/CalendarPromoWindow", () => new CalendarPromoWindow(look));
            windows.Register($"Calendar/{look.Name}/CalendarPromoMissedWindow", () => new CalendarPromoMissedWindow(look));
        }
    }
}
