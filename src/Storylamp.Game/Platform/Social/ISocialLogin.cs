namespace Storylamp.Game.Platform;

/// <summary>Signs the player in at one social network.</summary>
public interface ISocialLogin
{
    bool IsLoggedIn { get; }

    /// <summary>Who the player is there. Asks them if they are not signed in; null when they would rather not.</summary>
    /// <param name="refused">What the game's server has just not accepted: the player is told, and asked again.</param>
    /// <param name="findName">Tells how a name is written that the player has typed.</param>
    Task<SocialCredential?> Login(SocialCredential? refused = null, Func<string, Task<string>>? findName = null);

    void Logout();
}
