namespace Storylamp.Game.Lobby;

/// <summary>One entry to the lobby, as its steps see it.</summary>
/// <param name="From">The first step that has its turn.</param>
/// <param name="To">The last one.</param>
public sealed record LobbyEntryVO(LobbyEntryStep From, LobbyEntryStep To)
{
    /// <summary>Set by a step that shows something in place of what would follow.</summary>
    public bool IsTaken { get; set; }
}
