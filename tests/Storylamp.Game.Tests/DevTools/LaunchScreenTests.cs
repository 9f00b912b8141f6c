using Avalonia.Headless.XUnit;
using Storylamp.Game.Analytics;
using Storylamp.Game.DevTools;

namespace Storylamp.Game.Tests.DevTools;

public sealed class LaunchScreenTests
{
    private const string Key = "interstitial_ads";

    private static readonly DeveloperStart Start = new() { ShowsLaunchScreen = true };

    [AvaloniaFact]
    public void What_a_developer_switches_on_stays_on_at_the_next_start_and_can_be_taken_back()
    {
        using var first = AtLaunchScreen();
        Assert.Equal("", ValueOf(first));
        first.Screen.Tap($"launch/{Key}/Disabled");
        first.Screen.Tap($"launch/{Key}/Enabled");

        using var second = AtLaunchScreen(first.Data);
        Assert.Equal("""{"startDate":"01.01.2000"}""", ValueOf(second));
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

    [Fact]
    public void Every_choice_is_one_for_a_value_that_the_game_knows() => Assert.Subset(
        RemoteConfigDefaults.All.Keys.ToHashSet(),
        LaunchParametersScreenConfig.GetConfig().OfType<LaunchParametersScreenConfig.RemoteConfigEntry>()
            .Select(entry => entry.remoteConfigKey).ToHashSet());

    private static string? ValueOf(TestGame game) =>
        game.Facade.GetRemoteConfigControllerMediator().GetValueFromRemoteConfig(Key);

    private static TestGame AtLaunchScreen(string? data = null)
    {
        var game = new TestGame(data).Launch(developer: Start);
        game.RunUntil(() => game.Host.Buttons.GetButtonById("launch/start") != null);
        return game;
    }
}
