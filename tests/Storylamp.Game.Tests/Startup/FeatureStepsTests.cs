using Avalonia.Headless.XUnit;
using System.Reflection;
using Storylamp.Game.Lobby;
using Storylamp.Game.Platform;

namespace Storylamp.Game.Tests.Startup;

public sealed class FeatureStepsTests
{
    [AvaloniaFact]
    public void Every_step_is_joined_by_its_feature_or_marked_as_not_built()
    {
        using var game = new TestGame();
        game.Launch();
        game.RunUntil(() => game.Facade.HasMediator("UIBlackoutMediator"));
        Assert.Equal(Built<ServicesStep>().Except([ServicesStep.Publisher]), game.Facade.GetServicesStepsProxy().Joined);
        Assert.Equal(Built<LobbyLoadingStep>(), game.Facade.GetLobbyLoadingStepsProxy().Joined);
        Assert.Equal(Built<LobbyEntryStep>(), game.Facade.GetLobbyEntryStepsProxy().Joined);
        Assert.Equal(Built<AfterShowingStep>(), game.Facade.GetAfterShowingStepsProxy().Joined);
    }

    private static IEnumerable<T> Built<T>() where T : struct, Enum => Enum.GetValues<T>()
        .Where(step => typeof(T).GetField(step.ToString())!.GetCustomAttribute<InactiveAttribute>() == null);
}
