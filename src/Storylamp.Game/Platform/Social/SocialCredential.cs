namespace Storylamp.Game.Platform;

/// <summary>A player's profile at a social network, and what proves that it is theirs.</summary>
public sealed class SocialCredential
{
    public string userId = "";
    public string accessToken = "";

    /// <summary>Whether the password is too short for a new profile. Profiles that have one keep it.</summary>
    public bool isPasswordShort;
}
