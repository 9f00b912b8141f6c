using System.Globalization;

namespace Storylamp.Game.Localization;

/// <summary>What a text proxy knows about the language in use.</summary>
public class LocalizationVO
{
    /// <summary>The code of the device's language.</summary>
    public string systemLanguage = "";

    public string currentLanguage = "";
    public CultureInfo? cultureInfo;
    public LocalizationLanguageAsset? localizationData;
    public string[]? availableLanguages;
}
