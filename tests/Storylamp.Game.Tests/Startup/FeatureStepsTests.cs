/*
 * Launches a whole game and checks that the steps declared in four enums have been joined by the
 * time the lobby is asked for, so a new enum value that no feature joins makes the test fail.
 */
using Avalonia.Headless.XUnit;
using Storylamp.Game.Lobby;
using Storylamp.Game.Platform;

namespace Storylamp.Game.Tests.Startup;

public sealed class FeatureStepsTests
{
    [AvaloniaFact]
    public void Every_step_is_joined_by_its_feature()
    {
        using var game = new TestGame();
        // Listening starts before Launch, so the notification cannot be missed.
        game.Listen(ApplicationEvents.InitializeAndLoadLobby);
        game.Launch();
        game.RunUntil(() => game.Heard.Count > 0);
        // Publisher is the one step left out: it is not joined in this game.
        Assert.Equal(All<ServicesStep>().Except([ServicesStep.Publisher]), game.Facade.GetServicesStepsProxy().Joined);
        Assert.Equal(All<LobbyLoadingStep>(), game.Facade.GetLobbyLoadingStepsProxy().Joined);
        Assert.Equal(All<LobbyEntryStep>(), game.Facade.GetLobbyEntryStepsProxy().Joined);
        Assert.Equal(All<AfterShowingStep>(), game.Facade.GetAfterShowingStepsProxy().Joined);
    }

    private static IEnumerable<T> All<T>() where T : struct, Enum => Enum.GetValues<T>();
}
