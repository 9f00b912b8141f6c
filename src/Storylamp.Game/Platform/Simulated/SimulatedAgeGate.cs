namespace Storylamp.Game.Platform;

/// <summary>Takes every player for old enough.</summary>
internal sealed class SimulatedAgeGate : IAgeGate
{
    public bool DisableAccessForUnderagedUsers { get; set; }

    public Task ShowFlowIfNeeded() => Task.CompletedTask;
}
