namespace Storylamp.Backend.WebShop;

/// <summary>Who the player is to the services outside.</summary>
internal sealed class PushInfo
{
    /// <summary>The id that the game shows to pay for.</summary>
    public required string userId { get; init; }
}
