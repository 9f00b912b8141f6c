namespace Storylamp.Game.Platform;

/// <summary>Where the simulated services find the player; developers choose it before the game starts.</summary>
public sealed class SimulatedWorld
{
    /// <summary>Whether the law there wants players to be asked before advertisements follow them.</summary>
    public bool AsksForConsent { get; set; }

    /// <summary>What the store is paid in: dollars, or else roubles.</summary>
    public bool PaysInRoubles { get; set; }

    public static SimulatedWorld Of(GameHost host) => host.Keep(() => new SimulatedWorld());
}
