using Storylamp.Engine.Records;
using Storylamp.Game.Analytics;
using Storylamp.Game.Economy;
using Storylamp.Game.LiveOps.Events;
using Storylamp.Game.Lobby;
using Storylamp.Game.Operator;
using Storylamp.Game.Platform;

namespace Storylamp.Game.DevTools;

/// <summary>
/// What a developer can choose before the game starts. A feature that an operator's value switches on names its row in its
/// <see cref="OperatorValueAttribute"/>; here stand those with more to choose from.
/// </summary>
public static class LaunchParametersScreenConfig
{
    private const string Disabled = "Disabled";
    private const string Enabled = "Enabled";

    private static readonly Lazy<IReadOnlyList<Entry>> Entries = new(() =>
    [
        new CustomEntry
        {
            name = "Simulated store", key = "simulated_currency", parameterNames = ["Dollars", "Roubles"], info = "Who pays in roubles gets the web view bank, if that is on.",
            callback = (host, choice) => SimulatedWorld.Of(host).PaysInRoubles = choice == 1,
        },
        new CustomEntry
        {
            name = "Consent to advertising", key = "simulated_consent", parameterNames = ["NotAsked", "Asked"],
            info = "The answer is kept; the settings lead back to the question.",
            callback = (host, choice) => SimulatedWorld.Of(host).AsksForConsent = choice == 1,
        },
        .. SettingsForms.RemoteConfig.Values.Where(value => value.Row != null && SettingsExamples.RemoteConfig.ContainsKey(value.Key))
            .Select(Feature),
        Row("Web view bank", WebViewBankConfig.Key, "Off by default, and only for players who pay in roubles.",
            (Disabled, ""),
            ("RUB", new WebViewBankConfig { enabled = true }),
            ("All currencies", new WebViewBankConfig { enabled = true, allowAllCurrenciesInTestBuilds = true })),
        Switch("Inters instead of rewarded", "inters_instead_of_rewarded_enabled", "On by default."),
        Row("Topups", "top_ups_config", null,
            (Disabled, ""),
            ("Without button", OfferSamples.WebShop(hasButton: false)), (Enabled, OfferSamples.WebShop(hasButton: true))),
        Switch("Didomi", "didomi_enabled", "On by default."),
        Switch("Banner Ads", "banner_enabled"),
        Row("First Purchase Amount Multiplier", "new_players_shop_multiplier", null, (Disabled, ""), ("2", "2")),
        Switch("Use server recommendations", "server_recommendations"),
        Switch("Calm lobby", CalmLobby.Key, "One window by itself at most; on in the game's own settings."),
        Row("Conversion packs", "conversion_packs_promo_config",
            "For players who have read a chapter, paid nothing, and are done with the starter pack. Short ones last minutes.",
            (Disabled, ""), ("Short", OfferSamples.ShortConversionPacks), (Enabled, OfferSamples.ConversionPacks)),
        Row("Welcome back gift", "welcome_back_gift", "The reminders come after 1, 2, 5 and 10 minutes.",
            (Disabled, ""), (Enabled, EventSamples.WelcomeBackGift)),
        Row("Bind reward", "bind_reward", "More for signing in, and a reminder every few minutes.",
            ("Default", ""), ("Increased", EventSamples.BindReward)),
        Row("Soft start", SoftStartConfig.Key, "A new player's first evening. On by default.",
            (Disabled, ""), ("Long", SoftStartConfig.GetTestConfig())),
        CrossPromo("QVP cross promo", "quorvane_cross_promo"),
        CrossPromo("Pelliwink promo", "pelliwink_cross_promo"),
    ]);

    public static IReadOnlyList<Entry> GetConfig() => Entries.Value;

    /// <summary>What a choice of the launch screen sets; any other text stands for itself.</summary>
    public static string GetValue(string key, string choice)
    {
        var entry = GetConfig().OfType<RemoteConfigEntry>().FirstOrDefault(entry => entry.remoteConfigKey == key);
        var index = entry == null ? -1 : Array.IndexOf(entry.parameterNames, choice);
        return index < 0 ? choice : entry!.remoteConfigValues[index];
    }

    /// <summary>Puts a value or a choice in place of the operator's, or chooses for one of the rows that do something else.</summary>
    public static void Set(IFacade facade, string key, string value)
    {
        if (GetConfig().OfType<CustomEntry>().FirstOrDefault(entry => entry.key == key) is not { } custom)
            facade.GetRemoteConfigControllerMediator().SetOverride(key, GetValue(key, value));
        else if (Array.IndexOf(custom.parameterNames, value) is var choice and >= 0)
            custom.callback(facade.host, choice);
        else
            Ovrix.LogError($"{key}: there is no \"{value}\", only {string.Join(", ", custom.parameterNames)}");
    }

    /// <summary>A value that is true or false.</summary>
    private static RemoteConfigEntry Switch(string name, string key, string? info = null) =>
        Row(name, key, info, (Disabled, "false"), (Enabled, "true"));

    /// <summary>A feature that is off while its value is empty, and else is as the settings file shows it.</summary>
    private static RemoteConfigEntry Feature(OperatorValue value) =>
        Row(value.Row!, value.Key, value.Info, (Disabled, ""), (Enabled, SettingsExamples.RemoteConfig[value.Key]!.ToJsonString()));

    private static RemoteConfigEntry CrossPromo(string name, string key) => Row(
        name, key, "A window that comes again after that time, and a card in the shop.",
        (Disabled, ""), ("No delay", EventSamples.CrossPromo(minutes: 0)), ("5 min", EventSamples.CrossPromo(minutes: 5)));

    private static RemoteConfigEntry Row(
        string name, string key, string? info, params (string Name, object Value)[] choices) => new()
    {
        name = name,
        info = info,
        remoteConfigKey = key,
        parameterNames = [.. choices.Select(choice => choice.Name)],
        remoteConfigValues = [.. choices.Select(choice => choice.Value as string ?? RecordJson.Write(choice.Value))],
    };

    /// <summary>A row: its label, a toggle for each choice, and an explanation if it needs one.</summary>
    public abstract class Entry
    {
        public required string name { get; init; }

        public required string[] parameterNames { get; init; }

        public string? info { get; init; }
    }

    /// <summary>Sets a value in place of the operator's.</summary>
    public sealed class RemoteConfigEntry : Entry
    {
        public required string remoteConfigKey { get; init; }

        /// <summary>What each choice sets, in the order of their names.</summary>
        public required string[] remoteConfigValues { get; init; }
    }

    /// <summary>Does something else with the choice.</summary>
    public sealed class CustomEntry : Entry
    {
        public required string key { get; init; }

        /// <summary>Called with the index of the choice, or -1 for none.</summary>
        public required Action<GameHost, int> callback { get; init; }
    }
}
