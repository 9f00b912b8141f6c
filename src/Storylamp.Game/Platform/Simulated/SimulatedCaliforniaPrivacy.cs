namespace Storylamp.Game.Platform;

/// <summary>Finds all players outside California.</summary>
internal sealed class SimulatedCaliforniaPrivacy : ICaliforniaPrivacy
{
    public bool ShouldShowButton => false;

    public QeltCCPAPreference Preference { get; set; }
}
