namespace Storylamp.Game.Platform;

/// <summary>Why the player must be shown the agreement.</summary>
public enum QeltGDPRShowReason
{
    None = 0,
    Initial = 1,
    VersionUpdate = 2,
    PublisherUpdate = 3,
}
