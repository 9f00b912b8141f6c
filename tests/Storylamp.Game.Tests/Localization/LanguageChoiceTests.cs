/*
 * Checks how the game settles on a language at its start, what it shows when the texts cannot be
 * loaded, and what a later change sets going. Offer publishes the languages and their texts on the
 * test server, and Start registers the proxies and loads the built-in texts.
 * InitializeLocalization then makes the choice and loads the downloaded texts, so Offer has to
 * come before it.
 */
using Storylamp.Game.Content;
using Storylamp.Game.Core;
using Storylamp.Game.Lobby;
using Storylamp.Game.Localization;
using Storylamp.Game.Sync;

namespace Storylamp.Game.Tests.Localization;

public sealed class LanguageChoiceTests : IDisposable
{
    private readonly TestGame _game = new TestGame().ConnectServer();

    public void Dispose() => _game.Dispose();

    private PlayerPlaythroughProgressProxy Player => _game.Facade.GetPlayerPlaythroughProgressProxy();

    /// <summary>
    /// The chosen language wins over the last one, and the last one over the device's. On a French
    /// device "es" chosen and "en" last give "es", and without a choice they give "en". A German
    /// device that is offered "en fr" gets English, as its own language is missing.
    /// </summary>
    [Theory]
    [InlineData(SystemLanguage.English, null, null, "en fr ru", "en")]
    [InlineData(SystemLanguage.French, null, "en", "en fr", "en")]
    [InlineData(SystemLanguage.French, "es", "en", "en fr es", "es")]
    [InlineData(SystemLanguage.German, null, null, "en fr", "en")]
    [InlineData(SystemLanguage.Russian, "en", "en", "en fr ru", "en")]
    [InlineData(SystemLanguage.Russian, "fr", null, "en fr", "fr")]
    [InlineData(SystemLanguage.Thai, null, null, "en th", "th")]
    [InlineData(SystemLanguage.English, "ru", null, "en ru", "ru")]
    public void The_game_speaks_the_chosen_language_else_the_last_one_else_the_devices(
        SystemLanguage system, string? chosen, string? last, string offered, string expected)
    {
        Offer(offered.Split(' '));
        var helper = Start(system);
        Player.SetCurrentLanguage(chosen);
        if (last != null)
            Player.SetLastOpenedLanguage(last);

        _game.Run(() => helper.InitializeLocalization());
        Assert.Equal(expected, _game.Facade.GetLocalizationProxy().GetCurrentLanguageCode());
        // The result is stored as the last opened language, so it has a say in the next start.
        Assert.Equal(expected, Player.GetLastOpenedLanguage());
        // Each published table holds its own code in the text, which shows that the right table
        // was loaded and not just the right code set.
        Assert.Equal("text in " + expected, "#test".ToLocalized(_game.Facade));
    }

    /// <summary>
    /// German is offered, but its texts are not published, so loading them throws. The built-in
    /// German texts that Start has loaded must still answer.
    /// </summary>
    [Fact]
    public void When_the_texts_cannot_be_loaded_the_built_in_ones_tell_the_player()
    {
        _game.Publish("available_languages", "available_languages", new AvailableLanguagesManifest { languages = ["de"] });
        var helper = Start(SystemLanguage.German);

        Assert.Throws<BundleNotFoundException>(() => _game.Run(() => helper.InitializeLocalization()));
        Assert.Equal("Hinweis", "#warning".ToLocalized(_game.Facade));
        Assert.Contains(_game.Log, line => line.Contains("Cannot initialized localization from server"));
    }

    [Fact]
    public void Another_language_starts_the_game_anew_and_the_same_one_does_nothing()
    {
        Offer("en", "es");
        _game.Run(() => Start(SystemLanguage.English).InitializeLocalization());
        _game.Facade.RegisterCommand(new ChangeLanguageAndReloadLobbyCommand(_game.Facade));
        _game.Facade.RegisterCommand(new ReloadLobbyCommand(_game.Facade));
        _game.Listen("LanguageChange", DeleteLocalizedBundlesFromCacheCommand.Name, "ShowSplashEvent", "UnloadLobby", "Startup");

        // English is already current, so this must set nothing going. The list heard after the
        // second notification therefore belongs to "es" alone.
        _game.Facade.SendNotification(LocalizationProxy.LocalizationLanguageChangedEvent, "en");
        _game.RunFor(0.1);
        Assert.Empty(_game.Heard);
        _game.Facade.SendNotification(LocalizationProxy.LocalizationLanguageChangedEvent, "es");
        _game.RunFor(0.1);
        // The order counts: the localized bundles are deleted and the lobby is unloaded before the
        // game starts up again.
        Assert.Equal(["LanguageChange", "DeleteLocalizedBundlesFromCache", "ShowSplashEvent", "UnloadLobby", "Startup"], _game.Heard);
        Assert.Equal("es", _game.Facade.GetLocalizationHelperProxy().GetLanguageForLocalizationLoading());
    }

    private void Offer(params string[] languages)
    {
        _game.Publish("available_languages", "available_languages", new AvailableLanguagesManifest { languages = languages });
        // The date long.MaxValue keeps a downloaded table from being older than the built-in one,
        // which would otherwise be preferred.
        foreach (var code in languages)
            _game.Publish("localization/" + code, code, LocalizationLanguageAsset.From(long.MaxValue, [new("#test", "text in " + code)]));
    }

    private LocalizationHelperProxy Start(SystemLanguage system)
    {
        var facade = _game.Facade;
        facade.RegisterProxy(new LoadingProgressTrackerProxy(facade));
        facade.RegisterProxy(new PlayerPlaythroughProgressProxy(facade));
        facade.RegisterProxy(new ResourcesLocalizationProxy(facade, system));
        facade.RegisterProxy(new LocalizationProxy(facade, system));
        facade.RegisterProxy(new LocalizationHelperProxy(facade));
        facade.RegisterProxy(new RuntimeAssetManagementHelperProxy(facade, AssetBundleEnvironment.Prod, _game.Data));
        var helper = facade.GetLocalizationHelperProxy();
        // The built-in texts are loaded before the helper is handed out, so they are there even
        // when the download fails later.
        _game.Run(helper.RefreshResourcesLocalization);
        return helper;
    }
}
