namespace Storylamp.Game.Lobby;

/// <summary>Where features join the entry to the lobby. They must not wait: what follows does not.</summary>
public sealed class LobbyEntryStepsProxy(IFacade facade) : OrderedSteps<LobbyEntryStep, LobbyEntryVO>(Name, facade)
{
    public const string Name = "LobbyEntryStepsProxy";

    /// <summary>True when a step has taken the entry for itself.</summary>
    public bool Run(LobbyEntryStep from, LobbyEntryStep to)
    {
        var entry = new LobbyEntryVO(from, to);
        _ = Run(entry);
        return entry.IsTaken;
    }

    protected override bool Fits(LobbyEntryStep step, LobbyEntryVO entry) => step >= entry.From && step <= entry.To && !entry.IsTaken;
}
