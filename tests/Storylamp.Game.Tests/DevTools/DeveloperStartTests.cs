using Avalonia.Headless.XUnit;
using Storylamp.Game.DevTools;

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
        var inThreeWeeks = game.Clock.GetUtcNow().UtcDateTime.AddDays(21);
        var remoteConfig = game.Facade.GetRemoteConfigControllerMediator();
        Assert.Equal(inThreeWeeks, game.Facade.GetTimeServerProxy().GetUtcDateNow(), TimeSpan.FromMinutes(1));
        Assert.Equal(inThreeWeeks.Date, game.Facade.GetPlayerPlaythroughProgressProxy().GetFirstOpenDate().Date);
        Assert.Equal(3, remoteConfig.GetIntFromRemoteConfig("hour_pass_duration"));
        Assert.Equal("""{"startDate":"2026-01-01"}""", remoteConfig.GetValueFromRemoteConfig("interstitial_ads"));
    }
}
