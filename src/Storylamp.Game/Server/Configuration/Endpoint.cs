namespace Storylamp.Game.Server;

/// <summary>The servers that the game talks to, by what they do.</summary>
public enum Endpoint
{
    Broadcasts = 0,
    Bundles = 1,
    Promocodes = 2,
    Synchronization = 3,
    TesterLogs = 4,
    Payments = 5,
}
