namespace Storylamp.Game.Lobby;

/// <summary>What the button of a book offers.</summary>
public enum PlayButtonKind
{
    Play,
    Continue,
    NextBook,
    ComingSoon,
    ToBeContinued,
    TheEnd,
}
