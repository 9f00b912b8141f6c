using Storylamp.Engine.Records;
using Storylamp.Game.Analytics;
using Storylamp.Game.Operator;
using Storylamp.Game.Platform;

namespace Storylamp.Game.DevTools;

/// <summary>
/// What a developer can choose before the game starts: the world around it, and a row for each operator's value that names one
/// in its <see cref="OperatorValueAttribute"/> or has a <see cref="LaunchRow"/>.
/// </summary>
public static class LaunchParametersScreenConfig
{
    private static readonly Lazy<IReadOnlyList<Entry>> Entries = new(() =>
    [
        new CustomEntry(
            "Simulated store", "simulated_currency", "Who pays in roubles gets the web view bank, if that is on.", ["Dollars", "Roubles"],
            (host, choice) => SimulatedWorld.Of(host).PaysInRoubles = choice == 1),
        new CustomEntry(
            "Consent to advertising", "simulated_consent", "The answer is kept; the settings lead back to the question.", ["NotAsked", "Asked"],
            (host, choice) => SimulatedWorld.Of(host).AsksForConsent = choice == 1),
        .. SettingsForms.RemoteConfig.Values.Where(value => value.Row != null).Select(MakeRow)
            .Concat(FoundParts.MakeLaunchRows()).OrderBy(row => row.name, StringComparer.Ordinal),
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

    /// <summary>A switch, or a feature that is off while its value is empty, and else is as the settings file shows it.</summary>
    private static RemoteConfigEntry MakeRow(OperatorValue value) => value.Form == typeof(bool)
        ? new(value.Row!, value.Key, value.Info, ("Disabled", "false"), ("Enabled", "true"))
        : new(value.Row!, value.Key, value.Info, ("Disabled", ""), ("Enabled", SettingsExamples.RemoteConfig[value.Key]?.ToJsonString() ?? ""));

    /// <summary>A row: its label, a toggle for each choice, and an explanation if it needs one.</summary>
    public abstract class Entry(string name, string? info, string[] parameterNames)
    {
        public string name { get; } = name;

        public string? info { get; } = info;

        public string[] parameterNames { get; } = parameterNames;
    }

    /// <summary>Sets a value in place of the operator's.</summary>
    public class RemoteConfigEntry(string name, string key, string? info, params (string Name, object Value)[] choices)
        : Entry(name, info, [.. choices.Select(choice => choice.Name)])
    {
        public string remoteConfigKey { get; } = key;

        /// <summary>What each choice sets, in the order of their names.</summary>
        public string[] remoteConfigValues { get; } = [.. choices.Select(choice => choice.Value as string ?? RecordJson.Write(choice.Value))];
    }

    /// <summary>Does something else with the choice.</summary>
    /// <param name="name">Its label.</param>
    /// <param name="key">Its name for scripts.</param>
    /// <param name="info">An explanation.</param>
    /// <param name="parameterNames">The choices.</param>
    /// <param name="callback">Called with the index of the choice, or -1 for none.</param>
    public sealed class CustomEntry(string name, string key, string? info, string[] parameterNames, Action<GameHost, int> callback)
        : Entry(name, info, parameterNames)
    {
        public string key { get; } = key;

        public Action<GameHost, int> callback { get; } = callback;
    }
}
