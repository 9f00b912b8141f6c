namespace Storylamp.Game.Ads;

/// <summary>What became of a video that was to be rewarded.</summary>
public enum VideoAdResult
{
    ERROR = 0,
    UNAVAILABLE = 1,
    REWARDED = 2,
    SKIPPED = 3,
}
