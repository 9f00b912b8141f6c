/*
 * Checks where a text comes from when there is both a downloaded table and a built-in one, and
 * what happens when neither has it. Speak registers both proxies and loads the built-in texts for
 * a device language. UseTables then replaces both tables with single entries of a known date, so
 * it needs Speak to have run.
 */
using Storylamp.Game.Localization;

namespace Storylamp.Game.Tests.Localization;

public sealed class LocalizationProxyTests : IDisposable
{
    private readonly TestGame _game = new();

    public void Dispose() => _game.Dispose();

    /// <summary>
    /// At equal dates, 10 and 10, the download wins. The built-in text wins only when its date is
    /// later.
    /// </summary>
    [Theory]
    [InlineData(20, 10, "downloaded")]
    [InlineData(10, 10, "downloaded")]
    [InlineData(20, 30, "built in")]
    public void The_newer_table_has_the_word(long downloadedDate, long builtInDate, string expected)
    {
        Speak(SystemLanguage.English);
        UseTables((downloadedDate, "#warning", "downloaded"), (builtInDate, "#warning", "built in"));

        Assert.Equal(expected, "#warning".ToLocalized(_game.Facade));
    }

    /// <summary>
    /// The download with date 1 is older than the built-in table with date 2, so its own key is not
    /// found and the text is empty. The missing "#book_tag_lgbt" is empty too but leaves no line in
    /// the log.
    /// </summary>
    [Fact]
    public void An_older_download_does_not_even_fill_gaps()
    {
        Speak(SystemLanguage.English);
        UseTables((1, "#only_here", "text"), (2, "#warning", "built in"));

        Assert.Equal("", "#only_here".ToLocalized(_game.Facade));
        Assert.Equal("", "#book_tag_lgbt".ToLocalized(_game.Facade));
        Assert.Equal(["Warning [Ovrix] No localization key #only_here found in resources"], _game.Log);
    }

    /// <summary>
    /// There are no built-in texts for "xx", so English is loaded and also becomes the current
    /// code.
    /// </summary>
    [Theory]
    [InlineData("de", "de")]
    [InlineData("xx", "en")]
    [InlineData("th", "th")]
    public void Built_in_texts_follow_the_language_where_there_are_some(string asked, string loaded)
    {
        var proxy = Speak(SystemLanguage.English);
        _game.Run(() => proxy.RefreshLocalization(asked));

        Assert.Equal(loaded, proxy.GetCurrentLanguageCode());
        Assert.Equal(BuiltInTexts.LoadLocalizationAsset(loaded).TryGetByKey("#warning"), "#warning".ToLocalized(_game.Facade));
        Assert.NotEmpty(proxy.GetLocalizedTips());
    }

    [Fact]
    public void What_is_not_translated_yet_is_read_in_English()
    {
        var proxy = Speak(SystemLanguage.German);
        // An empty table leaves German as the language but without a single text, so the word has
        // to come from English.
        proxy.resourcesLocalization.localizationData = LocalizationLanguageAsset.From(1, []);
        Assert.Equal(BuiltInTexts.LoadLocalizationAsset("en").TryGetByKey("#warning"), "#warning".ToLocalized(_game.Facade));
    }

    /// <summary>
    /// The first load inside Speak is silent. The change to Spanish is announced, and asking for
    /// Spanish again is not, which leaves one event.
    /// </summary>
    [Fact]
    public void Windows_hear_of_new_built_in_texts_but_not_of_the_first()
    {
        _game.Listen(ResourcesLocalizationProxy.LocalizationRefreshedEvent);
        var proxy = Speak(SystemLanguage.English);
        Assert.Empty(_game.Heard);

        _game.Run(() => proxy.RefreshLocalization("es"));
        _game.Run(() => proxy.RefreshLocalization("es"));
        Assert.Single(_game.Heard);
    }

    /// <summary>
    /// A device language that is offered and is not English leads to a suggestion, even for French
    /// when "fr" is already current. Czech is not among the offered languages, so nothing is
    /// suggested.
    /// </summary>
    [Theory]
    [InlineData(SystemLanguage.French, "fr", true)]
    [InlineData(SystemLanguage.English, "en", false)]
    [InlineData(SystemLanguage.Russian, "en", true)]
    [InlineData(SystemLanguage.Spanish, "en", true)]
    [InlineData(SystemLanguage.Czech, "en", false)]
    public void Another_language_is_suggested_to_those_who_read_a_foreign_one(
        SystemLanguage system, string current, bool isSuggested)
    {
        Speak(system);
        var proxy = _game.Facade.GetLocalizationProxy();
        proxy.SetLocalizationData(current, ["en", "fr", "es", "ru"], null);

        Assert.Equal(isSuggested, proxy.IsCurrentLanguagePreferredToChange());
    }

    [Fact]
    public void Timers_name_their_units_in_the_players_language()
    {
        Speak(SystemLanguage.English);
        UseTables((1, "#timer_days", "d"), (1, "#timer_hours", "h"));

        // One day is exactly 24 hours, and the hours are still shown as zero because two counters
        // are allowed.
        Assert.Equal("1d 0h", TimeSpan.FromDays(1).ConvertToLocalizedTimerText(_game.Facade, maxCounters: 2));
    }

    /// <summary>
    /// Both proxies are registered before the built-in texts are loaded for the device's language,
    /// and the built-in one is returned for further refreshes.
    /// </summary>
    private ResourcesLocalizationProxy Speak(SystemLanguage system)
    {
        var builtIn = new ResourcesLocalizationProxy(_game.Facade, system);
        _game.Facade.RegisterProxy(builtIn);
        _game.Facade.RegisterProxy(new LocalizationProxy(_game.Facade, system));
        _game.Run(() => builtIn.RefreshLocalization(builtIn.GetSystemLanguageCode()));
        return builtIn;
    }

    /// <summary>
    /// The current language is set to English here, whatever Speak was given.
    /// </summary>
    private void UseTables((long Date, string Key, string Text) downloaded, (long Date, string Key, string Text) builtIn)
    {
        _game.Facade.GetLocalizationProxy().SetLocalizationData("en", ["en"], Table(downloaded));
        _game.Facade.GetResourcesLocalizationProxy().resourcesLocalization.localizationData = Table(builtIn);
    }

    private static LocalizationLanguageAsset Table((long Date, string Key, string Text) entry) =>
        LocalizationLanguageAsset.From(entry.Date, [new(entry.Key, entry.Text)]);
}
