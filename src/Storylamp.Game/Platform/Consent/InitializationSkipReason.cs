namespace Storylamp.Game.Platform;

/// <summary>Why the player was not asked for consent.</summary>
public enum InitializationSkipReason
{
    NotTcfCountry = 0,
    Timeout = 1,
}
