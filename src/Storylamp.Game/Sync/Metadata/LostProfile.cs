namespace Storylamp.Game.Sync;

/// <summary>A profile that the player is no longer signed in with.</summary>
/// <param name="Network">Where it is.</param>
/// <param name="IsAccountGone">Whether the server knows nothing of the player any more, as when they deleted their data on another device.</param>
public sealed record LostProfile(SyncSNType Network, bool IsAccountGone = false);
