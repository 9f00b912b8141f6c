namespace Storylamp.Game.Platform;

/// <summary>A player's profile at a social network, and what proves that it is theirs.</summary>
public sealed class SocialCredential
{
    public string userId = "";
    public string accessToken = "";
}
