/*
 * Turns the device's language into a text code and codes into languages, cultures and script
 * traits. At start the device's language becomes a code, GetSuitableLanguageOrDefault narrows a
 * wanted code to the offered ones, and GetCultureInfoOrInvariant finds the culture for the result.
 * Input without a match ends in English, or in the invariant culture where a culture is asked for.
 * The tables are filled once and only read afterwards; GetLanguageName alone changes something
 * outside, the thread's UI culture, for a moment.
 */
using System.Globalization;
using static Storylamp.Game.Localization.SystemLanguage;

namespace Storylamp.Game.Localization;

/// <summary>What is known about languages: their codes and their scripts.</summary>
public static class LocalizationUtililty
{
    public const string DefaultLanguageCode = "en";
    public const SystemLanguage DefaultSystemLanguage = English;
    public const string ArabicLanguageCode = "ar";
    public const string ThaiLanguageCode = "th";

    public static readonly IReadOnlyCollection<string> LanguagesForReplaceFontStyle = ["zh", "ja"];

    public static readonly IReadOnlyCollection<string> RtlLanguages = ["ar", "he"];

    /// <summary>
    /// Several languages can share a code, so this can't simply be turned round: Ukrainian and
    /// Belarusian give "ru", and all three kinds of Chinese give "zh".
    /// </summary>
    public static readonly IReadOnlyDictionary<SystemLanguage, string> SystemLanguageToIsoMapping =
        new Dictionary<SystemLanguage, string>
        {
            [Afrikaans] = "af", [Arabic] = "ar", [Basque] = "eu", [Russian] = "ru", [Belarusian] = "ru", [Ukrainian] = "ru",
            [Bulgarian] = "bg", [Catalan] = "ca", [Chinese] = "zh", [ChineseSimplified] = "zh", [ChineseTraditional] = "zh",
            [Czech] = "cs", [Danish] = "da", [Dutch] = "nl", [English] = "en", [Estonian] = "et", [Faroese] = "fo",
            [Finnish] = "fi", [French] = "fr", [German] = "de", [Greek] = "el", [Hebrew] = "he", [Hungarian] = "hu",
            [Icelandic] = "is", [Indonesian] = "id", [Italian] = "it", [Japanese] = "ja", [Korean] = "ko", [Latvian] = "lv",
            [Lithuanian] = "lt", [Norwegian] = "no", [Polish] = "pl", [Portuguese] = "pt", [Romanian] = "ro",
            [SerboCroatian] = "sr", [Slovak] = "sk", [Slovenian] = "sl", [Spanish] = "es", [Swedish] = "sv", [Thai] = "th",
            [Turkish] = "tr", [Vietnamese] = "vi", [Unknown] = "en",
        };

    /// <summary>
    /// Keys are upper case and matched exactly: "DE" gives German, while "de" or an unlisted "JA"
    /// falls back to English in the lookup below.
    /// </summary>
    public static readonly IReadOnlyDictionary<string, SystemLanguage> IsoToSystemLanguageMapping =
        new Dictionary<string, SystemLanguage>
        {
            ["RU"] = Russian, ["FR"] = French, ["DE"] = German, ["ES"] = Spanish, ["IT"] = Italian, ["PT"] = Portuguese,
            ["TR"] = Turkish, ["PL"] = Polish, ["AR"] = Arabic, ["CS"] = Czech,
        };

    private static readonly HashSet<string> KnownCultures = CultureInfo.GetCultures(CultureTypes.AllCultures)
        .Select(culture => culture.Name)
        .ToHashSet(StringComparer.OrdinalIgnoreCase);

    public static string GetIsoCodeFromSystemLanguageOrDefault(SystemLanguage language) =>
        SystemLanguageToIsoMapping.GetValueOrDefault(language, DefaultLanguageCode);

    /// <param name="code">In upper case.</param>
    public static SystemLanguage GetSystemLanguageByIsoCodeOrDefault(string? code) =>
        IsoToSystemLanguageMapping.GetValueOrDefault(code ?? "", DefaultSystemLanguage);

    /// <summary>
    /// Returns the code as the caller spelled it, not as the list does. With "en" and "ru" on
    /// offer, "pt" gives "en"; the default is returned even if the list lacks it.
    /// </summary>
    public static string GetSuitableLanguageOrDefault(string code, IReadOnlyCollection<string> available) =>
        available.ContainsIgnoreCase(code) ? code : DefaultLanguageCode;

    public static CultureInfo GetCultureInfoOrInvariant(string code)
    {
        // The invariant culture's own name is empty and is among the known ones, so the length
        // test is what sends an empty code to the warning.
        if (code.Length > 0 && KnownCultures.Contains(code))
            return CultureInfo.GetCultureInfo(code);
        Ovrix.LogWarning("Cannot find culture info for language " + code);
        return CultureInfo.InvariantCulture;
    }

    /// <summary>What a language is called in another one: "Englisch" for English in German.</summary>
    public static string GetLanguageName(string code, string spokenIn)
    {
        var usual = CultureInfo.CurrentUICulture;
        // DisplayName is worded in the current UI culture, so that is switched for this one read
        // and then put back.
        CultureInfo.CurrentUICulture = GetCultureInfoOrInvariant(spokenIn);
        var name = GetCultureInfoOrInvariant(code).DisplayName;
        CultureInfo.CurrentUICulture = usual;
        return name;
    }

    /// <summary>Whether readers of this language are offered another one even though it is their own.</summary>
    public static bool IsLanguagePreferredToChange(string code) => code is "fr" or "de";

    public static bool IsLanguageForReplaceFontStyle(string code) => LanguagesForReplaceFontStyle.ContainsIgnoreCase(code);

    public static bool IsLanguageRtl(string code) => RtlLanguages.ContainsIgnoreCase(code);

    /// <summary>
    /// Compares exactly, so "AR" doesn't count here, though IsLanguageRtl ignores case.
    /// </summary>
    public static bool IsArabic(string code) => code == ArabicLanguageCode;

    public static bool IsThai(string code) => code == ThaiLanguageCode;
}
