namespace Storylamp.Game.Lobby;

/// <summary>A book that is sold whole, with its price.</summary>
public sealed partial class ExclusiveLobbyBookCoverTemplate : CommonBookCoverTemplate
{
    public ExclusiveLobbyBookCoverTemplate() => InitializeComponent();
}
