namespace Storylamp.Backend.Api;

/// <summary>What goes back to a game.</summary>
internal sealed record Answer(int Status, byte[] Json);
