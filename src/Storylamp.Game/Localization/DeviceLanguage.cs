/*
 * Turns the UI culture of the system into a SystemLanguage, read anew each time Current is asked.
 */
using System.Globalization;

namespace Storylamp.Game.Localization;

/// <summary>The language that the player's system speaks.</summary>
public static class DeviceLanguage
{
    public static SystemLanguage Current => Of(CultureInfo.CurrentUICulture);

    /// <summary>
    /// Only the two-letter code matters, so "nn-NO" gives "nn" and Norwegian. The codes named here
    /// win; others are searched for among the mapping's values, and one without a match gives
    /// Unknown.
    /// </summary>
    public static SystemLanguage Of(CultureInfo culture) => culture.TwoLetterISOLanguageName switch
    {
        "be" => SystemLanguage.Belarusian,
        "uk" => SystemLanguage.Ukrainian,
        "hi" => SystemLanguage.Hindi,
        "nb" or "nn" => SystemLanguage.Norwegian,
        "hr" or "bs" => SystemLanguage.SerboCroatian,
        var code => LocalizationUtililty.SystemLanguageToIsoMapping
            .Where(pair => pair.Key != SystemLanguage.Unknown && pair.Value == code)
            .Select(pair => pair.Key)
            .FirstOrDefault(SystemLanguage.Unknown),
    };
}
