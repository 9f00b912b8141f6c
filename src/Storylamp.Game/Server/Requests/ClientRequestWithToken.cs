namespace Storylamp.Game.Server;

/// <summary>A call that acts on the player's account at the server.</summary>
public abstract class ClientRequestWithToken<T> : ClientRequest<T> where T : class
{
    /// <summary>Who is asking; the sender fills it in.</summary>
    public string? syncToken;
}
