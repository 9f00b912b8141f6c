namespace Storylamp.Game.Lobby;

/// <summary>The book to go on with, large at the top of the lobby.</summary>
public sealed partial class LobbyQuickContinueBookCover : CommonBookCoverTemplate
{
    public LobbyQuickContinueBookCover() => InitializeComponent();
}
