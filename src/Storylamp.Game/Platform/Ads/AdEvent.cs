namespace Storylamp.Game.Platform;

/// <summary>Something that happened to a video or an interstitial.</summary>
/// <param name="Kind">What it was.</param>
/// <param name="Info">The advertisement; null when the network does not know which one.</param>
/// <param name="Placement">The part of the game that earns the reward.</param>
/// <param name="Error">What went wrong, if anything did.</param>
public sealed record AdEvent(AdEventKind Kind, AdInfo? Info = null, string? Placement = null, QeltError? Error = null);
