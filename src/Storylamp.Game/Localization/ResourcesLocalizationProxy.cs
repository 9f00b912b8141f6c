namespace Storylamp.Game.Localization;

/// <summary>The texts and tips that are part of the program. They are there before anything is downloaded.</summary>
public sealed class ResourcesLocalizationProxy(IFacade facade, SystemLanguage systemLanguage)
    : BaseLocalizationProxy(Name, facade, new ResourcesLocalizationVO
    {
        systemLanguage = LocalizationUtililty.GetIsoCodeFromSystemLanguageOrDefault(systemLanguage),
    })
{
    public const string Name = "ResourcesLocalizationProxy";

    private static readonly Lazy<LocalizationLanguageAsset> English =
        new(() => BuiltInTexts.LoadLocalizationAsset(LocalizationUtililty.DefaultLanguageCode));

    /// <summary>Sent when the language of the built-in texts has changed; not for the first language of a run.</summary>
    public const string LocalizationRefreshedEvent = "ResourcesLocalizationRefreshedEvent";

    public ResourcesLocalizationVO resourcesLocalization => (ResourcesLocalizationVO)data!;

    /// <summary>The text of the language, or the English one where it lacks one.</summary>
    public override string GetLocalizedStringOrEmpty(string key) =>
        base.GetLocalizedStringOrEmpty(key) is { Length: > 0 } text ? text
        : GetCurrentLanguageCode() == LocalizationUtililty.DefaultLanguageCode || LocalizationLanguageAsset.AllowedEmptyTags.Contains(key) ? ""
        : English.Value.TryGetByKey(key)?.ConvertNewLinesFromHtml() ?? "";

    public string[] GetLocalizedTips() => resourcesLocalization.localizedTips.tips;

    public LocalizationLanguageAsset? GetLocalizationData() => resourcesLocalization.localizationData;

    /// <summary>Loads the texts of the language that comes closest to the requested one. A failure changes nothing.</summary>
    public Task RefreshLocalization(string requestedCode)
    {
        var localization = resourcesLocalization;
        if (requestedCode == localization.currentLanguage)
            return Task.CompletedTask;
        try
        {
            var available = localization.availableLanguages ?? BuiltInTexts.LoadAvailableLanguages();
            var code = LocalizationUtililty.GetSuitableLanguageOrDefault(requestedCode, available);
            var texts = BuiltInTexts.LoadLocalizationAsset(code);
            var tips = BuiltInTexts.LoadTips(code);

            localization.availableLanguages = available;
            localization.currentLanguage = code;
            localization.cultureInfo = LocalizationUtililty.GetCultureInfoOrInvariant(code);
            localization.localizationData = texts;
            localization.localizedTips = tips;
        }
        catch (Exception exception)
        {
            return Task.FromException(exception);
        }
        if (isInitialized)
            SendNotification(LocalizationRefreshedEvent);
        isInitialized = true;
        return Task.CompletedTask;
    }
}
