namespace Storylamp.Game.Platform;

/// <summary>Asks for the player's age where the law wants it.</summary>
public interface IAgeGate
{
    bool DisableAccessForUnderagedUsers { get; set; }

    /// <summary>Ends when there is nothing more to ask.</summary>
    Task ShowFlowIfNeeded();
}
