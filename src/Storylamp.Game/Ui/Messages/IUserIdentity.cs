namespace Storylamp.Game.Ui;

/// <summary>Knows the player's id on the server; the proxy of the game state's metadata does.</summary>
public interface IUserIdentity
{
    string? GetUserId();
}
