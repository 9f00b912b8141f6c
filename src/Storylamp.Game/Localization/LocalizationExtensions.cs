using System.Globalization;

namespace Storylamp.Game.Localization;

/// <summary>From keys to texts, and texts in the manner of the player's language.</summary>
public static class LocalizationExtensions
{
    private static readonly string[] TimerUnits = ["#timer_days", "#timer_hours", "#timer_minutes", "#timer_seconds"];

    /// <summary>The text of a key such as "#warning" in the player's language; empty when there is none.</summary>
    public static string ToLocalized(this string key, IFacade facade) =>
        facade.GetLocalizationProxy().GetLocalizedStringOrEmpty(key);

    public static string ConvertNewLinesFromHtml(this string text) => text.Replace("<br>", "\n");

    /// <summary>The culture of the player's language; the invariant one as long as there is none.</summary>
    public static CultureInfo GetCurrentCultureInfo(this IFacade facade) =>
        facade.FindLocalizationProxy()?.GetCurrentCultureInfo() ?? CultureInfo.InvariantCulture;

    public static string ToUpperUsingCurrentCulture(this string text, IFacade facade) =>
        text.ToUpper(facade.GetCurrentCultureInfo());

    public static string ToLowerUsingCurrentCulture(this string text, IFacade facade) =>
        text.ToLower(facade.GetCurrentCultureInfo());

    /// <summary>Several things one after another, as "15 diamonds, 1 key", with the comma of the player's language.</summary>
    public static string JoinAsList(this IEnumerable<string?> parts, IFacade facade) =>
        string.Join(LocalizationUtililty.IsArabic(facade.GetLocalizationProxy().GetCurrentLanguageCode()) ? "، " : ", ", parts);

    /// <inheritdoc cref="TimerTexts.ConvertToTestableTimerText"/>
    public static string ConvertToLocalizedTimerText(
        this TimeSpan timeSpan, IFacade facade, int minCounters = 1, int maxCounters = 4, bool zerofill = false) =>
        timeSpan.ConvertToTestableTimerText(
            [.. TimerUnits.Select(key => key.ToLocalized(facade))], minCounters, maxCounters, zerofill);
}
