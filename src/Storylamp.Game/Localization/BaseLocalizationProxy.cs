using System.Globalization;

namespace Storylamp.Game.Localization;

/// <summary>A text table and the language that it is in.</summary>
public abstract class BaseLocalizationProxy : Proxy, ILocalizationProxy
{
    protected BaseLocalizationProxy(string proxyName, IFacade facade, LocalizationVO localization)
        : base(proxyName, facade)
    {
        data = localization;
    }

    public bool isInitialized { get; protected set; }

    /// <summary>The age of the table; 0 when there is none.</summary>
    public long generationDate => Localization.localizationData?.generationDate ?? 0;

    private LocalizationVO Localization => (LocalizationVO)data!;

    public virtual string GetCurrentLanguageCode() => Localization.currentLanguage;

    public virtual CultureInfo? GetCurrentCultureInfo() => Localization.cultureInfo;

    public virtual string[]? GetAvailableLanguages() => Localization.availableLanguages;

    public virtual string GetSystemLanguageCode() => Localization.systemLanguage;

    /// <summary>The text of this table alone.</summary>
    public virtual string GetLocalizedStringOrEmpty(string key) =>
        Localization.localizationData?.TryGetByKey(key)?.ConvertNewLinesFromHtml() ?? "";
}
