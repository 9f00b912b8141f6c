namespace Storylamp.Game.Lobby;

/// <summary>A book that the player has begun; a bar tells how far.</summary>
public sealed class LobbyContinueSectionBookCoverTemplate : LobbyBookCoverTemplate
{
    public LobbyContinueSectionBookCoverTemplate() => Progress.IsVisible = true;
}
