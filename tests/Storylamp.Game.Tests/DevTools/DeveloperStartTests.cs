/*
 * Checks that a DeveloperStart handed to Launch moves the game to another day and replaces values
 * of the remote config. Both tests listen for the lobby's notification before the launch, run
 * until it is heard and then ask the game's proxies for time and settings.
 */
using Avalonia.Headless.XUnit;
using Storylamp.Game.DevTools;
using Storylamp.Game.Operator;

namespace Storylamp.Game.Tests.DevTools;

public sealed class DeveloperStartTests
{
    [AvaloniaFact]
    public void A_script_starts_the_game_on_another_day_with_other_values()
    {
        using var game = new TestGame();
        game.Listen("InitializeAndLoadLobby");
        game.Launch(developer: new DeveloperStart
        {
            Later = TimeSpan.FromDays(21),
            Values = new Dictionary<string, string> { ["interstitial_ads"] = "Enabled", ["hour_pass_duration"] = "3" },
        });
        game.RunUntil(() => game.Heard.Count > 0);
        // The test's clock itself isn't moved, so the 21 days are added here for the comparison.
        var inThreeWeeks = game.Clock.GetUtcNow().UtcDateTime.AddDays(21);
        var remoteConfig = game.Facade.GetRemoteConfigControllerMediator();
        // Allows a minute, because the two times are not taken at the same moment.
        Assert.Equal(inThreeWeeks, game.Facade.GetTimeServerProxy().GetUtcDateNow(), TimeSpan.FromMinutes(1));
        Assert.Equal(inThreeWeeks.Date, game.Facade.GetPlayerPlaythroughProgressProxy().GetFirstOpenDate().Date);
        Assert.Equal(3, remoteConfig.GetIntFromRemoteConfig("hour_pass_duration"));
        // The given word "Enabled" comes back as the JSON value that the game works with.
        Assert.Equal("""{"startDate":"2026-01-01"}""", remoteConfig.GetValueFromRemoteConfig("interstitial_ads"));
    }

    [AvaloniaFact]
    public void On_another_day_the_settings_of_the_games_own_server_go_by_that_day()
    {
        using var game = new TestGame();
        game.Listen("InitializeAndLoadLobby");
        game.Launch(developer: new DeveloperStart { Later = TimeSpan.FromDays(21) }, settings: """
            { "broadcasts": [
                { "type": "sale_3x_offer", "id": "old", "to": "today-1d", "payload": { "type": "sept20" } },
                { "type": "sale_3x_offer", "id": "new", "from": "today", "to": "today+1d", "payload": { "type": "sept20" } }] }
            """);
        game.RunUntil(() => game.Heard.Count > 0);
        // "today-1d" has become 2026-03-22, so "today" was read as 2026-03-23, the moved day.
        // Taken from the unmoved clock, that sale would not be over yet.
        Assert.EndsWith("\"old\" has been over since 2026-03-22.", Assert.Single(game.Log, line => line.Contains("over since")));
        var sale = Assert.Single(game.Facade.GetBroadcastsProxy().GetBroadcasts("sale_3x_offer"));
        Assert.True(sale.TryToGetData(out var dates));
        // The sale begins "today", which must be the day of the game's own time, 21 days on.
        Assert.Equal(game.Facade.GetTimeServerProxy().GetUtcDateNow().Date, dates.startDate);
    }
}
