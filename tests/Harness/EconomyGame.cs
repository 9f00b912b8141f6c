using Storylamp.Gallery;

namespace Storylamp.Game.Tests.Harness;

internal static class EconomyGame
{
    /// <summary>Gives the game everything that the player's money needs.</summary>
    public static TestGame WithEconomy(this TestGame game, params (string key, string value)[] remoteConfig)
    {
        game.StartServerTime();
        game.Run(() => PreparedGame.Register(game.Facade, remoteConfig));
        return game;
    }

    /// <summary>Starts the whole game and waits until the player can do something in the lobby.</summary>
    public static TestGame StartInLobby(this TestGame game) => game.LaunchAgain().RunToLobby();

    public static TestGame RunToLobby(this TestGame game)
    {
        game.RunUntil(() => game.Facade.HasProxy(CurrentGameStateProxy.Name) && game.Facade.GetCurrentGameStateProxy().IsLobby());
        game.RunFor(1);
        return game;
    }
}
