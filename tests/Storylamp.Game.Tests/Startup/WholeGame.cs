using Storylamp.Game.Localization;
using Storylamp.Game.Platform;

namespace Storylamp.Game.Tests.Startup;

/// <summary>Starts a game in a test as the launcher does: all parts, its own server, the simulated platform.</summary>
internal static class WholeGame
{
    public static TestGame Launch(this TestGame game, Func<PlatformServices, PlatformServices>? change = null, string settings = "{}")
    {
        game.ConnectServer(settings);
        var platform = SimulatedPlatform.Create(game.Host);
        new MainController(game.Facade, change?.Invoke(platform) ?? platform, game.ServerAddress, SystemLanguage.English).Start();
        _ = game.Screen;
        return game;
    }
}
