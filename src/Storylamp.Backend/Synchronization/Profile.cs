namespace Storylamp.Backend.Synchronization;

/// <summary>Somebody's account at a social network, by which they find their progress on another device.</summary>
/// <param name="Network">The network's number in the game.</param>
internal sealed record Profile(int Network, string Id);
