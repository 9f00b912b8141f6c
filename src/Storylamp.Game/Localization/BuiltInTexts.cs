using Storylamp.Engine.Records;

namespace Storylamp.Game.Localization;

/// <summary>The texts and language lists that are part of the program.</summary>
public static class BuiltInTexts
{
    private static readonly Lazy<AuthoredLanguages> Languages = new(() => Read<AuthoredLanguages>("languages"));

    /// <summary>The codes of the languages that have built-in texts and are offered.</summary>
    public static string[] LoadAvailableLanguages() => RemoveExcludedLanguages(Languages.Value.languages);

    public static LocalizationLanguageAsset LoadLocalizationAsset(string code) =>
        LocalizationLanguageAsset.From(Languages.Value.generationDate, Read<Dictionary<string, string>>(code));

    /// <summary>The tips of the language, else the English ones, else none.</summary>
    public static LocalizationLanguageTips LoadTips(string code)
    {
        if (ReadOrNull<LocalizationLanguageTips>("tips/" + code) is { } tips)
            return tips;
        const string fallback = LocalizationUtililty.DefaultLanguageCode;
        Ovrix.LogWarning($"No file with tips for language {code}. Trying to get file for default language {fallback}");
        if (ReadOrNull<LocalizationLanguageTips>("tips/" + fallback) is { } defaultTips)
            return defaultTips;
        Ovrix.LogError("No available files with tips!");
        return new LocalizationLanguageTips();
    }

    /// <summary>The codes that are left when those excluded on this platform are taken away, in their order.</summary>
    public static string[] RemoveExcludedLanguages(string[] codes) =>
        [.. codes.ExceptIgnoreCase(Languages.Value.excluded.android)!];

    private static T Read<T>(string name) where T : class =>
        ReadOrNull<T>(name) ?? throw new FileNotFoundException("The program has no texts named " + name);

    private static T? ReadOrNull<T>(string name) where T : class
    {
        using var stream = typeof(BuiltInTexts).Assembly.GetManifestResourceStream("texts/" + name);
        if (stream == null)
            return null;
        using var reader = new StreamReader(stream);
        return RecordJson.Read<T>(reader.ReadToEnd());
    }
}
