using Storylamp.Game.Content;

namespace Storylamp.Game.Localization;

/// <summary>
/// The language of the game and the texts that every part of it shows: the downloaded ones, and the built-in ones
/// where those are newer or know more.
/// </summary>
public sealed class LocalizationProxy : BaseLocalizationProxy
{
    public const string Name = "LocalizationProxy";

    /// <summary>Asks for another language; the body is its code.</summary>
    public const string LocalizationLanguageChangedEvent = "LocalizationLanguageChangedEvent";

    /// <summary>Sent when the game speaks a language from now on.</summary>
    public const string Loaded = "LocalizationLoaded";

    private readonly LocalizationVO _localization;

    public LocalizationProxy(IFacade facade, SystemLanguage systemLanguage)
        : base(Name, facade, Start(systemLanguage))
    {
        _localization = (LocalizationVO)data!;
    }

    public override string GetLocalizedStringOrEmpty(string key)
    {
        var builtIn = facade.GetResourcesLocalizationProxy();
        var downloaded = base.GetLocalizedStringOrEmpty(key);
        if (downloaded.Length > 0 && generationDate >= builtIn.generationDate)
            return downloaded;
        var text = builtIn.GetLocalizedStringOrEmpty(key);
        if (text.Length == 0 && !LocalizationLanguageAsset.AllowedEmptyTags.Contains(key))
            Ovrix.LogWarning("No localization key " + key + " found in resources");
        return text;
    }

    public void SetLocalizationData(string currentCode, string[]? availableCodes, LocalizationLanguageAsset? texts)
    {
        _localization.currentLanguage = currentCode;
        _localization.availableLanguages = availableCodes;
        _localization.localizationData = texts;
        _localization.cultureInfo = LocalizationUtililty.GetCultureInfoOrInvariant(currentCode);
        isInitialized = true;
        SendNotification(Loaded);
    }

    /// <summary>The codes of the languages that are offered now, from the server.</summary>
    public async Task<string[]> LoadAvailableLanguages()
    {
        const string name = "available_languages";
        var bundle = await facade.GetRuntimeAssetManagementHelperProxy().LoadAndReturnBundle(name);
        using var reader = new AssetBundleReader(bundle ?? throw new BundleNotFoundException(name));
        return BuiltInTexts.RemoveExcludedLanguages(reader.ReadText<AvailableLanguagesManifest>(name).languages);
    }

    public bool IsLanguageAvailable(string code) => GetAvailableLanguages()?.ContainsIgnoreCase(code) ?? false;

    public bool IsLanguageSwitchAvailable() => GetAvailableLanguages() is [_, _, ..];

    public bool IsCurrentLanguageRtl() => LocalizationUtililty.IsLanguageRtl(GetCurrentLanguageCode());

    /// <summary>Whether to tell the player that the game speaks other languages.</summary>
    public bool IsCurrentLanguagePreferredToChange()
    {
        var system = GetSystemLanguageCode();
        return system == GetCurrentLanguageCode()
            ? LocalizationUtililty.IsLanguagePreferredToChange(system)
            : IsLanguageAvailable(system);
    }

    private static LocalizationVO Start(SystemLanguage systemLanguage)
    {
        var code = LocalizationUtililty.GetIsoCodeFromSystemLanguageOrDefault(systemLanguage);
        return new LocalizationVO { systemLanguage = code, currentLanguage = code };
    }
}
