namespace Storylamp.Game.Lobby;

/// <summary>A book in a row of the lobby.</summary>
public partial class LobbyBookCoverTemplate : CommonBookCoverTemplate
{
    public LobbyBookCoverTemplate() => InitializeComponent();
}
