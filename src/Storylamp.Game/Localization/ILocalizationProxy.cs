using System.Globalization;

namespace Storylamp.Game.Localization;

public interface ILocalizationProxy
{
    string GetCurrentLanguageCode();

    /// <summary>Null until a language is loaded.</summary>
    CultureInfo? GetCurrentCultureInfo();

    /// <summary>Null until a language is loaded.</summary>
    string[]? GetAvailableLanguages();

    string GetLocalizedStringOrEmpty(string key);

    string GetSystemLanguageCode();
}
