using Storylamp.Game.Content;
using Storylamp.Game.Sync;

namespace Storylamp.Game.Localization;

/// <summary>Chooses the language of the game, and loads its texts.</summary>
public sealed class LocalizationHelperProxy(IFacade facade) : Proxy(Name, facade)
{
    public const string Name = "LocalizationHelperProxy";

    private LocalizationProxy Localization => facade.GetLocalizationProxy();

    private PlayerPlaythroughProgressProxy Player => facade.GetPlayerPlaythroughProgressProxy();

    /// <summary>Loads the built-in texts of the language that the game will start in.</summary>
    public Task RefreshResourcesLocalization() =>
        facade.GetResourcesLocalizationProxy().RefreshLocalization(GetLanguageForLocalizationLoading());

    /// <summary>
    /// Chooses among the languages that are offered and downloads its texts. When that fails, the built-in texts are in
    /// their place before the failure reaches the caller.
    /// </summary>
    /// <param name="onCurrentLanguageSelected">Told of the language before its texts are loaded.</param>
    public async Task InitializeLocalization(Action<string>? onCurrentLanguageSelected = null)
    {
        try
        {
            var available = await Localization.LoadAvailableLanguages();
            var code = LocalizationUtililty.GetSuitableLanguageOrDefault(GetLanguageForLocalizationLoading(), available);
            onCurrentLanguageSelected?.Invoke(code);
            OnLocalizationInitialized(code, available, await LoadTexts(code));
        }
        catch (Exception exception)
        {
            Ovrix.LogError($"Cannot initialized localization from server:\n{exception.Message}\n{exception.StackTrace}");
            var builtIn = facade.GetResourcesLocalizationProxy();
            OnLocalizationInitialized(
                builtIn.GetCurrentLanguageCode(), builtIn.GetAvailableLanguages() ?? [], builtIn.GetLocalizationData());
            throw;
        }
        finally
        {
            facade.host.Crash.Log(
                $"System language: {Localization.GetSystemLanguageCode()}\n"
                + $"Initialized language: {Localization.GetCurrentLanguageCode()}");
        }
    }

    /// <summary>The language chosen by hand, else the one of the last run, else the device's.</summary>
    public string GetLanguageForLocalizationLoading()
    {
        if (Player.WasLanguageChangedManually())
            return Player.GetCurrentLanguage()!;
        return Player.GetLastOpenedLanguage() is { Length: > 0 } last ? last : Localization.GetSystemLanguageCode();
    }

    /// <summary>Remembers a language chosen by hand, and shows its built-in texts from now on.</summary>
    public Task ChangeLanguageAsync(string code)
    {
        Player.SetCurrentLanguage(code);
        return facade.GetResourcesLocalizationProxy().RefreshLocalization(code);
    }

    private void OnLocalizationInitialized(string code, string[] available, LocalizationLanguageAsset? texts)
    {
        Localization.SetLocalizationData(code, available, texts);
        Player.SetLastOpenedLanguage(code);
        facade.host.Loop.Start(() => facade.GetResourcesLocalizationProxy().RefreshLocalization(code));
    }

    private async Task<LocalizationLanguageAsset> LoadTexts(string code)
    {
        var name = "localization/" + code;
        var bundle = await facade.GetRuntimeAssetManagementHelperProxy().LoadAndReturnBundle(name);
        using var reader = new AssetBundleReader(bundle ?? throw new BundleNotFoundException(name));
        return reader.ReadText<LocalizationLanguageAsset>(code);
    }
}
