namespace Storylamp.Game.Platform;

/// <summary>Why an outside service refused.</summary>
public sealed record QeltError(int Code, string Description, string Domain);
