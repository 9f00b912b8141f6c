using Storylamp.Gallery;

namespace Storylamp.Game.Tests.Economy;

internal static class EconomyGame
{
    /// <summary>Gives the game everything that the player's money needs.</summary>
    public static TestGame WithEconomy(this TestGame game, params (string key, string value)[] remoteConfig)
    {
        game.StartServerTime();
        game.Run(() => PreparedEconomy.Register(game.Facade, remoteConfig));
        return game;
    }
}
