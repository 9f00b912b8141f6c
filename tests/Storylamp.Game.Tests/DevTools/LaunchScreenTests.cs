/*
 * Covers the screen on which a developer chooses settings before the game starts, and keeps the
 * lists of settings in step with each other. The first tests launch real games: AtLaunchScreen
 * stops where the start button exists, and ValueOf reads what the game would get for one key. The
 * remaining tests launch nothing; they compare the keys and broadcast types found in source text,
 * in the assembly's types, in SettingsForms and in SettingsExamples, and report each difference as
 * a sentence that says what to add.
 */
using System.Reflection;
using System.Text.RegularExpressions;
using Avalonia.Headless.XUnit;
using Storylamp.Game.DevTools;
using Storylamp.Game.Operator;

namespace Storylamp.Game.Tests.DevTools;

public sealed partial class LaunchScreenTests
{
    private const string Key = "golden_pass";

    private static readonly DeveloperStart Start = new() { ShowsLaunchScreen = true };

    [AvaloniaFact]
    public void What_a_developer_switches_on_stays_on_at_the_next_start_and_can_be_taken_back()
    {
        using var first = AtLaunchScreen();
        Assert.Equal("", ValueOf(first));
        first.Screen.Tap($"launch/{Key}/Disabled");
        // The second tap replaces the first choice for the same key, so the next start must find
        // the value of "Enabled" only.
        first.Screen.Tap($"launch/{Key}/Enabled");

        // The first game is still open here, as it is disposed only when the test ends. The choice
        // must therefore be on disk as soon as it is tapped, not when the game closes.
        using var second = AtLaunchScreen(first.Data);
        Assert.Equal(SettingsExamples.RemoteConfig[Key]!.ToJsonString(), ValueOf(second));
        // Tapping the choice that is already on takes it back, and the third start proves that
        // this is stored too.
        second.Screen.Tap($"launch/{Key}/Enabled");
        Assert.Equal("", ValueOf(second));

        using var third = AtLaunchScreen(first.Data);
        Assert.Equal("", ValueOf(third));
    }

    [AvaloniaFact]
    public void The_game_waits_for_the_developer()
    {
        using var game = AtLaunchScreen();
        game.Listen("Startup");
        game.RunFor(5);
        Assert.Empty(game.Heard);
        game.Screen.Tap("launch/start");
        game.RunUntil(() => game.Heard.Count > 0);
        Assert.Null(game.Host.Buttons.GetButtonById("launch/start"));
    }

    [AvaloniaFact]
    public void A_developer_can_be_a_player_who_pays_in_roubles_and_is_asked_about_advertising()
    {
        var start = new DeveloperStart
        {
            Values = new Dictionary<string, string>
            {
                ["simulated_consent"] = "Asked", ["simulated_currency"] = "Roubles", ["web_view_bank_config"] = "RUB", ["soft_start"] = "Disabled",
            },
        };
        using var game = new TestGame().Launch(developer: start);
        foreach (var button in new[] { "agreement/ok", "ads_tracking/continue", "simulated_consent/accept" })
        {
            // The questions come one after another, so each button has to be waited for. The extra
            // second lets its window settle before the tap.
            game.RunUntil(() => game.Host.Buttons.GetButtonById(button) != null);
            game.RunFor(1);
            game.Screen.Tap(button);
        }
        game.RunUntil(() => game.Facade.GetQeltControllerMediator().productsAlreadyLoaded);
        Assert.True(game.Facade.GetConsentController().HasAcceptedPersonalizedAds);
        Assert.False(game.Facade.GetQeltControllerMediator().supportsSubscriptions);
    }

    [Fact]
    public void Every_switch_of_the_game_is_explained_in_the_settings_file()
    {
        // These change nothing that anybody sees.
        string[] idle = ["test_ab", "local_notifications_enabled", "high_priced_purchases_are_allowed", "didomi_enabled"];
        // Idle keys are taken out here but not from the first rule below, so the game may read
        // them without an explanation. Explaining one in the settings file would break the last
        // rule, because it is no longer among the known.
        var known = SettingsForms.RemoteConfig.Keys.Except(idle).ToHashSet();
        var explained = SettingsExamples.RemoteConfig.Select(example => example.Key).ToHashSet();
        // This searches the source as text, so a key is found only where it stands as a literal in
        // the call.
        var read = SourceFiles.In("").SelectMany(file => ReadKey().Matches(File.ReadAllText(file))).Select(key => key.Groups[1].Value);
        Rules.Hold([
            .. read.Except(SettingsForms.RemoteConfig.Keys).Select(key => $"\"{key}\" is read, but neither its record nor who reads it has the [OperatorValue(\"{key}\")] by which it is checked."),
            .. known.Except(explained).Select(key => $"content/settings/server.json explains no \"{key}\" under remoteConfig."),
            .. explained.Except(known).Select(key => $"Nothing reads \"{key}\": its record has no [OperatorValue], nor has who reads it."),
        ]);
    }

    [Fact]
    public void Every_broadcast_that_the_game_hears_is_explained_and_checked()
    {
        // Most types have no such field and give null, which OfType drops. GetField does not
        // return static fields inherited from a base class with these flags, so a type counts only
        // if it declares BroadcastType itself.
        var heard = typeof(SettingsForms).Assembly.GetTypes()
            .Select(type => type.GetField("BroadcastType", BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic))
            .OfType<FieldInfo>().Select(field => (string)field.GetValue(null)!).ToHashSet();
        var explained = SettingsExamples.Broadcasts.Select(example => $"{example["type"]}").ToHashSet();
        var marked = SettingsForms.Broadcasts.Keys.Concat(SettingsForms.Messages.Keys).ToHashSet();
        Rules.Hold([
            .. heard.Except(explained).Select(type => $"content/settings/server.json has no example of the broadcast \"{type}\"."),
            .. heard.Except(marked).Select(type => $"No record has the [Broadcast(\"{type}\")] by which its details are checked."),
            .. explained.Union(marked).Except(heard).Select(type => $"No class with a constant BroadcastType hears \"{type}\"."),
        ]);
    }

    /// <summary>
    /// Assert.Subset takes the larger set first. A choice for an unknown key fails, while a known
    /// key without a choice is allowed.
    /// </summary>
    [Fact]
    public void Every_choice_is_one_for_a_value_that_the_game_knows() => Assert.Subset(
        SettingsForms.RemoteConfig.Keys.ToHashSet(),
        LaunchParametersScreenConfig.GetConfig().OfType<LaunchParametersScreenConfig.RemoteConfigEntry>()
            .Select(entry => entry.remoteConfigKey).ToHashSet());

    private static string? ValueOf(TestGame game) =>
        game.Facade.GetRemoteConfigControllerMediator().GetValueFromRemoteConfig(Key);

    /// <summary>
    /// Passing the Data of an earlier game makes this one its next start; null begins with fresh
    /// data.
    /// </summary>
    private static TestGame AtLaunchScreen(string? data = null)
    {
        var game = new TestGame(data).Launch(developer: Start);
        game.RunUntil(() => game.Host.Buttons.GetButtonById("launch/start") != null);
        return game;
    }

    /// <summary>
    /// Group 1 is the key: FromRemoteConfig&lt;int&gt;("day_pass_duration" gives day_pass_duration,
    /// with or without the type argument. A call with a constant, such as the one in ValueOf, does
    /// not match.
    /// </summary>
    [GeneratedRegex(@"FromRemoteConfig(?:<.*?>)?\(""(\w+)""")]
    private static partial Regex ReadKey();
}
